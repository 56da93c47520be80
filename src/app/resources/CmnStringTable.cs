using System.Text;

namespace Quorvane.App;

/// <summary>
/// Texts by key, read from lines of the form <c>"key" = "text";</c> with comments between them. In keys and texts
/// \n, \" and \\ stand for themselves. A later entry replaces an earlier one.
/// </summary>
public sealed class CmnStringTable
{
    private readonly Dictionary<string, string> m_texts = [];

    public IReadOnlyDictionary<string, string> Texts => m_texts;

    /// <summary>Entries that cannot be read are left out and reported with their line.</summary>
    public static CmnStringTable Read(string content, Action<int> onBrokenLine)
    {
        var table = new CmnStringTable();
        var reader = new Reader(content);
        while (reader.SkipToEntry())
        {
            int line = reader.Line;
            if (reader.ReadQuoted() is { } key && reader.Skip('=') && reader.ReadQuoted() is { } text && reader.Skip(';'))
            {
                table.m_texts[key] = text;
                continue;
            }
            onBrokenLine(line);
            reader.SkipLine();
        }
        return table;
    }

    private struct Reader(string content)
    {
        private int m_at;

        public int Line { get; private set; } = 1;

        private readonly bool IsAtEnd => m_at >= content.Length;

        /// <summary>Passes blanks and comments. False at the end.</summary>
        public bool SkipToEntry()
        {
            while (!IsAtEnd)
            {
                if (char.IsWhiteSpace(content[m_at])) Advance(1);
                else if (IsNext("//")) SkipLine();
                else if (IsNext("/*")) SkipBlock();
                else return true;
            }
            return false;
        }

        public void SkipLine()
        {
            int end = content.IndexOf('\n', m_at);
            Advance((end < 0 ? content.Length : end) - m_at);
        }

        public bool Skip(char expected)
        {
            if (!SkipToEntry() || content[m_at] != expected) return false;
            Advance(1);
            return true;
        }

        /// <summary>None when no complete quoted text follows on this line.</summary>
        public string? ReadQuoted()
        {
            if (!Skip('"')) return null;
            var text = new StringBuilder();
            while (!IsAtEnd && content[m_at] != '\n')
            {
                char c = content[m_at];
                Advance(1);
                if (c == '"') return text.ToString();
                if (c == '\\' && !IsAtEnd)
                {
                    c = content[m_at] == 'n' ? '\n' : content[m_at];
                    Advance(1);
                }
                text.Append(c);
            }
            return null;
        }

        private readonly bool IsNext(string mark) => string.CompareOrdinal(content, m_at, mark, 0, mark.Length) == 0;

        private void SkipBlock()
        {
            int end = content.IndexOf("*/", m_at + 2, StringComparison.Ordinal);
            Advance((end < 0 ? content.Length : end + 2) - m_at);
        }

        private void Advance(int count)
        {
            for (int end = m_at + count; m_at < end; m_at++)
                if (content[m_at] == '\n') Line++;
        }
    }
}
