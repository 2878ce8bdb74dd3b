namespace Corvalis.Brambleton.Tests;

/// <summary>He climbs the tall tree once a day, and goes home with a full bag at the third cottage.</summary>
sealed class ForestHabit : Habit
{
    const int HighEnough = 15, SecondsForAFloor = 8;

    public override (string Gift, Action Take)? Look(Resident player)
    {
        if (!ForestManager.CheckForestOpen() || !ForestManager.IsOpenNow || !ForestManager.IsFree) return null;
        return ("forest", () =>
        {
            player.Meet($"{ForestManager.CurForestEvent!.type}");
            ForestManager.StarGame();
            while (ForestManager.Run is { } run)
            {
                if (ForestManager.CompleteCurLevel(second: false, 0) == ForestPick.Yawn || run.CurForestLevel >= HighEnough) ForestManager.Finish();
                else ForestManager.GotoNextLevel();
                player.Watch(SecondsForAFloor);
            }
        });
    }
}
