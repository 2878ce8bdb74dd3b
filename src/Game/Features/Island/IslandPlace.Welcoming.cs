using System.Collections.Frozen;

namespace Corvalis.Brambleton;

/// <remarks>Newcomers are shown what to do with the things there.</remarks>
public sealed partial class IslandPlace
{
    internal const string FirstChest = "DI_Tip_Chest_1";

    const string Harbor = "DI_A_StormPort_7", SiteOfHarbor = "DI_A_StormPort_2", FirstSite = "DI_A_StormPort_3_Build";

    /// <summary>The last step of each region's main building, and the first chest.</summary>
    static readonly FrozenSet<string> PointedOut = FrozenSet.Create(
        Harbor, "DI_B_AlchemyGuild_8", "DI_C_TwilightCamp_8", "DI_D_PeacefulForest_8", "DI_E_MistySwamp_9", "DI_F_Valhalla_9",
        "DI_G_HolyTemple_9", "DI_H_IcecrowCitadel_9", "DI_I_WebLair_10", "DI_J_DragonSoulVault_10", "DI_K_WailingGraveyard_10",
        "DI_L_HellAbyss_11", FirstChest);

    public override void OnCreated(DrawnObject thing)
    {
        const float UntilItIsSeen = .8f;
        string name = thing.GetPrefabName() ?? "";
        if (PointedOut.Contains(name)) DelayInvoke.DelayDo(PointOut, UntilItIsSeen);
        if (name == Harbor) TryBeginLessonOnCastle();
        if (name == SiteOfHarbor) TeachToMergeSites();
        if (name == FirstSite) TeachToBuild();
        var site = BuildObject.TryCollectSource(name);
        if (site) site.WakeUp();

        void PointOut()
        {
            if (thing) thing.AddTapArrowObstacle(liveTime: -1, arrowOffset: name == FirstChest ? 0 : -.5f);
        }
    }

    /// <summary>The land is held down by things that have to be cleared away: the nearest shows itself.</summary>
    public override void OnSleepersTouched(Cell cell)
    {
        const float SecondsOfArrow = 5, SecondsUntilGlide = .1f;
        if (Game.GameState != GameStateID.InLevel || UI_TutorManager.IsTutoring || UIManager.IsPacking) return;
        if (cell.Occupied)
        {
            Sounds.Play(static it => it.SFX_SelectObject1, cell.Center);
            ObjectAnim.PlayGrabbed(cell.Occupant!);
        }
        var obstacle = new MetaCell(cell).GetNearNailCell()?.Occupant;
        if (!obstacle) return;

        CameraManager.Instance.ClearFollowTarget();
        if (FloatingTextPlume.currentShowingCount == 0) UIManager.ShowUIFloatingText(Terms.Find("UI/DemonIsland/MiningTip"));
        obstacle.AddTapArrowObstacle(SecondsOfArrow, arrowOffset: 0);
        DelayInvoke.DelayDo(() => { if (obstacle) CameraManager.Instance.SwoopTo(obstacle.Position2D); }, SecondsUntilGlide);
    }

    /// <summary>The harbour is finished: it becomes part of a castle.</summary>
    static void TryBeginLessonOnCastle()
    {
        if (!UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_Castle2) || UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_Castle1)) return;
        var castle = BuildObject.TryCollectSource(Harbor);
        if (castle && castle.IsCanSourceCollect) UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland_Castle2);
    }

    /// <summary>At home it is enough to lie side by side. Whoever tries that here wonders why nothing happens.</summary>
    static void TeachToStack(DrawnObject thing)
    {
        if (!UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_Mine) || !thing.Definition.Matchable || thing.MatchPartners.Count > 0 || thing.m_metaCell is not { } block) return;
        var alike = new List<DrawnObject>();
        thing.CheckForMatchPartnersInCell(block, alike);
        if (alike.Count(it => it != thing) >= 2) UIManager.ShowUIFloatingText(Terms.Find("UI/DemonIsland/Stack"));
    }

    static void TeachToBuild()
    {
        DemonIslandManager.EndFlashOfBuildTeach();
        if (UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_Build) && !UI_TutorManager.IsTutoring && Worker.GetIdleWorker() is not null)
            UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland_Build);
    }

    /// <summary>The first three sites of the harbour can be merged, and one may not see it.</summary>
    static void TeachToMergeSites()
    {
        if (DrawnObject.GetDefObject(SiteOfHarbor) is not { Count: 3 } alike || !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip1)) return;
        DemonIslandManager.AddFlashToBuildTeach(alike);
        QVAnalyticsHelper.FirebaseTrackEvent("demonisland_step5-4");
    }
}
