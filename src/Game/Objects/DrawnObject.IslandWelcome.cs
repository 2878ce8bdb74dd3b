using System.Collections.Frozen;

namespace Corvalis.Brambleton;

/// <summary>What happens on the island when something has come to it.</summary>
public partial class DrawnObject
{
    const string Harbor = "DI_A_StormPort_7";
    const string FirstChest = "DI_Tip_Chest_1";

    /// <summary>The last step of each region's main building, and the first chest: newcomers are shown what to do with them.</summary>
    static readonly FrozenSet<string> PointedOut = FrozenSet.Create(
        Harbor, "DI_B_AlchemyGuild_8", "DI_C_TwilightCamp_8", "DI_D_PeacefulForest_8", "DI_E_MistySwamp_9", "DI_F_Valhalla_9",
        "DI_G_HolyTemple_9", "DI_H_IcecrowCitadel_9", "DI_I_WebLair_10", "DI_J_DragonSoulVault_10", "DI_K_WailingGraveyard_10",
        "DI_L_HellAbyss_11", FirstChest);

    void WelcomeToIsland()
    {
        const float UntilItIsSeen = .8f;
        if (!Game.InDemonIsland) return;
        string name = GetPrefabName() ?? "";
        if (PointedOut.Contains(name)) DelayInvoke.DelayDo(PointOut, UntilItIsSeen);
        if (name == Harbor) TryBeginLessonOnCastle();
        if (BuildObject.LevelReady) BuildObject.TryExciteFake(name);

        void PointOut()
        {
            if (this) AddTapArrowObstacle(liveTime: -1, arrowOffset: name == FirstChest ? 0 : -.5f);
        }
    }

    /// <summary>The harbour is finished: it becomes part of a castle.</summary>
    static void TryBeginLessonOnCastle()
    {
        if (!UI_TutorManager.GetTutorState(TutorStep.Tip_DemonIsland_Castle2) || UI_TutorManager.GetTutorState(TutorStep.Tip_DemonIsland_Castle1)) return;
        var castle = BuildObject.TryCollectSource(Harbor);
        if (castle && castle.IsCanSourceCollect) UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland_Castle2);
    }
}
