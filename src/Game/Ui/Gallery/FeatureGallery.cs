namespace Corvalis.Brambleton;

/// <summary>Screens whose rules are still to come, with samples in them. In play nothing opens them yet.</summary>
static class FeatureGallery
{
    const string Folder = "Prefabs/Plume/", Island = $"{Folder}DemonIslandUI/";

    /// <summary>The panels before it have to go first.</summary>
    const float SecondsUntilShown = .4f;

    public static IEnumerable<(string Name, Action Open)> Samples() =>
        [.. OfIsland(), .. OfNeighbours(), .. OfTheHub(), .. Board.Exists ? OverTheBoard() : []];

    static IEnumerable<(string Name, Action Open)> OfIsland()
    {
        yield return Panel("IslandTea", $"{Island}UIPanel_EnergyShop");
        yield return Panel("LuckyCard", $"{Island}UIPanel_EnergyShop_LuckyDraw");
    }

    static IEnumerable<(string Name, Action Open)> OfNeighbours()
    {
        yield return Panel<UIPanel_Friend>("Quiz", $"{Folder}PremiumShop/UIPanel_Friend", static panel => panel.OnTabClicked(UIPanel_Friend.Quiz));
    }

    /// <summary>The older friends, whose service has none, and what belongs to them.</summary>
    static IEnumerable<(string Name, Action Open)> OfTheHub()
    {
        var somebody = new QVUserModel.Friend { Id = "1", Name = "Gudrun", DragonPower = 1234, StarCount = 56, ProfilePicUrl = "Profile_picture_3" };
        yield return Panel<Component_Plume_FriendHub>("FriendHub", Component_Plume_FriendHub.Path, panel => panel.FriendsTab.OnFriendsLoaded([somebody]));
        yield return Panel<Component_Plume_FriendHub>("FriendInbox", Component_Plume_FriendHub.Path, panel =>
        {
            panel.OnInboxTabClicked();
            panel.InboxTab.OnResponse([new QVGiftRequestModel(somebody, null, "1", "Coin"), new QVFriendRequestModel(somebody, null, "2", "", 0)]);
        });
        yield return ("OldProfile", static () => UIManager.Show(Component_Plume_EditCampProfile.Path));
        yield return ("BlockOrReport", () => UIManager.Show(new ModalBlockOrReportDefinition(somebody, null)));
        yield return ("Unblock", () => UIManager.Show(new ModalBlockUnBlockDefinition(isBlockAction: false, somebody, null)));
        yield return ("Report", () => UIManager.Show(new ModalReportDefinition(somebody)));
        yield return ("Reported", static () => UIManager.Show(Component_Plume_ModalReportOkay.Path));
        yield return ("Warned", static () => UIManager.Show(Component_Plume_ModalReportReceived.Path));
        yield return ("Banned", static () => UIManager.Show(Component_Plume_ModalBanReceived.Path));
        yield return ("Community", static () => UIManager.Show(UIPanel_CommunityGo.Path));
        yield return ("Leagues", LeagueSystem.ShowLeaguePanel);
        yield return ("Ranks", static () =>
        {
            for (int i = StageData.Count; i < 8; i++)
                StageData.StageRewards.Add(new() { stageId = i + 1, startScore = i * 10, endScore = i * 10 + 10, stage = i % 3 == 0 ? i / 3 + 1 : 0, rewardName = "Vuzozuzazed_3", rewardCount = i + 1 });
            StageActivity.Instance.SetStageScore(12_500);
            UIManager.Show(UIPanel_Rank.Path);
        });
    }

    static IEnumerable<(string Name, Action Open)> OverTheBoard()
    {
        yield return Panel("Ship", $"{Island}UIPanel_DemonShip");
    }

    static (string Name, Action Open) Panel(string name, string path) => Panel<PopupUIBase>(name, path, static _ => { });

    /// <param name="turn">Brings it into another of its states.</param>
    static (string Name, Action Open) Panel<T>(string name, string path, Action<T> turn) where T : PopupUIBase => (name, () =>
    {
        var panel = UIPoolManager.Instance.Spawn(path, UIManager.GetUIParent(UILayer.Popup), notActiveNow: true)!.Get<T>()!;
        panel.SetUIInfo(path);
        panel.uiCycleType = UICycleType.Destory;
        UIManager.Instance.OpenUIPanel(panel, ShowUIType.AddFirst, hideOpenUI: true);
        DelayInvoke.DelayDo(() => turn(panel), SecondsUntilShown, ignoreTimeScale: true);
    });

    static void Nothing() { }
}
