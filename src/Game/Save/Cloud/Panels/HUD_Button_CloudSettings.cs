using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The way to what an older version kept at its own back end, and how that is doing. It stays hidden: nobody gets an account there any more.</summary>
public sealed class HUD_Button_CloudSettings : HudFeature
{
    readonly UIHudButton _button = new("2601-fe0f", "", Modal_CloudSaveSettings.Path);
    readonly Widget Container_Connected = Icon("2705", 40, 2), Container_Spinner = new Spinner(40), Container_SyncFailed = Icon("2757", 40, 2);

    public HUD_Button_CloudSettings() : base(HudGroup.Tallies, order: 940) =>
        Whole = Over(_button, .85f, .15f, Over(Over(Container_Connected, .5f, .5f, Container_Spinner), .5f, .5f, Container_SyncFailed));

    public void RefreshVisualState()
    {
        var copies = QVCloudSaveManager.Instance;
        Container_Spinner.Alpha = copies.isSyncing ? 1 : 0;
        Container_SyncFailed.Alpha = !copies.isSyncing && copies is { CanSave: true, didLastSyncFail: true } ? 1 : 0;
        Container_Connected.Alpha = !copies.isSyncing && copies is { CanSave: true, didLastSyncFail: false } ? 1 : 0;
    }

    protected override void OnUpdate() => RefreshVisualState();
}

public sealed partial class UIPanel_MainPanel
{
    public HUD_Button_CloudSettings CloudSettingsBtn { get; } = new();
}
