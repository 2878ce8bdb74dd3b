using System.Collections;

namespace Corvalis.Brambleton;

/// <summary>
/// Somebody who merges whatever he can, without a plan, and takes what the wind and his bramblings bring.
/// He sees the board as the game does, but acts on it only with pointer and wheel. Each step takes a frame.
/// </summary>
/// <param name="rest">For how many frames he watches what a drag has done.</param>
/// <param name="jumps">Whether the view is at once where he wants it: whoever lives for weeks in a large garden has no time to drag it.</param>
public sealed partial class GreedyPlayer(int rest = 150, bool jumps = false)
{
    readonly PlayHand _hand = new();

    /// <summary>What was tried in vain, because somebody stood in front. Taps go nowhere.</summary>
    readonly HashSet<(DrawnObject, Cell?)> _tried = [];

    public static IEnumerable<DrawnObject> Movable => Board.Instance.LivingCells.Select(static cell => cell.Occupant).OfType<DrawnObject>().Distinct();

    /// <summary>What he opens as soon as he sees it.</summary>
    DrawnObject? Daylight => Movable.FirstOrDefault(
        thing => (thing.IsLoot || thing.HasCategory(CategoryID.LifeOrbs) || thing.HasCategory(CategoryID.NormalFallenStars)) && !_tried.Contains((thing, null)));

    DrawnObject? OnTheWind => DrawnObject.GetAllDrawnObjects().Find(thing => Component_WindCarried.Has(thing) && (jumps || IsInReach(Globals.GetGripOf(thing))));

    /// <summary>Does the one thing that comes first, or waits a little. He may have touched a sign, and closes what that has opened.</summary>
    public IEnumerable Move()
    {
        var panel = UIManager.GetLastShowingUI();
        if (panel) return Answer(panel);
        if (TomeTip.AnyTutorialShowing) return Tap(Screen.Middle, rest);
        return FindMove() ?? Wait();
    }

    /// <param name="looksUp">Whether he sees what the wind carries by.</param>
    /// <returns>Null if there is nothing to do.</returns>
    public IEnumerable? FindMove(bool looksUp = true)
    {
        var (orb, item) = (Daylight, looksUp ? OnTheWind : null);
        if (FindKey() is var (key, hole)) return Drag(key, hole.Center - key.m_metaCell!.Anchor.Center);
        if (orb) return Touch(orb!);
        if ((FindMerge(most: true) ?? FindMerge(most: false)) is var (thing, goal)) return Merge(thing, goal);
        return item ? Touch(item!) : null;
    }

    IEnumerable Merge(DrawnObject thing, Cell goal)
    {
        int before = LevelUtils.levelStats.mergeCount;
        foreach (var step in Drag(thing, goal.Center - thing.m_metaCell!.Anchor.Center)) yield return step;
        if (LevelUtils.levelStats.mergeCount == before) _tried.Add((thing, goal));
        else _tried.Clear();
    }

    static (DrawnObject, Cell)? FindKey() => (
        from hole in Board.Instance.AllCells.Where(static cell => cell.IsLockedKeyhole)
        from thing in Movable.Where(thing => CloudDungeon.FitsKeyhole(thing, hole))
        select ((DrawnObject, Cell)?)(thing, hole)).FirstOrDefault();

    /// <param name="most">Whether three or more would merge; else it only has to come closer to one of its kind.</param>
    (DrawnObject, Cell)? FindMerge(bool most) => (
        from thing in Movable.Where(static it => it.IsSoul || it.Definition.Matchable && !it.WasUnlockedWithGems && DrawnObject.GetObjectCountOfType(it.Definition) >= CountNeeded(it))
        let now = MergeMove.CountPartners(thing, thing.m_metaCell!.Anchor)
        from cell in Board.Instance.EmptyLivingCells.Where(cell => !cell.IsLockedKeyhole && (thing.IsSoul || LiesBeside(cell, thing.Definition)))
        let partners = MergeMove.CountPartners(thing, cell)
        where most ? partners >= CountNeeded(thing) - 1 : partners > now && !thing.IsSoul
        where !_tried.Contains((thing, cell))
        orderby partners descending
        select ((DrawnObject, Cell)?)(thing, cell)).FirstOrDefault();

    /// <summary>Eggs wait for five where the player wants that.</summary>
    static int CountNeeded(DrawnObject thing) => Game.InAHomeArea && MergeRules.OnlyFives && thing.HasCategory(CategoryID.Eggs) ? 5 : 3;

    /// <summary>A quick look, before anybody counts.</summary>
    static bool LiesBeside(Cell cell, MatchObjectDefinition kind) => cell.Neighbors.Any(beside => beside.Occupant && beside.Occupant.Definition == kind);
}
