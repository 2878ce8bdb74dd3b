namespace Corvalis.Brambleton;

/// <summary>The pass of the month.</summary>
[Listens(nameof(Listen))]
public static partial class BattlePassActivity
{
    /// <summary>From now on, deeds count.</summary>
    [NotBuilt]
    public static void InitGameAction() { }

    [NotBuilt]
    public static void Initialize() { }

    /// <summary>The player has another save now.</summary>
    [NotBuilt]
    public static void ReLoadGameFromSave() { }

    /// <summary>Counts a deed towards the goal of the pass.</summary>
    [NotBuilt]
    public static void GenericSatisfyOnce_GoalChecker(GameActionTypeID action) { }

    /// <param name="merged">What has left sleeping land.</param>
    [NotBuilt]
    public static void MatchOnDeadLand(DrawnObject merged) { }

    /// <summary>Until there is a pass, what was saved of it stays as it is.</summary>
    [NotBuilt]
    public static SaveData_BattlePassActivity? GetSaveDataObject() =>
        QVSyncManager.Instance?.GameStateHasData(QVSaveLoad.Activity_BattlePass) ?? false ? null : new();

    /// <summary>The best creature that whoever pays can win.</summary>
    [NotBuilt]
    public static MatchObjectDefinition? GetRewardPayGoodDragon() => null;

    static void Listen()
    {
        GameActionHandler.OnCount += static (deed, _) => { if (IsPlayersDoing(deed)) GenericSatisfyOnce_GoalChecker(deed); };
        GameActionHandler.OnGain += static (deed, thing) => { if (deed == GameActionTypeID.MatchOnDeadLand) MatchOnDeadLand(thing); };
    }

    /// <summary>A won level wakes the rest of its land by itself.</summary>
    static bool IsPlayersDoing(GameActionTypeID deed) => deed != GameActionTypeID.HealAllLand || Game.CurrentLevel is { State: LevelStateID.Playing };
}
