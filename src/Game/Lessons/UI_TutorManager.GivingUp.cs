namespace Corvalis.Brambleton;

/// <remarks>A lesson that can't be done ends, and all is the player's again.</remarks>
public sealed partial class UI_TutorManager
{
    /// <summary>Things hop, merge and land. What can't be done for a moment may only be on its way.</summary>
    const float SecondsOfDoubt = 3;

    /// <summary>For so long he may try one step in vain.</summary>
    const float SecondsOfTrying = 30;

    /// <summary>Whoever rests longer between two touches reads, or is away.</summary>
    const float SecondsOfATry = 4;

    double _latestTry = double.NegativeInfinity;
    float _doubtfulSeconds, _vainSeconds;
    int _watchedStep;

    /// <summary>Called now and then while a lesson runs.</summary>
    void LookAfterLesson(float seconds)
    {
        if (CurrentRunningTutorData_?.GetDataByIndex(CurrentRunningDataIndex_) is not { } step || AndroidBackPathItem.Covers > 0) return;
        if (_watchedStep != _stepNumber) (_watchedStep, _doubtfulSeconds, _vainSeconds, _latestTry) = (_stepNumber, 0, 0, double.NegativeInfinity);
        _doubtfulSeconds = step.CanBeDone ? 0 : _doubtfulSeconds + seconds;
        if (Clock.RealTime < _latestTry + SecondsOfATry) _vainSeconds += seconds;
        if (_doubtfulSeconds > SecondsOfDoubt || _vainSeconds > SecondsOfTrying) GiveUp();
    }

    /// <summary>It counts as learnt, so that nobody waits for it. What the game does in its other steps happens all the same.</summary>
    static void GiveUp()
    {
        var (data, lesson) = (CurrentRunningTutorData_!, currentTutorStep);
        EngineLog.Notice($"{data.Name} can't be done, step {CurrentRunningDataIndex_}");
        foreach (var left in data.dataList_.Skip(CurrentRunningDataIndex_ + 1)) Guard.Call(Instance, _ => left.OnLeftOut());
        End(data);
        LeaveOut(lesson);
        Calm.LeaveInPeace();
    }

    /// <summary>What has waited for its end gets its turn.</summary>
    static void End(UI_TutorAtomData lesson)
    {
        Learn(currentTutorStep);
        CommonUISystem.Instance.mainPanel.CheckRecoverBtnStateWhenTutorEnd(currentTutorStep);
        Forget();
        Patience.CountWord();
        if (Game.CurrentLevel is { LevelComplete: false } level) HudRules.Apply(CommonUISystem.Instance.mainPanel, level.Data.Place.Hud);
    }
}
