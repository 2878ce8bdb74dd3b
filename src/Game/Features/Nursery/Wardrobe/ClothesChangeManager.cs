namespace Corvalis.Brambleton;

/// <summary>The little one's wardrobe: what there is, what the player has, and what is worn.</summary>
public static class ClothesChangeManager
{
    public const string ClothesChangeFileName = "ClothesChange";

    /// <summary>Under which it is saved.</summary>
    public const string SavedFile = "ChangeClothes";

    static readonly ClothesTypeID[] OverOveralls = [ClothesTypeID.Shirt, ClothesTypeID.Trousers];

    /// <summary>All pieces by their pictures.</summary>
    static OrderedDictionary<string, ClothesChangeInfo> s_all = [];

    /// <summary>What can be had of each kind: a piece of a suit only when it is free, or was bought with the suit.</summary>
    static OrderedDictionary<ClothesTypeID, List<ClothesChangeInfo>> s_onOffer = [];

    static bool s_isLoaded;

    /// <summary>What the player's little one wears.</summary>
    public static List<ClothesChangeInfo> saveWearList { get; private set; } = [];

    /// <summary>What the one wears that is seen now: a friend's has its own clothes, as far as they are known.</summary>
    public static IEnumerable<ClothesChangeInfo> Worn
    {
        get
        {
            Load();
            return Game.GameState == GameStateID.InFriendCamp && FirestoreSocialDataManager.VisitBabyClothesData is { } visited ? Find(visited.wearClothesList) : saveWearList;
        }
    }

    /// <summary>Looks again at what there is, what the player has and what is worn.</summary>
    public static void ReloadClothesData()
    {
        (s_all, s_onOffer, s_isLoaded) = ([], [], true);
        foreach (var piece in ClothesChangeInfo.Columns.ReadAll(ClothesChangeFileName))
            if (s_all.TryAdd(piece.showClothesUIPicName, piece) && (piece.suitId == "" || piece.IsBuyUsed)) AddClothesChangeDict(piece);
        var saved = QVSaveLoad.Load<SaveData_ClothesData>(SavedFile);
        foreach (var piece in Find(saved?.buyClothesList))
        {
            piece.isBuyUse = true;
            AddClothesChangeDict(piece);
        }
        saveWearList = [.. Find(saved?.wearClothesList)];
    }

    /// <summary>Another save is there now.</summary>
    public static void Forget() => s_isLoaded = false;

    /// <summary>Offers a piece among those of its kind.</summary>
    public static void AddClothesChangeDict(ClothesChangeInfo piece)
    {
        if (!s_onOffer.TryGetValue(piece.clothType, out var all)) s_onOffer[piece.clothType] = all = [];
        if (!all.Contains(piece)) all.Add(piece);
    }

    /// <summary>Null before anybody has opened the wardrobe in this run: then what is saved stays as it is.</summary>
    public static SaveData_ClothesData? GetClothesSaveData() => !s_isLoaded ? null : new()
    {
        buyClothesList = [.. s_onOffer.Values.SelectMany(static all => all).Where(static it => it.isBuyUse).Select(static it => it.GetSaveData())],
        wearClothesList = saveWearList.ConvertAll(static it => it.GetSaveData()),
    };

    /// <summary>From now on, the little one wears this.</summary>
    public static void SaveClothesList(IEnumerable<ClothesChangeInfo> worn) => Deal.Close(() => saveWearList = [.. worn]);

    public static IEnumerable<ClothesChangeInfo> GetMergeList(params IEnumerable<ClothesTypeID> kinds)
    {
        Load();
        return kinds.SelectMany(static kind => s_onOffer.GetValueOrDefault(kind) ?? []);
    }

    public static ClothesChangeInfo[] GetSuitListById(string suit)
    {
        Load();
        return [.. s_all.Values.Where(it => suit != "" && it.suitId == suit)];
    }

    /// <summary>A card for each suit.</summary>
    public static IEnumerable<ClothesChangeInfo> GetSuitShowList()
    {
        Load();
        return s_all.Values.Where(static it => it.isSuitShow && it.suitId != "").Select(static it => new ClothesChangeInfo
        {
            clothType = ClothesTypeID.SuitDisplay, showClothesUIPicName = it.showClothesUIPicName, showClothesDesc = it.suitId, suitId = it.suitId, isSuitShow = true,
        });
    }

    /// <summary>Whether one can't be worn with the other.</summary>
    public static bool ClothesIDConflict(ClothesTypeID one, ClothesTypeID other) => one == other
        || one == ClothesTypeID.Overalls && OverOveralls.Contains(other) || other == ClothesTypeID.Overalls && OverOveralls.Contains(one);

    static void Load()
    {
        if (!s_isLoaded) ReloadClothesData();
    }

    /// <summary>What isn't in the sheet any more is left out.</summary>
    static IEnumerable<ClothesChangeInfo> Find(IEnumerable<SaveData_ClothesChangeInfo>? saved) =>
        (saved ?? []).Select(static it => s_all.GetValueOrDefault(it.showClothesUIPicName ?? "")).OfType<ClothesChangeInfo>();
}
