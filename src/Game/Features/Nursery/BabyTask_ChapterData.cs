using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>Twelve wishes, and the picture that they uncover piece by piece.</summary>
[Sheet("BabyTask_Chapter")]
public sealed class BabyTask_ChapterData
{
    public const int Pieces = 12;

    public static readonly SheetColumns<BabyTask_ChapterData> Columns = new()
    {
        { "Chapter ID", d => ref d.ChapterID, Required },
        { "Reward", (d, cell) => d.ReadRewards(cell.String) },
        { "Picture Name", d => ref d.spriteName, Required },
        { "Picture Atlas Name", d => ref d.spriteAtlasName },
        { "Description", d => ref d.describleKey },
    };

    public int ChapterID;
    public string spriteName = "";
    public string spriteAtlasName = "";

    /// <summary>What is written below the picture.</summary>
    public string describleKey = "";

    public enum RewardType
    {
        Premium,
        Coin,
        Stone,
    }

    /// <summary>What so many pieces pay.</summary>
    public SortedDictionary<int, List<(RewardType Type, int Amount)>> rewardDict { get; } = [];

    /// <summary>1 for each number of pieces whose present was taken; one piece comes first.</summary>
    public int[] isCollectArray { get; set; } = new int[Pieces];

    /// <summary>1 for each piece that can be seen.</summary>
    public int[] PictureUnlockArray { get; set; } = new int[Pieces];

    public bool IsUnlock { get; set; }

    public bool IsFinishedPicture => !PictureUnlockArray.Contains(0);

    public int GetPictureUnlockCount() => PictureUnlockArray.Count(static piece => piece == 1);

    void ReadRewards(string text)
    {
        foreach (string entry in text.Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            if (entry.Split(',') is not [var pieces, var type, var amount]) throw new FormatException($"A present is written as \"pieces,type,amount\", not as {entry}.");
            int key = int.Parse(pieces);
            if (!rewardDict.TryGetValue(key, out var rewards)) rewardDict[key] = rewards = [];
            rewards.Add((Enum.Parse<RewardType>(type), int.Parse(amount)));
        }
    }
}
