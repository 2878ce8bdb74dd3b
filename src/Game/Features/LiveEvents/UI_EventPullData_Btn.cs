namespace Corvalis.Brambleton;

/// <summary>The way to the events of these days.</summary>
public sealed class UI_EventPullData_Btn() : HudFeature(HudGroup.Offers, order: 190)
{
    public override void OnPlaceReady() => CheckStatus();

    [NotBuilt]
    public void CheckStatus() { }

    /// <summary>Something has arrived there.</summary>
    public void ShakeIcon() => OrrinTween.ShakePosition(SceneObject, nameof(ShakeIcon), 6, 6);
}

public sealed partial class UIPanel_MainPanel
{
    public UI_EventPullData_Btn EventPullDataBtn { get; } = new();
}
