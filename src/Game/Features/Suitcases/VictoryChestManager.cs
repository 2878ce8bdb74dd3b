namespace Corvalis.Brambleton;

/// <summary>Suitcases that were won. There is room for three, and one at a time opens.</summary>
public static partial class VictoryChestManager
{
    const int chestCount = 3;
    const string Impact = "ParticleRoot_ShopBuyImpact";

    /// <summary>Land that has to be awake at home for more than the smallest and the middle ones.</summary>
    static readonly int[] CHEST_THRESHOLDS = [199, 374];

    public static VictoryChestVO[] chestsInventory { get; private set; } = MakeEmpty();

    /// <summary>What was won while no place was free, and not left behind. Each takes the next place that is.</summary>
    static List<string> s_waiting = [];

    /// <summary>How many have no place yet.</summary>
    public static int WaitingCount => s_waiting.Count;

    /// <summary>Whether levels give suitcases at all.</summary>
    public static bool FeatureIsActive => BrambletonAppConfig.RETENTION_CHESTS_ENABLED;

    public static bool IsUnlockingInProgress => GetChestCurrentlyUnlocking() is not null;

    public static bool CanStartUnlocking => !IsUnlockingInProgress;

    /// <summary>One is ready, or could begin to open.</summary>
    public static bool HasMoreToDo => Array.Exists(chestsInventory, static chest => chest.GetState() switch
    {
        VictoryChestState.Ready => true,
        VictoryChestState.Locked => CanStartUnlocking,
        _ => false,
    });

    /// <summary>The more land is awake at home, the better they are: 0, 1 or 2.</summary>
    public static int GetCurrentTierIndex()
    {
        int healed = LevelDataManager.LevelData.GetValueOrDefault(Consts.LEVEL_HOME)?.HomeStats?.m_healedLand ?? 0;
        return CHEST_THRESHOLDS.Count(threshold => healed > threshold);
    }

    public static bool IsThereFreeSpace() => NumberOfOccupiedSlots() < chestCount;

    public static int NumberOfOccupiedSlots() => chestsInventory.Count(static chest => chest.IsNotEmpty);

    /// <returns>Null when none is opening.</returns>
    public static VictoryChestVO? GetChestCurrentlyUnlocking() => Array.Find(chestsInventory, static chest => chest.GetState() == VictoryChestState.Unlocking);

    /// <summary>Without a free place, it waits for one. Whoever calls saves.</summary>
    public static void AddNewChestToInventory(string prefabName)
    {
        s_waiting.Add(prefabName);
        QVAnalyticsHelper.UpdateGetChestCount(1);
        FillPlaces();
    }

    /// <returns>False while another one opens.</returns>
    public static bool StartUnlocking(VictoryChestVO chest) =>
        Deal.Claim(CanStartUnlocking && chest.GetState() == VictoryChestState.Locked, give: static () => { }, mark: chest.StartUnlocking);

    /// <summary>What it costs to have it now.</summary>
    public static int PriceOf(VictoryChestVO chest)
    {
        int full = chest.Definition?.OnTapGemCost ?? 0;
        return chest.GetState() switch
        {
            VictoryChestState.Locked => full,
            VictoryChestState.Unlocking => chest.GetCurrentCostWhenUnlockStarted(full),
            _ => 0,
        };
    }

    /// <summary>Brings it ashore, for what is left of its price.</summary>
    /// <returns>False if the player can't pay; he is still to be told.</returns>
    public static bool CollectChest(VictoryChestVO chest)
    {
        int price = PriceOf(chest);
        return chest.Definition is { } kind && Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.SPEEDUP, Hand, kind);

        void Hand()
        {
            if (price > 0) LocalDB.UpdateGemSpendInOneDay(GemSpendTo.VictoryBox, price);
            QVAnalyticsHelper.OpenChestBoxOneDayTrackEvent(1);
            chest.SetEmpty();
            FillPlaces();
            Bring(kind);
        }
    }

    public static void DeleteChestsInventory() => (chestsInventory, s_waiting) = (MakeEmpty(), []);

    /// <summary>For developers, who don't like to wait either.</summary>
    public static void Debug_ReduceUnlockTimeInUnlockingChest()
    {
        foreach (var chest in chestsInventory)
            if (chest.IsUnlocking) chest.Shorten(TimeSpan.FromSeconds(chest.TimeToUnlockInSeconds - 30));
    }

    /// <summary>Where one is that was taken.</summary>
    public static string TellWhere(string name) => Game.InAHomeArea ? Terms.Say("Suitcase/Outside", name) : Terms.Find("UI/BuyTips/InGarden");

    static VictoryChestVO[] MakeEmpty() => [.. Enumerable.Range(0, chestCount).Select(static _ => new VictoryChestVO())];

    static void FillPlaces()
    {
        foreach (var (free, next) in chestsInventory.Where(static chest => !chest.IsNotEmpty).Zip(s_waiting).ToList())
        {
            free.Put(next);
            s_waiting.RemoveAt(0);
        }
    }

    /// <summary>It is paid for by now. Elsewhere than at home, it waits there.</summary>
    static void Bring(MatchObjectDefinition kind)
    {
        const float SecondsUntilClosed = .25f;
        if (DrawnObject.Create_SaveData(kind) is not { } record) return;
        record.m_onTapCostPaid = true;
        DelayInvoke.DelayDo(() =>
        {
            if (!Game.InAHomeArea || UIManager.HasUI) UIManager.ShowUIFloatingText(TellWhere(kind.Name));
        }, SecondsUntilClosed, ignoreTimeScale: true);
        if (!Game.InAHomeArea)
        {
            SaveLoad.AddItemToSavedBringHomeRewards(record, BringHomeFromType.Level);
            Component_Plume_LevelLootWorldButton.ShowIfHidden();
            return;
        }
        var chest = DrawnObject.LoadFromSave_Entity(record, droppedFromInstanceLoot: true); // its record names no place
        if (!chest) return;
        var middle = GuiManager.GetScreenCenterInWorldSpace().AsVector2();
        chest.SetRootPosition(Board.Instance.GetRoomAtHand(kind, middle)?.Anchor.Center ?? middle);
        var landed = Globals.JumpDropToFreeMetaCell_OrShoveIntoOrb(chest, wasObjectCreatedThisFrame: false);
        Turns.Ask(new(Moment.Free, () => Show(landed, kind.Name)) { IsDue = static () => Game.IsAtHome });
    }

    /// <summary>The room has covered the board until now, so that nobody has seen it land.</summary>
    static void Show(DrawnObject landed, string name)
    {
        if (!landed) return;
        ObjectAnim.PlayNewObjectAppear(landed);
        landed.AttachParticles(Impact);
        FloatingText.CreateInfoText(Terms.Say("HUD/Gain", name), InfoTextColorID.Green, landed, TextAppearLocationID.Right);
        CameraManager.Instance.Greet(landed);
    }
}
