namespace Corvalis.Brambleton.Tests;

/// <summary>He spends a part of each visit at the feast that is on, merges what grows there, and takes its prizes.</summary>
sealed class FeastHabit : Habit
{
    /// <summary>What he counts at once when he leaves; smaller ones he would merge next time, if there is one.</summary>
    const int Cartload = 6;

    public override float Share => .3f;

    public override (string Gift, Action Take)? Look(Resident player)
    {
        if (!EventLevelConfig.CheckEventOpened() || player.TimesTaken("feast") > 0) return null;
        return Array.Find(Feast.Both, static it => it.State == EventState.Run && it.Info!.EventId == it.Current) is { } feast ? ("feast", () =>
        {
            player.Travel(feast.Enter, () => feast.IsHere);
            player.Stay(player.Minutes * Share);
            bool isLast = feast.SecondsLeft < 24 * 3600;
            foreach (var points in DrawnObject.GetAllDrawnObjects().Where(it => !it.Dead && it.HasCategory(CategoryID.EventPoint) && (isLast || it.Definition.ItemLevel >= Cartload)).ToArray()) points.ConfirmedTap();
            player.Watch(2);
            feast.ClaimPrizes();
            feast.ClaimGoals();
            player.Meet($"{feast.Current}");
            var (done, all) = Feast.CountGoals();
            player.Note($"{feast.Current} {Game.CurrentLevel!.Points} points, {done} of {all} goals");
            player.Travel(Game.Request_LoadHome, static () => Game.InAHomeArea);
        }) : null;
    }
}
