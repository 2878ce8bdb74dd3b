using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <summary>Some things are what a lesson is about. It begins when the first of them wakes.</summary>
public partial class DrawnObject
{
    TutorStep LessonAboutIt => GetPrefabName() switch
    {
        "Life_Orb_1_Root" => SD_TapBall,
        "Elf_CrimsonElvess_Nest_Tutorial" => Tome_TapEggNests,
        "Magic_Coin_1_Root" => Tip_TapCoin,
        "DI_Item_Horn_1" => Tip_DemonIsland3,
        _ => None,
    };

    /// <summary>It is awake now. Who has been to the shop needs no lesson on pennies.</summary>
    void TryBeginLesson()
    {
        var lesson = LessonAboutIt;
        if (UI_TutorManager.IsTutoring) return;
        if (Game.InAHomeArea && lesson != None && UI_TutorManager.GetTutorState(lesson))
        {
            if (lesson == Tip_TapCoin && !UI_TutorManager.GetTutorState(Tip_ItemStore)) UI_TutorManager.UpdateTutorState(lesson, isPending: false);
            else UI_TutorManager.RunTutorWithTutorStep(lesson);
        }
        if (!Game.InDemonIsland || GetPrefabName() != "DI_A_StormPort_Max_Build") return;
        if (!UI_TutorManager.GetTutorState(Tip_DemonIsland_Castle1) || UI_TutorManager.GetTutorState(Tip_DemonIsland_DemonShip1)) return;
        UI_TutorManager.RunTutorWithTutorStep(Tip_DemonIsland_Castle1);
        UI_TutorManager.UpdateTutorState(Tip_DemonIsland_Castle1, isPending: false);
    }

    /// <summary>The lesson on nests goes on, even if its nest is used up too early. Whoever has done that by himself needs none.</summary>
    void EndLessonOnNest()
    {
        if (LessonAboutIt != Tome_TapEggNests || !UI_TutorManager.GetTutorState(Tome_TapEggNests)) return;
        if (UI_TutorManager.currentTutorStep != Tome_TapEggNests)
        {
            UI_TutorManager.MarkDone(Tome_TapEggNests);
            TryGoOnToBook();
            return;
        }
        bool isWaitedFor = tutorNeedTapCount > 0;
        if (isWaitedFor && TryRun(ref tutorTapAction) && UI_TutorManager.GetTutorState(Tip_DragonBook))
            Game.Instance.StartRoutine(CheckDragonBookTutor());
    }

    /// <summary>The nest has been tapped as the lesson wanted.</summary>
    void TryGoOnToBook()
    {
        if (LessonAboutIt == Tome_TapEggNests && UI_TutorManager.GetTutorState(Tip_DragonBook)) Game.Instance.StartRoutine(CheckDragonBookTutor());
    }

    /// <summary>The book is explained next, as soon as there is a moment for it; but who has used up his eggs can read it by himself.</summary>
    static IEnumerator<Wait?> CheckDragonBookTutor()
    {
        const int EnoughEggs = 5;
        while (UI_TutorManager.IsTutoring) yield return Wait.Seconds(.2);
        yield return Wait.Seconds(.1);
        if (UI_TutorManager.IsTutoring || !CommonUISystem.Exists) yield break;
        CommonUISystem.Instance.mainPanel.Obj_DragonBookButton.SceneObject.Active = true;
        DragonBookPip.ForceUpdatePIPCount();
        if (XUtils.Tools.GetDefAvailableObject("Dragon_Green_0", removeDead: true, removeInFog: true) is { Count: >= EnoughEggs })
            UI_TutorManager.RunTutorWithTutorStep(Tip_DragonBook);
        else UI_TutorManager.UpdateTutorState(Tip_DragonBook, isPending: false);
    }
}
