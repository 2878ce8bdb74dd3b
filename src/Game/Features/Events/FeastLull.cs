namespace Corvalis.Brambleton;

/// <summary>When nothing is left to merge at a feast, the player hears once in each visit that more is on its way, and that he needn't wait for it.
/// Once what lies there is worth a prize, he hears that, and how to get it.</summary>
static class FeastLull
{
    const float SecondsBetweenLooks = 2;
    const int LooksInVain = 4;

    public static IEnumerator<Wait?> Watch(Level visit, Feast feast)
    {
        bool knowsOfMore = false;
        for (int inVain = 0; ;)
        {
            yield return Wait.Seconds(SecondsBetweenLooks);
            if (Game.CurrentLevel != visit) yield break;
            inVain = Monster.Monsters.Count == 0 || HasMerge() ? 0 : inVain + 1;
            if (inVain < LooksInVain) continue;
            if (HasEnough(feast))
            {
                Tell(Terms.Say("Event/Enough", feast.PointsName));
                yield break;
            }
            if (!knowsOfMore) Tell(Terms.Find("Event/Lull"));
            knowsOfMore = true;
        }

        void Tell(string text) => Turns.Ask(Moment.Free, () =>
        {
            if (Game.CurrentLevel == visit) Toast.ShowTip(text);
        });
    }

    /// <summary>Most kinds have too few for that, and are passed over at once.</summary>
    static bool HasMerge()
    {
        foreach (var (kind, alike) in DrawnObject.DrawnObjectLists)
            if (kind.Matchable && alike is { Count: > 2 } && alike.Count(IsAtHand) > 2) return true;
        return false;
    }

    static bool HasEnough(Feast feast) => !feast.HasPrize && feast.Next.Points < feast.Next.Needed && feast.Next.Points + Feast.PointsAtHand >= feast.Next.Needed;

    internal static bool IsAtHand(DrawnObject thing) => thing && !thing.IsDying && !thing.Dead && !thing.InFog && !thing.IsIcon;
}
