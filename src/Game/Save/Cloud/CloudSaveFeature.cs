namespace Corvalis.Brambleton;

/// <summary>The copy at the framework's back end is looked at when the game starts, and hears when the player looks away.</summary>
sealed class CloudSaveFeature() : Feature(order: 900)
{
    internal override IEnumerable<StartUpStep> GetSteps() =>
    [
        new("Town", LoadScriptID.NONE, LocalDB.MarkNewTown),
        new("Cloud Save", LoadScriptID.NONE, static () => QVCloudSaveManager.Instance.Initialize()),
    ];

    protected internal override void OnPaused() => QVCloudSaveManager.Instance.OnApplicationPause();
}
