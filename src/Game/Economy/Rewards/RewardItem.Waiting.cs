namespace Corvalis.Brambleton;

/// <remarks>What waits for the player at home, because he wants no ships.</remarks>
public partial class RewardItem
{
    static readonly Vector2 BetweenThings = new(0, .3f);

    static List<RewardItem> panelDelayBringHomeList = [];

    /// <summary>Brings back what waits for the player at home, and nothing of another save.</summary>
    public static void InitHomeRewardList() => InitHomeRewardListFromSaveData(QVSaveLoad.LoadHomeRewardListData() ?? new());

    public static void InitHomeRewardListFromSaveData(SaveData_HomeRewardList data) =>
        panelDelayBringHomeList = [.. (data.m_panelDelayBringHomeList ?? []).Select(static item => new RewardItem(item))];

    public static SaveData_HomeRewardList GetHomeRewardListSaveDataObject() =>
        new() { m_panelDelayBringHomeList = panelDelayBringHomeList.ConvertAll(static item => item.GetSaveDataObject()) };

    /// <summary>It waits until the player is at home.</summary>
    public static void AddItemToSaveHomeRewardList(RewardItem item)
    {
        panelDelayBringHomeList.Add(item);
        SaveHomeRewardListData();
    }

    /// <summary>What waits outlives the run.</summary>
    public static void SaveHomeRewardListData() => QVSaveLoad.SaveHomeRewardListData(GetHomeRewardListSaveDataObject());

    /// <summary>All that waits comes down on the home camp. In the same moment it waits no more. While the camp is being built, it goes on waiting.</summary>
    public static void TakeHomeRewardItemDrop(bool isAdReward)
    {
        if (panelDelayBringHomeList.Count > 0 && !Game.IsChangingScenes && Game.GameState == GameStateID.InLevel) Deal.Close(() => Drop(isAdReward));
    }

    /// <summary>Puts one on the board, or in a parcel beside it, and lets the player look there.</summary>
    /// <param name="told">The names that were told already; each is told once.</param>
    internal static DrawnObject? CreateOnBoard(string prefabName, Vector2? searchCenter = null, HashSet<string>? told = null)
    {
        var made = DrawnObject.CreateInFreeCell(prefabName, "ParticleRoot_ShopBuyImpact", shakeCameraVerticalImpact: true, searchCenter: searchCenter);
        if (!made) return null;
        string name = MatchObjectDefinition.GetDefinition(prefabName)?.Name ?? "";
        if (told?.Add(name) ?? true) FloatingText.CreateInfoText(Terms.Say("HUD/Gain", name), InfoTextColorID.Green, made, TextAppearLocationID.Right);
        CameraManager.Instance.Greet(made);
        return made;
    }

    static void Drop(bool isAdReward)
    {
        var items = panelDelayBringHomeList;
        panelDelayBringHomeList = [];
        var place = GuiManager.GetScreenCenterInWorldSpace().AsVector2();
        HashSet<string> told = [];
        foreach (var item in items)
            for (int i = 0; i < item.Num; i++)
            {
                place += BetweenThings;
                var made = CreateOnBoard(item.PrefabName, place, told);
                if (!made) EngineLog.Error($"Cathced!!!RewardItem.DrawnObject is Null, prefabName:::{item.PrefabName}");
                else if (made.IsLoot) DropParcel(made, item, isAdReward);
            }
        QVSaveLoad.ClearHomeRewardListData();
    }

    static void DropParcel(DrawnObject parcel, RewardItem item, bool isAdReward)
    {
        parcel.SetLabel(LabelOf(item.GetRewardFromType, isAdReward));
        Level.DropLevelLootOrb(parcel);
    }

    static string LabelOf(RewardFromType from, bool isAdReward) => from switch
    {
        RewardFromType.Default when isAdReward => "Script/RV_VideoOrbRewardsLable",
        RewardFromType.Default => "OtherSystem/GoldPass/OrbRewards",
        RewardFromType.Billing => "Script/Label_PurchaseBonus",
        RewardFromType.DailyReward => "UI/DailyReward",
        RewardFromType.EventLevelScoreReward => "UI/EventRank/RewardTips1",
        RewardFromType.EventLevelRankReward => "UI/EventRank/RewardTips2",
        RewardFromType.Subscription => "UI_SubscriptionReward",
        _ => "Dialogs/Competition_Dec_2017_Leaderboard_Reward",
    };
}
