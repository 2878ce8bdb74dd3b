using XUtils;

namespace Corvalis.Brambleton;

/// <remarks>Until a beginner has a few bramblings, eggs that could merge shine. And nobody waits for a lesson that doesn't come.</remarks>
public sealed partial class UI_TutorManager
{
    const int PowerOfBeginners = 3;

    /// <summary>A lesson takes less to begin.</summary>
    const float SecondsOfPatience = 3;

    readonly Timer _untilLook = new(.5f);
    float _lockedSeconds;
    bool _hasBeginner = true;

    protected override void OnUpdate()
    {
        if (Game.IsLoaded && Game.UserStartPlay && Game.UpdateSceneLoading)
        {
            GuidePlayManager.UpdatePlaying();
            KeyholeGuide.Update();
            TapGuide.Update();
        }
        if (Input.WasPressed) _latestTry = Clock.RealTime;
        if (!_untilLook.IsUpdateDone(Clock.FrameTime)) return;
        _untilLook.Reset();
        LookAfterLesson(_untilLook.OriginalTime);
        if (!Game.IsLoaded || !Game.InAHomeArea || Game.GameState != GameStateID.InLevel || IsTutoring) return;
        if (_hasBeginner) FlashEggs();
        _lockedSeconds = DrawnObject.IsLessonNear ? _lockedSeconds + _untilLook.OriginalTime : 0;
        if (_lockedSeconds > SecondsOfPatience) CommonUISystem.FreeWhoeverWaits();
    }

    void FlashEggs()
    {
        _hasBeginner = DrawnObject.TotalDragonPower <= PowerOfBeginners;
        foreach (var alike in (Tools.GetDrawnObjectsByCategoryID(CategoryID.Eggs, OwnedOnly: true) ?? []).GroupBy(static egg => egg.GetPrefabName()))
            foreach (var egg in alike)
                if (_hasBeginner && alike.Count() >= (MergeRules.OnlyFives ? 5 : 3)) egg.AddFlashToPotentialMatchObject();
                else egg.RemoveFlashFromPotentialMatchObject();
    }
}
