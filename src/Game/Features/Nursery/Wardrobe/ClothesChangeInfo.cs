namespace Corvalis.Brambleton;

/// <summary>A piece of clothing, or the card that stands for a whole suit.</summary>
[Sheet(ClothesChangeManager.ClothesChangeFileName)]
public sealed class ClothesChangeInfo
{
    const int MostParts = 8;

    public static readonly SheetColumns<ClothesChangeInfo> Columns = Declare();

    public ClothesTypeID clothType;

    /// <summary>Its picture, by which it is known, too.</summary>
    public string showClothesUIPicName = "";

    public string showClothesDesc = "";

    /// <summary>Whether it stands for its suit.</summary>
    public bool isSuitShow;

    /// <summary>Empty for what belongs to none.</summary>
    public string suitId = "";

    public CurrencyID costType;
    public int costNumber;

    /// <summary>How many stars it asks for.</summary>
    public int openStar;

    public bool isBuyUse;

    /// <summary>What it puts on the little one.</summary>
    public List<string> ClothesParts { get; } = [];

    public bool IsUnLock => LevelDataManager.TotalStarsEarned >= openStar;

    public bool IsBuyUsed => isBuyUse || costNumber == 0;

    public bool IsCanWear => IsUnLock && IsBuyUsed;

    public bool Is(ClothesChangeInfo other) =>
        (clothType, showClothesUIPicName, suitId) == (other.clothType, other.showClothesUIPicName, other.suitId);

    public SaveData_ClothesChangeInfo GetSaveData() =>
        new() { clothType = clothType, showClothesUIPicName = showClothesUIPicName, suitId = suitId, openStar = openStar, isBuyUse = isBuyUse };

    static SheetColumns<ClothesChangeInfo> Declare()
    {
        var columns = new SheetColumns<ClothesChangeInfo>
        {
            { "Clothes Type", (it, cell) => it.clothType = cell.Enum<ClothesTypeID>(), Presence.Filled },
            { "Clothes PicName", it => ref it.showClothesUIPicName },
            { "Clothes Desc", it => ref it.showClothesDesc },
            { "Is Suit Show", it => ref it.isSuitShow },
            { "Suit Name", it => ref it.suitId },
            { "Currency ID", (it, cell) => it.costType = cell.Enum<CurrencyID>(), Presence.Filled },
            { "Cost number", it => ref it.costNumber },
            { "Open star number", it => ref it.openStar },
        };
        for (int i = 1; i <= MostParts; i++) columns.Add($"Part Mapping{i}", static (it, cell) => it.ClothesParts.Add(cell.String), Presence.Filled);
        return columns;
    }
}
