namespace Corvalis.Brambleton;

/// <remarks>A win ends the level, and takes the stars that are still open with it. The player hears so before.</remarks>
public sealed partial class Level
{
    const int MostWarnings = 2;
    const float SecondsUntilWarning = 2, SecondsBetweenWarnings = 40, SecondsToWake = 1.5f;

    int _warnings;
    bool _knowsHowNear;
    float _nextWarning;

    /// <summary>What has just come may have brought a star with it, by the land that wakes beside it.</summary>
    public void WarnSoonOfWin(DrawnObject thing)
    {
        if (Data.IsWonByMerging(thing.Definition)) DelayInvoke.DelayDo(() =>
        {
            if (thing && Game.CurrentLevel == this) WarnOfWin(thing);
        }, SecondsToWake);
    }

    /// <summary>Whoever knows it may win when he likes, so it isn't said again and again. But when nothing has to wake for it any more, he hears it however short ago the last time was.</summary>
    public void WarnOfWin(DrawnObject thing)
    {
        if (SessionDuration < SecondsUntilWarning || Data.IsLevelStart1 || UI_TutorManager.IsTutoring) return;
        bool isNear = CanWinWith(thing.Definition, asleepToo: false);
        if ((!isNear || _knowsHowNear) && (_warnings >= MostWarnings || SessionDuration < _nextWarning)) return;
        if (State != LevelStateID.Playing || !ShouldSimulateLevel(ignoreUI: false) || !CanWinWith(thing.Definition, asleepToo: true)) return;
        var kind = thing.Definition;
        int lost = CountLostStars(kind);
        if (lost <= 0) return;
        (_warnings, _nextWarning) = (_warnings + 1, SessionDuration + SecondsBetweenWarnings);
        _knowsHowNear |= isNear;
        Toast.ShowTip(Terms.Say("SceneUI/ToLevelWin/StarLeft", kind.Name, lost), holds: () => State == LevelStateID.Playing && CountLostStars(kind) > 0);
    }

    /// <summary>Those of his best win are his, whichever they were.</summary>
    /// <param name="kind">What he merges to win.</param>
    int CountLostStars(MatchObjectDefinition kind) => Math.Min(Data.ActiveStarGoals.Count(goal => IsLostByWinning(goal, kind)), Data.MaxStars - Data.MaxStarsAchieved);

    /// <summary>Three give one, and five give two.</summary>
    bool CanWinWith(MatchObjectDefinition kind, bool asleepToo)
    {
        if (!Data.IsWonByMerging(kind)) return false;
        int made = DrawnObject.GetDefObject(Data.LevelCompletion_PrefabName)?.Count(static it => it && !it.Dead) ?? 0;
        int parts = DrawnObject.GetDefObject(kind.PrefabName)?.Count(it => it && !it.InFog && (asleepToo || !it.Dead)) ?? 0;
        return made + parts * 2 / 5 >= Data.LevelCompletion_PrefabAmount;
    }

    /// <summary>The winning merge still counts, and so does what it makes and wakes.</summary>
    static bool IsLostByWinning(Goal goal, MatchObjectDefinition kind) => !goal.m_completed && goal.GoalType switch
    {
        GameActionTypeID.Match => goal.TimesDoneSoFar + 1 < goal.TimesToComplete,
        GameActionTypeID.Create when GoalWay.MadeOf(kind) is { } made && GoalSearch.IsWanted(goal, made) => goal.TimesDoneSoFar + 1 < goal.TimesToComplete,
        GameActionTypeID.HealAllLand => !IsDaylightEnough(kind),
        GameActionTypeID.HealLandCell => !IsDaylightEnough(kind) && CountSinkingIn() < goal.TimesToComplete - goal.TimesDoneSoFar,
        _ => true,
    };

    /// <summary>Whether the sunbeams on their way, and the one that the winning merge frees, wake all that still sleeps.</summary>
    static bool IsDaylightEnough(MatchObjectDefinition kind) => Board.Instance.DeadCells.Sum(static cell => cell.DeathComponent!.HP_Target)
        <= DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LifeParticles).Sum(static beam => beam.Strength) + FreedBy(kind);

    static float FreedBy(MatchObjectDefinition kind) =>
        kind.MatchRecipe is { m_chanceOfAChanceDrop: 1, m_additionalChanceOutputs.Elements: [var always] }
        && MatchObjectDefinition.GetDefinition(always.Element.m_outputPrefabName) is { } freed && freed.HasCategory(CategoryID.LifeParticles) ? freed.Strength : 0;

    /// <summary>Land that has had its daylight, and is awake in a moment.</summary>
    static int CountSinkingIn() => Board.Instance.DeadCells.Count(static cell => !cell.DeathComponent!.NeedsMoreHealing);
}
