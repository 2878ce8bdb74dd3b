namespace Corvalis.Brambleton;

/// <summary>Some lessons ask for a merge, and go on with it.</summary>
[Listens(nameof(Listen))]
static class LessonsOfMerges
{
    static void Listen() => GameActionHandler.OnAction += static (deed, _) =>
    {
        if (deed == GameActionTypeID.Match) GoOn();
    };

    /// <summary>The one on eggs is followed by a word on fog, once there has been time to play, and a lesson of the island by a horn.</summary>
    static void GoOn()
    {
        var lesson = UI_TutorManager.currentTutorStep;
        if (!UI_TutorManager.IsTutoring || !TouchGate.WaitsForMerge(lesson)) return;
        UI_TutorManager.GoNextTutor();
        if (lesson == TutorStep.Tip_DemonIsland2) DrawnObject.CreateAtPointAndSwoopToFreeCell("DI_Item_Horn_1", new(44.05f, 12.93f));
        if (lesson == TutorStep.SD_DragonEggs) TellOfFog();
    }

    /// <summary>Whoever leaves before its turn comes hears it when he is back.</summary>
    internal static void TellOfFog() => Turns.Ask(new(Moment.Word, static () =>
    {
        TomeTip.ShowGameTip(GameTipTypeID.Tip_EvilFog, showNow: true);
        UI_TutorManager.MarkDone(TutorStep.Tip_EvilFog);
    }) { IsDue = static () => UI_TutorManager.IsUnmarked(TutorStep.Tip_EvilFog), TakesView = true });
}
