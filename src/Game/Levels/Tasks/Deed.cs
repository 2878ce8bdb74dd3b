namespace Corvalis.Brambleton;

/// <summary>What a task asks for: something is done to one kind of thing, or to any of a category.</summary>
/// <param name="PrefabName">The kind; empty where a category counts.</param>
public readonly record struct Deed(GameActionTypeID Kind, string PrefabName, CategoryID Category)
{
    public bool IsDone(GameActionTypeID kind, DrawnObject? thing)
    {
        if (kind != Kind) return false;
        if (PrefabName != "") return thing && thing.CountedKind.PrefabName == PrefabName;
        return Category == CategoryID.ANY || Category != CategoryID.NONE && thing && IsOfCategory(thing.CountedKind);
    }

    /// <summary>A tree that gives daylight is a flower, too.</summary>
    bool IsOfCategory(MatchObjectDefinition kind) =>
        kind.HasCategory(Category) || Category == CategoryID.LifeFlowers && kind.HasCategory(CategoryID.LifeTrees);
}
