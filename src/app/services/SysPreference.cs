using System.Globalization;
using System.Text;

namespace Quorvane.App;

/// <summary>Whole numbers by key that belong to the machine, not to the progress. Main thread.</summary>
public static class SysPreference
{
    private const string kPrefix = "Quorvane.";
    private const string kOldPrefix = "com.plovex.Zel9q2."; // in files of early versions

    private static Dictionary<string, int>? s_values;

    private static string FilePath => Path.Combine(VclFile.GetDocumentPath(), "preferences.txt");

    public static int GetInt(string key, int defaultValue) => Values.GetValueOrDefault(key, defaultValue);

    public static void SetInt(string key, int value) => Values[key] = value;

    /// <summary>Writes them to their file, a key and its value a line.</summary>
    public static bool Save() => VclFile.WriteFile(FilePath, Encoding.UTF8.GetBytes(
        string.Concat(Values.Select(pair => string.Create(CultureInfo.InvariantCulture, $"{pair.Key}={pair.Value}\n")))));

    /// <summary>Reads the file anew.</summary>
    public static void Load()
    {
        s_values = [];
        string text = Encoding.UTF8.GetString(VclFile.ReadFile(FilePath) ?? []);
        foreach (string line in text.Split('\n'))
        {
            int equals = line.IndexOf('=');
            if (equals > 0 && int.TryParse(line.AsSpan(equals + 1), NumberStyles.AllowLeadingSign | NumberStyles.AllowTrailingWhite,
                CultureInfo.InvariantCulture, out int value)) s_values[Rename(line[..equals])] = value;
        }
    }

    private static string Rename(string key) => key.StartsWith(kOldPrefix, StringComparison.Ordinal) ? kPrefix + key[kOldPrefix.Length..] : key;

    private static Dictionary<string, int> Values
    {
        get
        {
            if (s_values == null) Load();
            return s_values!;
        }
    }
}
