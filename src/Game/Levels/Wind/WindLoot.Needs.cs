namespace Corvalis.Brambleton;

/// <remarks>Whoever has nothing to merge in a level doesn't wait long: the wind grows, and brings what he is short of.</remarks>
public sealed partial class WindLoot
{
    /// <summary>Somebody who merges nothing for so many seconds is short of something, unless he only hasn't got round to it.</summary>
    const float SecondsUntilNeed = 9;

    const float Strongest = 3;

    const string Grass = "PlainGrass", Daylight = "Life_Orb_1_Root";

    float _secondsWithoutMerge;
    int _merges;

    /// <summary>So many times faster it blows. Home and the island have time.</summary>
    float Strength => Game.CurrentLevel is { Data.HasWinCondition: true } ? Math.Min(Strongest, 1 + _secondsWithoutMerge / SecondsUntilNeed) : 1;

    bool IsNeeded => Strength >= 2;

    /// <summary>Whether he still wants to wake land, and has nothing that does. What the wind usually brings may keep him merging, but only towards the win.</summary>
    static bool LacksDaylight => Game.CurrentLevel is { Data.HasWinCondition: true } && GoalManager.StarGoals?.Exists(static goal => !goal.m_completed && GoalSearch.IsAboutLand(goal)) == true
        && Board.Instance.DeadCells.Count > 0 && !GoalWay.MayWake;

    void CountCalm()
    {
        if (Game.CurrentLevel is not { Data.HasWinCondition: true }) return; // nobody needs it there, and the look takes long
        int merges = LevelUtils.levelStats.mergeCount, looks = (int)(_secondsWithoutMerge / SecondsUntilNeed);
        _secondsWithoutMerge = merges == _merges ? _secondsWithoutMerge + Clock.FrameTime : 0;
        _merges = merges;
        if (_secondsWithoutMerge / SecondsUntilNeed >= looks + 1 && GoalWay.CanBeginToMerge(static _ => true)) _secondsWithoutMerge = 0;
    }

    /// <summary>Grass helps nobody who is short of something.</summary>
    string? DrawNeeded()
    {
        const int MostDraws = 9;
        if (Board.Instance.HasDeadCells && Globals.CoinFlip()) return Daylight;
        return Enumerable.Range(0, MostDraws).Select(_ => m_loot?.LootTable?.DropPrefab()).FirstOrDefault(static name => name != Grass);
    }
}
