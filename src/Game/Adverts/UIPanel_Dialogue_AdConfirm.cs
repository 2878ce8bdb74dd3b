/*
 * Asks the player whether he wants to watch a film, and passes his answer to the callbacks that
 * the definition carries. InitFromDefinition keeps the request in _asked and fills the window.
 * Either button then plays the film, and closing the window runs the cancel callback instead. Both
 * ways out clear _asked first, so one request is answered at most once.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The question before a film: what it pays, and what it saves.</summary>
[Panel(ModalDefinition_AD.Path)]
public sealed class UIPanel_Dialogue_AdConfirm : PopupUIBase, IModalDialog
{
    readonly UILabel label_title, label_Body = Text(), timeSub = Text(color: Soft);
    readonly UIIcon _picture = Icon("1f3ac", 150, 6);
    readonly UIPrice OKBtn;
    readonly UIImpatientButton AutoADBtn;

    ModalDefinition_AD? _asked;

    public UIPanel_Dialogue_AdConfirm()
    {
        (OKBtn, AutoADBtn) = (new(Click_OKBtn, 320), new(Click_OKBtn, 320));
        label_title = Window("", 780, close: Click_CancelBtn, content: Column(Far, Row(Far, _picture, Column(Near, label_Body, timeSub)), AboutFilms(), OKBtn, AutoADBtn));
    }

    /// <summary>What a film is, for whoever hasn't seen one.</summary>
    public static UILabel AboutFilms() => Text(VantorSdk.TermOfAdverts, Small, Soft);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        if (definition is not ModalDefinition_AD asked) return;
        _asked = asked;
        (label_title.Text, label_Body.Text) = (asked.titleStr, asked.DescStr);
        _picture.Picture = asked.adTag switch
        {
            ADTag.Energy => "1f375",
            ADTag.ChestRoom or ADTag.AddChallengeTime => "23f0",
            _ => "1f3ac",
        };
        timeSub.SceneObject.Active = asked.timeSpan > TimeSpan.Zero;
        // The fraction is cut off, so 90.7 seconds are told as 90.
        timeSub.Text = $"-{UIGlobal.GetFormatTime((long)asked.timeSpan.TotalSeconds)}";
        OKBtn.Say("UI/Balloon/Watch", Green);
        (OKBtn.SceneObject.Active, AutoADBtn.SceneObject.Active) = (asked.SecondsUntilFilm is null, asked.SecondsUntilFilm is not null);
        if (asked.SecondsUntilFilm is { } seconds) AutoADBtn.Begin(seconds);
    }

    public void Click_OKBtn()
    {
        // Once the request is answered this finds null, so a second press, or a countdown that
        // ends after a cancel, plays nothing.
        if (_asked is not { } asked) return;
        _asked = null;
        UIManager.Instance.CloseUIPanel(this);
        AdManager.PlayAd(asked.adTag, asked.clickPlayBtnCB);
    }

    public void Click_CancelBtn()
    {
        // Taken out of the field before the callback runs, so a callback that leads back here
        // isn't called twice.
        var asked = _asked;
        _asked = null;
        asked?.clickCancelBtnCB?.Invoke();
        UIManager.Instance.CloseUIPanel(this);
    }
}
