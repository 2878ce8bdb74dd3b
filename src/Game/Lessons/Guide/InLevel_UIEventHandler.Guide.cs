using System.Collections.Frozen;

namespace Corvalis.Brambleton;

/// <remarks>For newcomers a hand points at what a level is about.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    const float SecondsUntilGuide = .5f;

    /// <summary>The steps of the guide for those who play a level for the first time.</summary>
    static readonly FrozenDictionary<string, int> FirstGuideSteps = new Dictionary<string, int>
    {
        [Consts.LEVEL_START_1] = 21,
        [Consts.LEVEL_START_1B] = 101,
        [Consts.LEVEL_START_2] = 22,
        [Consts.LEVEL_START_2B] = 102,
        [Consts.LEVEL_START_3] = 23,
        [Consts.LEVEL_START_3B] = 103,
    }.ToFrozenDictionary();

    internal void GuideFirstSteps() => StartRoutine(WaitSecondsLoadHeadLine());

    /// <summary>The guide begins with a level that was never played.</summary>
    static IEnumerator<Wait?> WaitSecondsLoadHeadLine()
    {
        yield return Wait.Seconds(SecondsUntilGuide);
        if (Game.CurrentLevel?.Data is { IsAHomeArea: false, TimesPlayed: 0 } level && FirstGuideSteps.TryGetValue(level.LevelID, out int step))
            GuidePlayManager.SetStep(step);
    }
}
