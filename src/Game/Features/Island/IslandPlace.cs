/*
 * Sets the rules by which the game plays on the island. Has claims levels that are marked as
 * island and not as home, and the other overrides say how such a level is saved, merged, tapped
 * and shown. Pending tutor steps change some answers: until the ship lesson is done there are no
 * films and no magic. OnHeld is called for picking up and for letting go, and both calls have to
 * match so that lights and bars go back to rest.
 */
using XUtils;

namespace Corvalis.Brambleton;

public sealed partial class IslandPlace : Place
{
    protected override bool Has(LevelData level) => level is { IsAHomeArea: false, IsDemonIsland: true };

    public override bool Lasts => true;

    public override bool CanBeReset => false;

    public override bool CanGoOn(LevelData level) => false;

    public override void Save(Level level) => QVSaveLoad.SaveIsland(level);

    public override SaveData_HomeStats? LoadStats() => QVSaveLoad.LoadIslandStats();

    public override void TakePresents(Level level) => level.TakeIslandRewardItemList();

    /// <summary>Home asks for it while the island is closed.</summary>
    public override void OnLeaving()
    {
        Prefs.SetInt(Consts.DIM_HornMapOwned, Tools.GetMapHornValue());
        DemonIslandManager.GetLivingCellCountBeforeExit();
        QVAnalyticsHelper.StopInIslandTime();
    }

    public override bool AllowsChainReactions => false;

    /// <summary>
    /// Lying side by side isn't enough to merge here, which is what TeachToStack tells newcomers.
    /// </summary>
    public override bool RequiresOverlap => true;

    public override bool IsCrowded => true;

    public override bool MergesUnderFog => false;

    public override void OnFogTouched(Component_FogArea fog, bool isTouched)
    {
        // Each highlight needs its later call with false, or the fog stays highlighted.
        if (isTouched) fog.HightScaleState(fatherFog: null);
        else fog.CancelHightScale();
    }

    public override void ShowNextFog(SceneObject origin, Action? done, bool hasTrail) => GoalManager.CheckIslandFogUnLockAndShowParticle(origin, done, hasTrail);

    public override bool TryGive(DrawnObject thing) => thing.TryFeed();

    public override void RefreshSigns(DrawnObject thing) => thing.RefreshShowLoot();

    public override bool HasOwnShow(DrawnObject thing) => thing.HasCategory(CategoryID.chest);

    public override bool TryEmpty(DrawnObject thing)
    {
        // A thing without custom loot, without loot on show or of category Dupe is refused.
        if (!thing.HasCustomLoot || !thing.HasShowLoot || thing.HasCategory(CategoryID.Dupe)) return false;
        // The drop may destroy the thing, so it is tested again before it is deselected. The
        // method returns true even if the drop reports false.
        if (thing.DropChestCustomLoot_NotInOrbs() && thing) thing.Deselect();
        return true;
    }

    public override DrawnObject? FindSite(MatchObjectDefinition kind) =>
        DrawnObject.Builds.Find(site => site && site.IsCanBuild && !site.Job && site.Definition.DelayFinishTo == kind.PrefabName);

    /// <summary>The second mist is ready: no lesson leads to it.</summary>
    public override void OnGoalDone(Goal goal)
    {
        // A var pattern matches null too, so the second test is what sorts out goals without a fog
        // area.
        if (goal.FogArea is var fog && fog) fog.CallPlayer();
    }

    public override void OnHeld(DrawnObject thing, bool isHeld)
    {
        if (!isHeld) thing.ClearBoostMatchsLight();
        else if (thing.OriginalDefinition is { IsBoostWR: true }) thing.SelectSomeOneMatchWR();
        // A mine moves its own bar; anything else moves the bars of the castles that HungryCastles
        // returns for it.
        var stars = thing is MineObject mine ? [mine.starComponent] : thing.HungryCastles().Select(static castle => castle.starComponent);
        foreach (var bar in stars)
        {
            // A mine or castle may have no bar.
            if (!bar) continue;
            if (isHeld) bar.TouchScale();
            else bar.TouchStop();
        }
        // Only on letting go, when the thing lies in its cell and its neighbours can be counted.
        if (!isHeld) TeachToStack(thing);
    }

    public override HudPlace Hud => HudPlace.Island;

    public override string Settings => UIPanel_Setting_Island.Path;

    /// <summary>The ship comes first.</summary>
    public override string? Films => UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip1) ? null : Component_Plume_VideoReward_Island.Path;

    public override string? Surroundings => IslandSea.Path;

    public override string Effects => "DemonIsland";

    public override string WayToMore => "UI/DemonIsland/FindAlike";

    public override string Leaving => "UI/DemonIsland/Exit";

    public override bool ShowsHarvestTips => false;

    public override bool HasMagic => !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip1);
}
