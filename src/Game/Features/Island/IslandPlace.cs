using XUtils;

namespace Corvalis.Brambleton;

public sealed partial class IslandPlace : Place
{
    const string OwnSettings = "Prefabs/Plume/DemonIslandUI/UIPanel_Setting_Island";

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

    public override bool RequiresOverlap => true;

    public override bool IsCrowded => true;

    public override bool MergesUnderFog => false;

    public override bool HasSpeakingFog => true;

    public override bool HasOwnShow(DrawnObject thing) => thing.HasCategory(CategoryID.chest);

    public override void OnHeld(DrawnObject thing, bool isHeld)
    {
        var stars = thing is MineObject mine ? [mine.starComponent] : thing.HungryCastles().Select(static castle => castle.starComponent);
        foreach (var bar in stars)
        {
            if (!bar) continue;
            if (isHeld) bar.TouchScale();
            else bar.TouchStop();
        }
        if (!isHeld) TeachToStack(thing);
    }

    public override HudPlace Hud => HudPlace.Island;

    public override string Settings => UIManager.CanOpen(OwnSettings) ? OwnSettings : base.Settings;

    public override string? Surroundings => IslandSea.Path;

    public override string Effects => "DemonIsland";

    public override string Leaving => "UI/DemonIsland/Exit";

    public override bool ShowsHarvestTips => false;

    public override bool HasMagic => !UI_TutorManager.GetTutorState(TutorStep.Tip_DemonIsland_DemonShip1);
}
