using XUtils;

namespace Corvalis.Brambleton;

/// <remarks>Things on the board. What a lesson lights up is seen whole, so nothing has to be raised for it.</remarks>
public sealed partial class UI_TutorDoAction
{
    /// <summary>Beside the plant from which the first Cinderling harvests.</summary>
    public static readonly Vector2 WaitingPlace = new(20.3f, 13.7f);

    /// <summary>Houses stand still, so that the time over a door can be read.</summary>
    public static void UpdateMonsterHomeProgressLayer()
    {
        var homes = Tools.GetDrawnObjectsByCategoryID(CategoryID.MonsterHouse, OwnedOnly: true) ?? [];
        if (homes.Exists(static it => it.Home != null && it.Home.HasSleeper)) Component_MonsterHome.pauseProgressUpdate = true;
        else if (homes.Count > 0) EngineLog.Notice("未能找到任何有精灵休息的房屋！");
    }

    public static void ResetMonsterHomeProgressLayer() => Component_MonsterHome.pauseProgressUpdate = false;

    /// <summary>Parcels stop to show their contents in turn.</summary>
    public static void UpdateLootOrbLayer()
    {
        LootOrb.CoroutineUpdate = false;
        var prize = UI_TutorCameraControl.Find("", CategoryID.LootOrbs, UI_TutorCameraControl.Filter.LootOrbWithChallengeReward);
        if (prize.Count == 0) EngineLog.Notice("未能找到任何有挑战奖励的战利品球！");
    }

    public static void ResetLootOrbLayer() => LootOrb.CoroutineUpdate = true;

    public static void HighLightSoulEgg() { }

    public static void SetMonsterPosition()
    {
        foreach (var creature in Monster.Monsters)
        {
            creature.SetToIdleIfInterruptible(allowForceDropOfItem: true);
            creature.SetRootPosition(WaitingPlace);
        }
    }

    public static void ElfDropLoot_TapBall()
    {
        foreach (var creature in Monster.Monsters.ToArray()) creature.TryForceDropCarriedItem(destroyObjectIfNoRoom: false);
    }

    public static void HiddenTapBallArrow()
    {
        foreach (string ball in new[] { "Life_Essence_Root", "Life_Orb_1_Root" })
            foreach (var it in Tools.GetDefAvailableObject(ball, removeDead: true, removeInFog: true) ?? [])
                it.TryRemoveTapArrow();
    }
}
