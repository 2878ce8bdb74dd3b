namespace Corvalis.Brambleton;

/// <summary>The little one lives beside the home camp, and has wishes.</summary>
sealed class NurseryFeature() : Feature(order: 60)
{
    protected override IEnumerable<string> Files => BabyTaskSystem.Files;

    protected internal override void OnLoaded(SaveData_PlayerData? saved) => BabyTaskSystem.InitSystem();

    protected internal override void OnHudReady() => BabyTaskSystem.ShowOrHideBabyTaskPip();

    protected internal override void OnPlaceReady(LevelData place)
    {
        if (place.IsAHomeArea) InLevel_UIEventHandler.Instance.LockBabyHome();
    }
}
