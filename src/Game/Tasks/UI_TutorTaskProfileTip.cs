namespace Corvalis.Brambleton;

/// <summary>Says beside the player's picture what his task is about.</summary>
public sealed class UI_TutorTaskProfileTip : HudFeature
{
    [NotBuilt]
    public void SetData(NewTutorTaskDataItem item) { }

    [NotBuilt]
    public void RefreshLanguage() { }
}
