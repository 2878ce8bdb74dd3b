namespace Corvalis.Brambleton;

/// <summary>Says which clips each slot of the audio manager and each name of the audio player has.</summary>
public static class SoundTable
{
    public const string Resource = "Sounds/players";

    static Dictionary<string, SoundClip[]>? _players;

    public static IReadOnlyDictionary<string, SoundClip[]> Players => _players ??= Read(Resources.Text(Resource) ?? "");

    /// <summary>Where a take of a clip lies; steps and takes count from 0.</summary>
    public static string FileOf(string clip, int step, int take) => $"Sounds/{clip}.{step + 1}.{take + 1}.wav";

    /// <summary>Each line has a player and its clips: "SFX_Unlock unlock:1:2" is one step in two takes.</summary>
    static Dictionary<string, SoundClip[]> Read(string table) => table
        .Split('\n', StringSplitOptions.RemoveEmptyEntries)
        .Select(line => line.Split(' '))
        .ToDictionary(words => words[0], words => words[1..].Select(word => ReadClip(word.Split(':'))).ToArray());

    static SoundClip ReadClip(string[] parts)
    {
        int steps = int.Parse(parts[1]), takes = int.Parse(parts[2]);
        return new(parts[0], [.. Enumerable.Range(0, steps).Select(step => FilesOf(parts[0], step, takes))]);
    }

    static string[] FilesOf(string clip, int step, int takes) => [.. Enumerable.Range(0, takes).Select(take => FileOf(clip, step, take))];
}
