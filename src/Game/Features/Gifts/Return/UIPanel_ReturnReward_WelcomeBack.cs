/*
 * Shows the welcome window with the time left for the return presents and a button that leads to
 * them. The close control and the button share Event_OkayClicked, so both end this window the same
 * way.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Welcomes whoever was away for long, once a day.</summary>
[Panel(Path)]
public sealed class UIPanel_ReturnReward_WelcomeBack : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_FreeRewards_WelcomeBack";

    public UIPanel_ReturnReward_WelcomeBack()
    {
        Window("UI/ReturnReward/Title", 860, isFeast: true, close: Event_OkayClicked, content: Column(Far,
            Messenger(), Text("UI/ReturnReward/Body", Lead), new UICountdown(static () => UIPanel_ReturnReward.Button.SecondsLeft),
            Button(Yellow, "UI/ReturnReward/Look", Event_ConfirmClick, 380)));
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    public void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this);

    public void Event_ConfirmClick()
    {
        // Closes first, then asks for a turn at a free moment, so the gifts open on their return
        // page without this window over them.
        Event_OkayClicked();
        Turns.Ask(Moment.Free, static () => UIManager.Show(Doors.Gifts, Doors.Return));
    }
}
