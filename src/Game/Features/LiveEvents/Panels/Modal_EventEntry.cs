/*
 * Builds its window once in the constructor and fills it in OnRefresh from the event that
 * QVEventManager holds. The countdown is the exception, as it asks for its time through a function
 * of its own.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Announces an event before it begins: what it looks like, when it is, and who may come.</summary>
[Panel(Path)]
public sealed class Modal_EventEntry : PopupUIBase
{
    public const string Path = "Prefabs/Plume/LiveEvent/UIPanel_EventEntry";

    readonly UILabel TitleLabel, EventDescription = Text(size: Lead), EntryRequirementLabel = Text(color: Soft);
    readonly UIPhoto TeaserImage = new(760, 340);
    /// <summary>
    /// Looks the event up at each call, so a newly loaded one counts without a refresh. No event
    /// gives 0, and the cast drops part seconds: 59.9 becomes 59.
    /// </summary>
    readonly UICountdown TimeLabel = new(static () => (long)(QVEventManager.eventDefinition?.GetTimeUntilEventStarts().TotalSeconds ?? 0));

    public Modal_EventEntry() => TitleLabel = Window("", 900, close: Hide, content: Column(Far,
        TeaserImage, EventDescription, TimeLabel, EntryRequirementLabel, Button(Green, "Script/Button_Okay", Hide, 320, height: 104)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        // Without an event, everything keeps what it last showed.
        if (QVEventManager.eventDefinition is not { } current) return;
        TitleLabel.Text = current.EventName;
        EventDescription.Text = Terms.Say("Script/ComingSoon", current.EventName);
        EntryRequirementLabel.Text = Terms.Say("Script/Pre_Event_Popup_Requirements", current.GetDragonPowerThreshold());
        TeaserImage.Picture = current.TeaserTexture;
        // Countdown holds only while the time until the start is above zero.
        TimeLabel.SceneObject.Active = current.GetEventState() == QVEventDefinition.EventState.Countdown;
    }

    void Hide() => UIManager.Instance.CloseUIPanel(this);
}
