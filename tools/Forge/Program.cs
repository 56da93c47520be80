using Quorvane.Forge;

// Makes the game's assets from code: the same input gives the same files, byte for byte.
// Usage, from anywhere in the repository: dotnet run --project tools/Forge -- pictures|models|fonts|sounds|music|all, or keys of single pieces of music, such as bgm_01
string[] wanted = args.Length == 0 ? ["all"] : args;
string[] known = ["pictures", "models", "fonts", "sounds", "music", "all", .. Repertoire.All.Keys];
if (wanted.FirstOrDefault(name => !known.Contains(name)) is { } stranger)
{
    Console.Error.WriteLine($"Forge does not know \"{stranger}\". It makes: {string.Join(", ", known)}.");
    return 1;
}

bool Wants(string name) => wanted.Contains(name) || wanted.Contains("all");
string assets = AssetFolder.Find();
if (Wants("fonts")) Fonts.Run(assets);
if (Wants("pictures")) Pictures.Run(assets);
if (Wants("models")) Models.Run(assets);
if (Wants("sounds")) Sound.Run(assets);
if (Wants("music")) Sound.RunMusic(assets);
else if (wanted.Intersect(Repertoire.All.Keys).ToArray() is { Length: > 0 } pieces) Sound.RunMusic(assets, pieces);
return 0;
