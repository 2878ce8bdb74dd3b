namespace Corvalis.Brambleton.Content;

/// <summary>Plays all recipes and pieces, and records them.</summary>
public sealed class SoundStudio(string folder)
{
    const int EverySecond = 2; // nothing in the music lies above 10 kHz

    readonly List<SoundRecipe> _recipes = SoundBook.Read(File.ReadLines(Path.Combine(folder, "sounds.txt")));
    readonly List<Song> _songs = ReadSongs(File.ReadLines(Path.Combine(folder, "music.txt")));

    /// <summary>All that the sounds are made from.</summary>
    public string Recipes => File.ReadAllText(Path.Combine(folder, "sounds.txt")) + File.ReadAllText(Path.Combine(folder, "music.txt"));

    /// <summary>Who plays what, as the game reads it.</summary>
    public string Table => string.Concat(
        from recipe in _recipes
        from player in recipe.Players
        group $"{recipe.Name}:{recipe.Steps}:{recipe.Takes}" by player into heard
        select $"{heard.Key} {string.Join(' ', heard)}\n");

    /// <summary>Which levels have a piece of their own.</summary>
    public string Places => string.Concat(from song in _songs from place in song.Places select $"{place} {song.Name}\n");

    /// <summary>Every recording, by its resource.</summary>
    public IEnumerable<(string Resource, byte[] File)> Record()
    {
        var sounds = new Progress("Recording sounds", _recipes.Sum(static recipe => recipe.Steps * recipe.Takes));
        var clips = _recipes.AsParallel().SelectMany(recipe => recipe.Render()).Select(clip => sounds.Count((clip.Name, PackedSound.Pack(WaveFile.Of(1, clip.Wave)))));
        foreach (var clip in clips) yield return clip;
        var music = new Progress("Recording music", _songs.Count);
        var pieces = _songs.AsParallel().Select(song => music.Count(($"{MusicManager.Folder}{song.Name}.wav", PackedSound.Pack(WaveFile.Of(EverySecond, song.Render())))));
        foreach (var piece in pieces) yield return piece;
    }

    static List<Song> ReadSongs(IEnumerable<string> lines)
    {
        string text = string.Join('\n', lines.Where(line => !line.StartsWith("//")));
        return [.. text.Split("# ", StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).SelectMany(Song.Read)];
    }
}
