/*
 * Lays out a popup with a rule to read, taking title and text from the derived class. The window's
 * close control and the green button share one handler, so both ways out end alike.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Explains something about a pass.</summary>
public abstract class PassRules : PopupUIBase
{
    protected PassRules(string title, string rule) => Window(title, 860, close: Event_OkayClicked, content: Column(Far,
        Wide(Row(Far, Messenger(), Fill(Text(rule, left: true)))), Button(Green, "Script/Button_Okay", Event_OkayClicked, 280)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
