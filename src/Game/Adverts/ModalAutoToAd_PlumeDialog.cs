/*
 * Puts a countdown on the button that starts a film, beside one that declines. InitFromDefinition
 * stores the request and starts the countdown; after that AutoToAD and Cancelled both go through
 * TryClose, which hands the request to whichever comes first and closes the panel. The energy is
 * given only in the callback that AdManager runs once the film was seen.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Something has run out, and a film that brings more of it begins by itself, unless the player doesn't want it.</summary>
[Panel(ModalAutoToAdDefinition.Path)]
public sealed class ModalAutoToAd_PlumeDialog : PopupUIBase, IModalDialog
{
    readonly UILabel m_header, m_body = Text();
    readonly UIImpatientButton m_AutoADButton;

    ModalAutoToAdDefinition? _asked;

    public ModalAutoToAd_PlumeDialog()
    {
        m_AutoADButton = new(AutoToAD, 320);
        m_header = Window("", 780, close: Cancelled, content: Column(Far,
            Row(Far, Icon("1f3ac", 150, 6), m_body),
            Row(Gap, Button(Paper, "Script/Dialog_AutoToAd_NoThanks", Cancelled, 320), m_AutoADButton)));
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // With another kind of definition _asked stays as it was; while it is null, neither button
        // does anything.
        if (definition is not ModalAutoToAdDefinition asked) return;
        _asked = asked;
        (m_header.Text, m_body.Text) = (asked.HeaderText, asked.BodyText);
        m_AutoADButton.Begin(asked.Delay);
    }

    void AutoToAD()
    {
        if (!TryClose(out var asked)) return;
        // The callback uses the local asked, because TryClose has already cleared the field by the
        // time the film ends.
        AdManager.PlayAd(ADTag.Energy, () =>
        {
            if (asked.adRewardType == ADRewardType.Energy) Deal.Close(Currencies.GiveCup);
            else EngineLog.Error("ad type is incorrect");
        });
        // Runs as soon as PlayAd returns, so it tells that the player didn't decline, not that he
        // has seen a film.
        asked.ConfirmCallback?.Invoke();
    }

    void Cancelled()
    {
        if (TryClose(out var asked)) asked.CloseCallback?.Invoke();
    }

    /// <summary>He has one answer, however quickly he taps.</summary>
    bool TryClose([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out ModalAutoToAdDefinition? asked)
    {
        (asked, _asked) = (_asked, null);
        if (asked is not null) UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
        return asked is not null;
    }
}
