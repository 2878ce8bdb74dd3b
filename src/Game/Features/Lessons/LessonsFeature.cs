/*
 * Ties lessons and tips to what happens in the game: start-up loads the tips and has the tutorials
 * read ahead, and later events are handed on to the classes that teach.
 */
namespace Corvalis.Brambleton;

/// <summary>Lessons, tips, and the hand that leads newcomers.</summary>
sealed class LessonsFeature() : Feature(order: 0)
{
    internal override IEnumerable<StartUpStep> GetSteps() =>
    [
        new("Tome Tips", LoadScriptID.TomeTips, LoadTips, EndsFrame: true),
        new("Tutorial", LoadScriptID.LoadTutorial, static () => { _ = UI_TutorManager.ReadAhead(); }),
    ];

    /// <summary>Whoever takes over another save has played before.</summary>
    protected internal override void OnLoaded(SaveData_PlayerData? saved)
    {
        // Does nothing unless the game is already loaded, so it serves a save that comes in while
        // the game runs.
        if (Game.IsLoaded) GuidePlayManager.ReloadGameLoad();
    }

    protected internal override void OnPlaceReady(LevelData place) => InLevel_UIEventHandler.Instance.GuideFirstSteps();

    protected internal override void OnWoken(DrawnObject thing) => LessonsOfThings.Begin(thing);

    protected internal override void OnGone(DrawnObject thing) => LessonsOfThings.End(thing);

    protected internal override void OnFogLifted(FogGroupID fog) => LessonsOfFog.Begin(fog);

    protected internal override void OnLeaving() => BouncingArrow.SceneExitCleanup();

    static float LoadTips()
    {
        TomeTip.LoadTips(out float share);
        // Cleaning up has to wait until the whole share is loaded.
        if (share >= 1) TomeTip.CleanUpAfterLoad();
        return share;
    }
}
