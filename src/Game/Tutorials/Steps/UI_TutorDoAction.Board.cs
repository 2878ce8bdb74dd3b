using XUtils;

namespace Corvalis.Brambleton;

/// <remarks>Things on the board. What a lesson lights up is seen whole, so nothing has to be raised for it.</remarks>
public sealed partial class UI_TutorDoAction
{
    static readonly Vector2 WaitingPlace = new(20.3f, 13.7f);

    /// <summary>Houses stand still, so that the time over a door can be read.</summary>
    [NotBuilt]
    public static void UpdateMonsterHomeProgressLayer() { }

    [NotBuilt]
    public static void ResetMonsterHomeProgressLayer() { }

    /// <summary>Parcels stop to show their contents in turn.</summary>
    public static void UpdateLootOrbLayer() => LootOrb.CoroutineUpdate = false;

    public static void ResetLootOrbLayer() => LootOrb.CoroutineUpdate = true;

    public static void HighLightSoulEgg() { }

    public static void SetMonsterPosition()
    {
        foreach (var creature in Monster.Monsters) creature.SetRootPosition(WaitingPlace);
    }

    [NotBuilt]
    public static void ElfDropLoot_TapBall() { }

    public static void HiddenTapBallArrow()
    {
        foreach (string ball in new[] { "Life_Essence_Root", "Life_Orb_1_Root" })
            foreach (var it in Tools.GetDefAvailableObject(ball, removeDead: true, removeInFog: true) ?? [])
                it.TryRemoveTapArrow();
    }

    [NotBuilt]
    public static void SpawnBabyHomeLayer() { }

    [NotBuilt]
    public static void UnspawnBabyHomeLayer() { }

    [NotBuilt]
    public static void CheckBabyHomeLockIcon() { }
}
