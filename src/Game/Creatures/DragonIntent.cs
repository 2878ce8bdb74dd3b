namespace Corvalis.Brambleton;

/// <summary>What the player has sent a creature to do last. It goes on with the same kind of thing, as long as there is any.</summary>
public sealed class DragonIntent
{
    public DrawnObject? Target { get; private set; }

    /// <summary>Outlives the target.</summary>
    public MatchObjectDefinition? TargetDef { get; private set; }

    public MonsterStateID ActionType { get; private set; }

    public void Set(DrawnObject target, MonsterStateID actionType) => (Target, TargetDef, ActionType) = (target, target.Definition, actionType);

    /// <summary>Only at home do creatures remember.</summary>
    public bool ItemsAvailableForIntent(MonsterStateID type) =>
        Game.InAHomeArea && type == ActionType && TargetDef is not null && DrawnObject.DrawnObjectLists.ContainsKey(TargetDef);
}
