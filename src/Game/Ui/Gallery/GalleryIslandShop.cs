/*
 * Builds a shop sheet with four tabs and a sideways row of cards whose prices do nothing when
 * pressed. The constructor makes the frame around an empty row, and OnRefresh fills that row with
 * new cards. Showing and hiding the panel switch the depth of the HUD's coin and premium buttons.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The island's tab of the shop, before one can go there.</summary>
[Panel(Path)]
sealed class GalleryIslandShop : PopupUIBase
{
    public const string Path = "Gallery/IslandShop";

    readonly Row _cards = Row(Gap);

    public GalleryIslandShop()
    {
        var tabs = Tabs(static _ => { },
            new("1f3e1", "UI/Shop/Houses"), new("1f9f3", "UI/Shop/Cases"), new("1f4a7", "UI/Shop/Dew"), new("1f3dd-fe0f", "UI/Shop/Island"));
        // Tabs count from zero, so 3 is the last one, the island.
        tabs.Open = 3;
        Sheet(tabs, Scroll(_cards, float.PositiveInfinity, across: true), Close);
    }

    public override void OnRefresh()
    {
        // Without this, a second refresh would put the cards behind the old ones once more.
        _cards.Clear();
        foreach (var card in (Widget[])[Space(Gap), .. Cards(), Space(Gap)]) _cards.Add(card);
    }

    public override void OnShowBegin() => ShowPurse(true);

    public override void OnHideBegin() => ShowPurse(false);

    /// <summary>
    /// Both buttons change together, and each call with true needs its call with false when the
    /// panel hides.
    /// </summary>
    static void ShowPurse(bool isShown)
    {
        CommonUISystem.Instance.mainPanel.SetCoinBtnDepth(isShown);
        CommonUISystem.Instance.mainPanel.SetPremiumBtnDepth(isShown, enableBtn: true);
    }

    static IEnumerable<Component_Plume_IslandMenu_Scroll_Item> Cards()
    {
        yield return new("1f5d3-fe0f", 200, "7×30", Green, "UI/Pot/Week", "UI/Pot/WeekNote", Price().Ask(CurrencyID.Premium, 50));
        yield return new("1f375", 150, "50", Violet, "UI/Pot/Cup", "UI/Pot/CupNote", Price().Ask(CurrencyID.Premium, 15),
            Terms.Say("UI/Shop/Left", "2"));
        yield return new("1fad6", 170, "100", Blue, "UI/Pot/Pot", "UI/Pot/PotNote", Price().AskMoney("$0.99"));
        yield return new("1fad6~40", 205, "250", Blue, "UI/Pot/Kettle", "UI/Pot/KettleNote", Price().AskMoney("$1.99"));
        yield return new("1f6c1", 220, "500", Blue, "UI/Pot/Tub", "UI/Pot/TubNote", Price().AskMoney("$2.99"));
    }

    static UIPrice Price() => new(static () => { });

    void Close() => UIManager.Instance.CloseUIPanel(this);
}
