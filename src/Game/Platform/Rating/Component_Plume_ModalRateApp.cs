/*
 * Shows three buttons whose handlers all end in Answer, which reports the choice, passes it to
 * RatingPrompt and closes the panel. Closing the window counts as "later". Yes and No also hide
 * the map's button.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks whether the player would rate the game now, later or never.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalRateApp : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_RateApp";

    readonly UIButton noBtn;
    readonly UIButton laterBtn;
    readonly UIButton yesBtn;

    public Component_Plume_ModalRateApp() => Window("Script/Dialog_Rate_Title", 1000, close: Event_Button_RemindMe, content: Column(Far,
        Wide(Row(Far, Messenger(), Text("Script/Dialog_Rate_Body", left: true))),
        Row(Gap,
            noBtn = Button(Red, "Script/Dialog_Rate_No", Event_Button_No, 270),
            laterBtn = Button(Blue, "Script/Dialog_Rate_RemindMe", Event_Button_RemindMe, 270),
            yesBtn = Button(Green, "Script/Dialog_Rate_Yes", Event_Button_Yes, 270))));

    void Event_Button_Yes()
    {
        HideRateButton();
        Answer("Yes", RatingPrompt.Rate);
        // Comes after Answer, so this panel is already told to close when the thanks open.
        UIManager.Instance.OpenUIPanel(ModalGeneric1ButtonDefinition.Presets.Message("Script/Dialog_Rate_Success_Title", "Script/Dialog_Rate_Success_Body"));
    }

    /// <summary>
    /// Decline stores a day that is never reached, so this version is neither due nor put off until
    /// a Reset.
    /// </summary>
    void Event_Button_No()
    {
        HideRateButton();
        Answer("No", RatingPrompt.Decline);
    }

    /// <summary>
    /// The map's button stays, because PutOff only moves the day: put off on day 100, the question
    /// is due again on day 103.
    /// </summary>
    void Event_Button_RemindMe() => Answer("RemindMe", RatingPrompt.PutOff);

    /// <summary>The map has a button for those who have put it off.</summary>
    static void HideRateButton()
    {
        if (WorldMap_UIEventHandler.Exists) WorldMap_UIEventHandler.Instance.HideRateButton();
    }

    void Answer(string button, Action tell)
    {
        KilnCustomEventSender.Fenwold_RatingDialog(button);
        tell();
        UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
    }
}
