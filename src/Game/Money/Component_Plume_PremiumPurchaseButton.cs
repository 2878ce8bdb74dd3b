using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The way from the purse to the store for dew. It is locked while nobody may buy, and says when today's dew has fallen.</summary>
public sealed class Component_Plume_PremiumPurchaseButton : UIAssembly
{
    const int FramesBetweenLooks = 60;

    readonly UIButton m_button = Component_CurrencyBar.Plus(Event_Tapped);
    readonly Widget m_purchaseLockIcon = Icon("1f512", 50, 2);
    readonly UIBadge PIP = Badge("", 34);

    /// <summary>Changing nothing would lay out the bar anew all the same.</summary>
    (bool IsOpen, bool IsSeen, bool HasNews)? _shown;

    public Component_Plume_PremiumPurchaseButton()
    {
        Whole = Over(Row(0, m_button, m_purchaseLockIcon), 1, 0, PIP, dx: -6, dy: 6);
        Refresh();
    }

    public static void Event_Tapped()
    {
        if (DailyPass.HasGemsToCollectToday) PremiumShopSystem.PointAtGift();
        else PremiumShopSystem.ShowPanel();
    }

    /// <summary>For a tap beside the button. Newcomers hear what dew is.</summary>
    public static void TryOpen()
    {
        if (Game.CanMakePurchase && !UI_TutorManager.IsPending(TutorStep.Tip_ItemStore)) Event_Tapped();
        else UIManager.ShowUIFloatingText(Terms.Find("HUD/AboutDew"));
    }

    protected override void OnUpdate()
    {
        if (Clock.Frame % FramesBetweenLooks == 0) Refresh();
    }

    void Refresh()
    {
        bool isOpen = Game.CanMakePurchase, hasNews = isOpen && DailyPass.HasGemsToCollectToday;
        (bool IsOpen, bool IsSeen, bool HasNews) state = (isOpen, isOpen && !UI_TutorManager.IsPending(TutorStep.Tip_ItemStore), hasNews);
        if (state == _shown) return;
        _shown = state;
        (m_purchaseLockIcon.SceneObject.Active, m_button.SceneObject.Active, PIP.Text) = (!isOpen, state.IsSeen, hasNews ? "!" : "");
    }
}
