using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <summary>Some things are what a lesson is about. It begins when the first of them wakes.</summary>
static class LessonsOfThings
{
    const string Nest = "Elf_CrimsonElvess_Nest_Tutorial";

    public static void Begin(DrawnObject thing)
    {
        if (UI_TutorManager.IsTutoring) return;
        if (Game.InAHomeArea) UI_TutorManager.Teach("woken", thing.GetPrefabName() ?? "");
        if (!Game.InDemonIsland || thing.GetPrefabName() != "DI_A_StormPort_Max_Build") return;
        if (!UI_TutorManager.IsPending(Tip_DemonIsland_Castle1) || UI_TutorManager.IsPending(Tip_DemonIsland_DemonShip1)) return;
        UI_TutorManager.RunTutorWithTutorStep(Tip_DemonIsland_Castle1);
        UI_TutorManager.MarkDone(Tip_DemonIsland_Castle1);
    }

    /// <summary>The lesson on nests goes on, even if its nest is used up too early. Whoever has done that by himself, or opened a parcel, needs none.</summary>
    public static void End(DrawnObject thing)
    {
        if (thing.IsLoot && thing.m_deathReason == DeathReasonID.Tapped && UI_TutorManager.IsPending(Tip_GetLevelElf2)) UI_TutorManager.MarkDone(Tip_GetLevelElf2);
        if (!UI_TutorManager.IsPending(Tome_TapEggNests) || thing.GetPrefabName() != Nest) return;
        if (UI_TutorManager.currentTutorStep == Tome_TapEggNests)
        {
            if (thing.tutorNeedTapCount > 0) thing.EndTutorTaps();
            return;
        }
        UI_TutorManager.MarkDone(Tome_TapEggNests);
        GoOnAfterNest();
    }

    /// <summary>Whoever has taken an egg out of a nest by himself knows how. While ours still lies in fog, what follows on it can't begin.</summary>
    public static void Use(DrawnObject thing)
    {
        if (thing.GetPrefabName() != Nest && !thing.HasCategory(CategoryID.Nests)) return;
        if (!UI_TutorManager.IsPending(Tome_TapEggNests) || UI_TutorManager.currentTutorStep == Tome_TapEggNests) return;
        if (XUtils.Tools.GetDefAvailableObject(Nest, removeDead: true, removeInFog: true) is not { Count: > 0 }) return;
        UI_TutorManager.MarkDone(Tome_TapEggNests);
        GoOnAfterNest();
    }

    /// <summary>The book follows the nest.</summary>
    public static void GoOnAfter(DrawnObject thing)
    {
        if (thing.GetPrefabName() == Nest) GoOnAfterNest();
    }

    static void GoOnAfterNest()
    {
        if (UI_TutorManager.IsPending(Tip_DragonBook)) Game.Instance.StartRoutine(CheckDragonBookTutor());
    }

    /// <summary>The book comes with its lesson, in the next quiet moment; but who has used up his eggs by then can read it by himself.</summary>
    static IEnumerator<Wait?> CheckDragonBookTutor()
    {
        while (UI_TutorManager.IsTutoring) yield return Wait.Seconds(.2);
        UI_TutorManager.TeachInTurn(Tip_DragonBook);
    }
}
