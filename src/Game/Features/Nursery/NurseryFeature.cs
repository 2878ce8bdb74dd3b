namespace Corvalis.Brambleton;

/// <summary>The little one lives beside the home camp, and has wishes.</summary>
sealed class NurseryFeature() : Feature(order: 60)
{
    protected override IEnumerable<(string Name, Func<SaveRecord> New)> Files =>
        [(BabyTaskSystem.TaskFile, static () => new SaveData_BabyTask_TaskData()), (BabyTaskSystem.ChapterFile, static () => new SaveData_BabyTask_ChapterData())];

    protected internal override void OnLoaded(SaveData_PlayerData? saved) => BabyTaskSystem.InitSystem();

    protected internal override void OnHudReady() => BabyTaskSystem.ShowOrHideBabyTaskPip();

    protected internal override void OnPlaceReady(LevelData place)
    {
        if (place.IsAHomeArea) InLevel_UIEventHandler.Instance.LockBabyHome();
    }
}
