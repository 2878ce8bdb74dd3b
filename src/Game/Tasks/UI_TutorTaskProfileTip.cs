namespace Corvalis.Brambleton;

/// <summary>Says beside the player's picture what his task is about.</summary>
public sealed class UI_TutorTaskProfileTip : Widget
{
    public UI_TutorTaskProfileTip() => SceneObject.Active = false;

    [NotBuilt]
    public void SetData(NewTutorTaskDataItem item) { }

    [NotBuilt]
    public void RefreshLanguage() { }

    protected override Vector2 Measure(float room) => default;
}
