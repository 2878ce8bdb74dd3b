namespace Corvalis.Brambleton;

/// <summary>The pass of the week.</summary>
[Listens(nameof(Listen))]
public sealed partial class MiniBattlePassSystem : Singleton<MiniBattlePassSystem>
{
    /// <summary>The pass's own clock: seconds since 1970.</summary>
    public double serTime { get; set; }

    [NotBuilt]
    public void LoadDataAfterSyncCloud() { }

    /// <summary>Counts a deed towards the goals that name a category.</summary>
    [NotBuilt]
    public static void CategoryBasedGoalAction(GameActionTypeID actionType, DrawnObject targetObject) { }

    /// <param name="force">Even if it was done in this run.</param>
    [NotBuilt]
    public static void Initialize(bool force) { }

    static void Listen() => GameActionHandler.OnGain += CategoryBasedGoalAction;
}
