namespace Corvalis.Brambleton;

public sealed partial class LevelData
{
    readonly Dictionary<string, Goal> _goalsByID = [];

    /// <summary>The goals that the player sees: those of a level, or the next one of each chain.</summary>
    public List<Goal> ActiveStarGoals { get; } = [];

    public Dictionary<GoalChainID, List<Goal>> ChainGoals { get; } = [];

    /// <summary>What has to be done before a fog area may lift.</summary>
    public Dictionary<FogGroupID, Goal> FogGoals { get; } = [];

    /// <summary>Every goal of the level by its local id.</summary>
    public IReadOnlyDictionary<string, Goal> AllGoalsIDMap => _goalsByID;

    /// <summary>Home, events and the island give their goals one after the other.</summary>
    public bool HasAnyGoalChains => ChainGoals.Count > 0;

    public int MaxStars => IsAChainLevel ? GoalChainTotalCount : ActiveStarGoals.Count;

    public int GoalChainTotalCount => ChainGoals.Values.Sum(chain => chain.Count);

    public int GoalsCompleteInAllChains => ChainGoals.Values.Sum(CountCompleteGoalsInList);

    public int GoalsCompleteInCurrentStarSet => CountCompleteGoalsInList(ActiveStarGoals);

    public int GetNumStarGoalsComplete() => IsAChainLevel ? GoalsCompleteInAllChains : GoalsCompleteInCurrentStarSet;

    /// <summary>The goals that a save has to know.</summary>
    public List<Goal> AllStarGoals => IsAChainLevel
        ? [.. ChainGoals.OrderBy(chain => chain.Key).SelectMany(chain => chain.Value).Where(goal => goal.m_completed || goal.TimesDoneSoFar > 0)]
        : ActiveStarGoals;

    /// <summary>The goals of fog that the player has paid for.</summary>
    public IEnumerable<Goal> BoughtLand => FogGoals.Values.Where(goal => goal.m_received);

    bool IsAChainLevel => Place.Lasts;

    public static int CountCompleteGoalsInList(List<Goal>? goals) => goals?.Count(goal => goal.m_completed) ?? 0;

    public bool HasUncompletedGoals(GoalChainID chain) =>
        ChainGoals.TryGetValue(chain, out var goals) && CountCompleteGoalsInList(goals) < goals.Count;

    public bool TryVerifyUniqueLocalID_AndAddToGoalIDMap(Goal goal)
    {
        if (_goalsByID.TryAdd(goal.LocalID, goal)) return true;
        EngineLog.Error($"HUMAN ERROR: 2+ goals in level {LevelID} have the same local ID of {goal.LocalID}");
        return false;
    }

    public void AddChainGoal(Goal goal)
    {
        if (goal.ChainID == GoalChainID.NONE)
        {
            EngineLog.Error($"Trying to add a Chain Goal, but the goal does not have a chain set: {goal}");
            return;
        }
        if (!IsAChainLevel)
        {
            EngineLog.Error($"Trying to add a Chain Goal to a non-home level: {goal}");
            return;
        }
        if (!ChainGoals.TryGetValue(goal.ChainID, out var chain)) ChainGoals[goal.ChainID] = chain = [];
        chain.Add(goal);
        goal.ChainQuestNumber = chain.Count;
    }

    /// <summary>Brings them back as they were. What has joined a chain since, before the one that he was at, lies behind him.</summary>
    public void RestoreGoals(List<SaveData_Goal> saved)
    {
        HashSet<Goal> known = [];
        foreach (var state in saved)
            if (_goalsByID.TryGetValue(state.m_localID ?? "", out var goal))
            {
                goal.InitFromSaveData(state);
                known.Add(goal);
            }
        foreach (var chain in ChainGoals.Values)
            foreach (var passed in chain.Take(chain.FindLastIndex(known.Contains)).Where(goal => !known.Contains(goal)))
            {
                passed.ForceComplete();
                passed.ForceReceive();
            }
    }

    /// <summary>Shows the next goal of each chain: the first whose reward the player doesn't have yet.</summary>
    /// <param name="force">At home, whatever newcomers still have to learn.</param>
    public void TryUpdateActiveGoalSetIfChainsExist(bool force)
    {
        if (IsAHomeArea ? !force && !AreHomeGoalsKnown : !Place.Lasts) return;
        ActiveStarGoals.Clear();
        foreach (var chain in ChainGoals.OrderBy(chain => chain.Key)) PutNextChainGoalIntoStarSlot(chain.Value);
    }

    /// <summary>Newcomers have tasks of their own before.</summary>
    static bool AreHomeGoalsKnown => !UI_TutorManager.HasFirstTasks || !UI_TutorManager.IsPending(TutorStep.Tip_HomeLevelGoal);

    /// <summary>What the player has already of what it asks for counts at once.</summary>
    void PutNextChainGoalIntoStarSlot(List<Goal> chain)
    {
        if (chain.Find(static goal => !goal.m_received) is not { } next) return;
        ActiveStarGoals.Add(next);
        if (DrawnObject.GetDefObject(next.PrefabName) is [var owned, ..]) GoalManager.HaveObjects(owned);
    }
}
