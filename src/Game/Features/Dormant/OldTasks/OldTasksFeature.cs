namespace Corvalis.Brambleton;

/// <summary>Tasks of older versions. What a player has left of them stays.</summary>
sealed class OldTasksFeature() : Feature(order: 900)
{
    protected override IEnumerable<(string Name, Func<SaveRecord> New)> Files => [("StageActivity", static () => new SaveData_StageActivity())];
}
