namespace Corvalis.Brambleton;

/// <summary>Screens whose rules are still to come, with samples in them. In play nothing opens them yet.</summary>
static class FeatureGallery
{
    const string Folder = "Prefabs/Plume/", Island = $"{Folder}DemonIslandUI/";

    /// <summary>The panels before it have to go first.</summary>
    const float SecondsUntilShown = .4f;

    public static IEnumerable<(string Name, Action Open)> Samples() =>
        [.. OfIsland(), .. OfNeighbours(), .. OfAccounts(), .. Board.Exists ? OverTheBoard() : []];

    static IEnumerable<(string Name, Action Open)> OfIsland()
    {
        yield return Panel("IslandTea", $"{Island}UIPanel_EnergyShop");
        yield return Panel("LuckyCard", $"{Island}UIPanel_EnergyShop_LuckyDraw");
    }

    static IEnumerable<(string Name, Action Open)> OfNeighbours()
    {
        yield return Panel<UIPanel_Friend>("Quiz", $"{Folder}PremiumShop/UIPanel_Friend", static panel => panel.OnTabClicked(UIPanel_Friend.Quiz));
        yield return Panel("WorldMap", UIPanel_WorldMap.Path);
    }

    static IEnumerable<(string Name, Action Open)> OfAccounts()
    {
        yield return Panel("Privacy", $"{Folder}GameUI/UIPanel_PrivacyUpdate");
        yield return Panel("PrivacySettings", "GDPRAssets/PrivacySettingsDialog");
        yield return Panel("Consent", "GDPRAssets/ConsentDialog");
        yield return Panel<ConsentDialog>("ConsentGiven", "GDPRAssets/ConsentDialog", static panel => panel.Show(isFirst: false));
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
