namespace Corvalis.Brambleton;

/// <summary>When nothing is left to merge at a feast, the player hears once in each visit that more is on its way, and that he needn't wait for it.</summary>
static class FeastLull
{
    const float SecondsBetweenLooks = 2;
    const int LooksInVain = 4;

    public static IEnumerator<Wait?> Watch(Level visit)
    {
        for (int inVain = 0; inVain < LooksInVain;)
        {
            yield return Wait.Seconds(SecondsBetweenLooks);
            if (Game.CurrentLevel != visit) yield break;
            inVain = Monster.Monsters.Count == 0 || HasMerge() ? 0 : inVain + 1;
        }
        Game.WhenNothingShows(() =>
        {
            if (Game.CurrentLevel == visit) Toast.ShowTip("Event/Lull", type: TextTypeID.LocKey);
        });
    }

    static bool HasMerge() => Board.Instance.LivingCells.Select(static cell => cell.Occupant).OfType<DrawnObject>().Distinct()
        .Concat(Monster.Monsters).Where(static it => it.Definition.Matchable).GroupBy(static it => it.Definition).Any(static alike => alike.Count() > 2);
}
