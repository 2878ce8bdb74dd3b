namespace Corvalis.Brambleton;

/// <remarks>The tidy neighbour merges whatever lies about, three by three. Meanwhile the board is his.</remarks>
public static partial class Globals
{
    const float SecondsBetweenPartners = .2f, SecondsToRest = .5f, SecondsUntilSave = 2;

    /// <summary>Where there is much to merge, he hurries: nobody can do anything else meanwhile.</summary>
    const float MostSecondsOfMerging = 6;

    /// <summary>How many merges would give what, by the use of their chains; null if none are asked for.</summary>
    public static Dictionary<DiscoveryChainType, Dictionary<string, int>>? GetMerge321ObjListByChainType(List<DiscoveryChainType>? chainTypesList)
    {
        if (chainTypesList is not { Count: > 0 }) return null;
        var found = new Dictionary<DiscoveryChainType, Dictionary<string, int>>();
        foreach (var alike in FindMergeable(chainTypesList))
        {
            var kind = alike[0].Definition;
            if (kind.MatchRecipe?.m_defaultOutput.m_outputPrefabName is not { Length: > 0 } output) continue;
            if (!found.TryGetValue(kind.chainType, out var outputs)) found[kind.chainType] = outputs = [];
            outputs[output] = outputs.GetValueOrDefault(output) + alike.Count / 3;
        }
        return found;
    }

    /// <summary>One partner after the other flies to its leader, so that the player sees each merge.</summary>
    public static IEnumerator<Wait?> DrawnObjectAuto321(List<DiscoveryChainType>? chainTypesList)
    {
        if (chainTypesList is not { Count: > 0 }) yield break;
        TakeOverBoard("UI/MergeAssist/Tips1");
        var candidates = FindMergeable(chainTypesList);
        float pause = MathF.Min(SecondsBetweenPartners, MostSecondsOfMerging / Math.Max(1, candidates.Sum(static alike => alike.Count / 3 * 2)));
        var camera = CameraManager.Instance;
        var (view, zoom) = (camera.Position2D, camera.Zoom);
        if (!camera.isLocked) camera.SwoopToAll([.. candidates.SelectMany(static alike => alike).Select(static it => it.Position2D)]);
        DrawnObject.autoMatching = true;
        try
        {
            foreach (var alike in candidates)
                while (TakeThree(alike) is { } group)
                {
                    var leader = group[0];
                    leader.ClearMatchPartners();
                    leader.MatchPartners = group.GetRange(1, 2);
                    leader.SetToMatchingState(leader, auto: true);
                    foreach (var partner in group.Skip(1))
                    {
                        if (partner && leader && leader.IsMatchLeader) partner.SetToMatchingState(leader, auto: true);
                        yield return Wait.Seconds(pause);
                    }
                }

            yield return Wait.Seconds(SecondsToRest);
        }
        finally
        {
            GiveBackBoard(); // also when something went wrong
        }
        if (!camera.isLocked && Game.CurrentLevel is { LevelComplete: false }) camera.SwoopTo(view); // else he looks at what has won
        camera.ZoomTo(zoom, SecondsUntilSave / 2);
        yield return Wait.Seconds(SecondsUntilSave);
        Game.SaveLevelOrCamp(0);
    }

    /// <summary>Three or more alike that may be merged now. A level is won by the player himself, when he wants to.</summary>
    static List<List<DrawnObject>> FindMergeable(List<DiscoveryChainType> uses) =>
        [.. DrawnObject.DrawnObjectLists.Where(list => list.Key.Matchable && uses.Contains(list.Key.chainType) && Game.CurrentLevel?.Data.IsWonByMerging(list.Key) != true && list.Value is { Count: >= 3 })
            .Select(static list => list.Value!.FindAll(static it => it && it.Idle && !it.Site && it.IsInASelectableState(checkTutorial: false)))
            .Where(static alike => alike.Count >= 3)];

    /// <summary>Takes the next three out of those that are still there.</summary>
    static List<DrawnObject>? TakeThree(List<DrawnObject> alike)
    {
        alike.RemoveAll(static it => !it || !it.Idle);
        if (alike.Count < 3) return null;
        var group = alike.GetRange(0, 3);
        alike.RemoveRange(0, 3);
        return group;
    }

    static void TakeOverBoard(string notice)
    {
        UIMostTopInteractiveMask.Instance.OpenOnlyBlockRaycast();
        Monster.PausedByGuide = true;
        UIManager.ShowUIFloatingText(Terms.Find(notice));
    }

    static void GiveBackBoard()
    {
        DrawnObject.autoMatching = DrawnObject.autoSorting = false;
        UIMostTopInteractiveMask.Instance.Close();
        Monster.PausedByGuide = false;
    }
}
