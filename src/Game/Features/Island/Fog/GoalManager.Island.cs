namespace Corvalis.Brambleton;

/// <remarks>The island's fog offers itself step by step, and the player is shown what he can clear next.</remarks>
public sealed partial class GoalManager
{
    const float SecondsUntilGlow = .3f, SecondsOfGlow = .2f, SecondsOfFlight = 1, SecondsAfterFlight = .25f, SecondsToLook = .8f;

    public static void UpdateIslandFogLockIcon()
    {
        if (!Game.InDemonIsland) return;
        foreach (var goal in FogGoals!) goal.UpdateIslandFogLockIcon(check: true);
    }

    /// <summary>Looks for fog that can be cleared since just now. It glows, and leads the player's eyes there if something flies to it.</summary>
    /// <param name="done">Called in any case, at the end.</param>
    /// <param name="hasTrail">Whether something flies there from the origin.</param>
    public static void CheckIslandFogUnLockAndShowParticle(SceneObject origin, Action? done, bool hasTrail)
    {
        var next = Game.InDemonIsland ? FindUnlockedFog() : null;
        if (!next || next.IsAnyIslandPremiumType)
        {
            done?.Invoke();
            return;
        }
        DemonIslandManager.UpdateFogArea_Building(next.m_fogGroup);
        hasTrail &= !Board.Instance.m_fogMap.FogAreas.Values.Any(static fog => fog.IsLifting); // he looks at what lies below that one
        if (hasTrail) CameraManager.Instance.Lead(next.SceneObject.Position.AsVector2());
        next.StartRoutine(ShowUnlock(next, hasTrail ? origin.Position.AsVector2() : null, done));
    }

    /// <summary>The first that can be cleared; all others just show how they stand now.</summary>
    static Component_FogArea? FindUnlockedFog()
    {
        Component_FogArea? next = null;
        bool mayShow = ProgressAllowed();
        foreach (var goal in FogGoals!)
        {
            if (!next && !goal.IsIslandLandForSale && goal.HasAnyIslandFogToUnLock)
            {
                next = goal.FogArea;
                continue;
            }
            if (!mayShow) continue;
            goal.CheckIslandFogUnLock();
            goal.UpdateIslandFogLockIcon(check: !goal.IsIslandLandForSale);
        }
        return next;
    }

    static IEnumerator<Wait?> ShowUnlock(Component_FogArea area, Vector2? trailFrom, Action? done)
    {
        var place = area.SceneObject.Position.AsVector2();
        if (trailFrom is { } start)
        {
            var trail = Globals.CreateFromPrefabAt("ParticleSystem_DemonIsland_UnlockTrail", new(start, 0));
            if (trail) OrrinTween.MoveTo(trail, "To the fog", isLocal: false, SecondsOfFlight, place.X, place.Y);
            yield return Wait.Seconds(SecondsOfFlight + SecondsAfterFlight);
            if (trail) trail.Destroy();
        }
        else yield return Wait.Seconds(SecondsUntilGlow); // he looks at the land that has just woken
        Globals.CreateFromPrefabAt("ParticleSystem_DemonIsland_UnlockGlow", area.SceneObject.Position);
        area.AddFlashToFogAreaObject();
        yield return Wait.Seconds(SecondsOfGlow);
        area.SetVisibilityFogAreaUpdate();
        area.RemoveFlashFromFogAreaObject();
        if (trailFrom is not null) yield return Wait.Seconds(SecondsToLook);
        done?.Invoke();
    }
}
