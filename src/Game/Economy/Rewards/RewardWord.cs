namespace Corvalis.Brambleton;

/// <summary>Words in promises of which a feature makes something of its own. Each has a class in its feature's folder; the game finds it by itself.</summary>
public abstract class RewardWord
{
    static RewardWord[]? s_all;

    static RewardWord[] All => s_all ??= [.. OneOfEach.Of<RewardWord>()];

    /// <summary>What the word stands for now; itself if it stands for nothing else.</summary>
    public static string Read(string word, bool isFestival) =>
        All.Select(it => it.StandsFor(word, isFestival)).FirstOrDefault(name => name != word) ?? word;

    /// <returns>False if no feature gives such a thing.</returns>
    public static bool TryGive(string word, int count, Vector2 place) => Array.Exists(All, it => it.Give(word, count, place));

    protected virtual string StandsFor(string word, bool isFestival) => word;

    protected virtual bool Give(string word, int count, Vector2 place) => false;
}
