using static Corvalis.Brambleton.FogGroupID;
using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <summary>The first areas of the home camp open up the game, step by step. That happens only when power lifts them.</summary>
static class LessonsOfFog
{
    public static void Begin(FogGroupID fog)
    {
        if (fog is not (NONE or B0 or A0 or B or C or D or E)) EndBeginnings();
        Turns.Ask(Moment.Free, () =>
        {
            Calm.CountSight();
            Patience.CountWord(); // there is a whole place to look at
            Turns.Ask(Moment.Seen, () => UI_TutorManager.Teach("fog", $"{fog}"));
            if (fog == C) Currencies.UpdateShopPips();
        });
        if (fog == E) OpenDailyLife();
    }

    /// <summary>Whoever has come so far needs no first steps any more, and is somebody.</summary>
    static void EndBeginnings()
    {
        UI_TutorManager.MarkDone(CommonUISystem.FirstMerges);
        ShowNewButtons();
        InLevel_UIEventHandler.ForceUpdateHomeStarTally(playFeedback: false);
    }

    /// <summary>Gifts come first. Tasks, pass, goals and gardens are shown one by one, whenever the player comes home.</summary>
    static void OpenDailyLife()
    {
        UI_TutorManager.MarkDone(Tip_Discovery);
        ShowNewButtons();
    }

    static void ShowNewButtons()
    {
        if (Game.CurrentLevel?.Data is { } level) HudRules.Apply(CommonUISystem.Instance.mainPanel, level.Place.Hud);
    }
}
