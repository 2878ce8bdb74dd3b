using Corvalis.Brambleton;

namespace XUtils;

/// <summary>What many features ask.</summary>
/// <remarks>What stands on the board. Whoever asks gets a list of his own, or null where there is nothing.</remarks>
public static partial class Tools
{
    const int MapleLeafs = 11;

    /// <summary>From the middle of a thing to the corners of its cell, as a tutorial frames it.</summary>
    public static readonly Vector2[] singleGridShadowOffset = [new(-.34f, -.47f), new(-.85f, .19f), new(.4f, .48f), new(.9f, -.15f)];

    /// <param name="DeadOnly">Only what sleeps.</param>
    /// <param name="OwnedOnly">Only what neither sleeps nor lies in fog.</param>
    public static List<DrawnObject>? GetDrawnObjectsByCategoryID(CategoryID categoryId, bool DeadOnly = false, bool OwnedOnly = false) =>
        Pick(DrawnObject.GetDrawnObjectsByCategoryID(categoryId), it => DeadOnly ? it.Dead : !OwnedOnly || !(it.Dead || it.InFog));

    public static List<DrawnObject>? GetDefAvailableObject(string? templateName, bool removeDead = false, bool removeInFog = false) =>
        Pick(DrawnObject.GetDefObject(templateName ?? ""), it => !(removeDead && it.Dead) && !(removeInFog && it.InFog));

    public static List<DrawnObject>? GetAllDrawnObjects(bool removeDead = false, bool removeInFog = false) =>
        Pick(DrawnObject.GetAllDrawnObjects(), it => !(removeDead && it.Dead) && !(removeInFog && it.InFog));

    /// <summary>Those of a kind that the player could take.</summary>
    public static List<DrawnObject>? GetSameDrawnObjectList(DrawnObject? targetObj, bool exceptSelf) => !targetObj ? null : Pick(
        DrawnObject.DrawnObjectLists[targetObj.Definition],
        it => !(exceptSelf && it == targetObj) && !it.IsLoot && !it.Site && it.IsInASelectableState(checkTutorial: false));

    public static List<DrawnObject> GetAllMapleLeafsInDrawnObject() =>
        [.. Enumerable.Range(0, MapleLeafs).SelectMany(static i => GetDefAvailableObject($"Element_LootBall_MapleLeaf{i}") ?? [])];

    /// <summary>What the player's mana on the board is worth.</summary>
    public static int GetMapHornValue() => GetDrawnObjectsByCategoryID(CategoryID.mana, OwnedOnly: true)?.Sum(static it => it.Definition.Score) ?? 0;

    /// <summary>What the player's pennies on the board are worth.</summary>
    public static int GetMapCoinValue() => GetDrawnObjectsByCategoryID(CategoryID.Coins, OwnedOnly: true)?.Sum(static it => (int)it.Definition.Strength) ?? 0;

    /// <summary>The corners of a thing's cell.</summary>
    public static Vector2[]? GetTargetRect(DrawnObject? obj, float rectExtraRate) =>
        obj ? [.. singleGridShadowOffset.Select(offset => obj.Position2D + offset * rectExtraRate)] : null;

    static List<DrawnObject>? Pick(List<DrawnObject>? all, Predicate<DrawnObject> isWanted) =>
        all is { Count: > 0 } ? all.FindAll(it => it && isWanted(it)) : null;
}
