/*
 * Reports entering, winning, losing and leaving levels to OrrinCloud. Each public method picks the
 * names of its figures and passes them to CountNormal or CountChallenge, which differ only in the
 * channel they send to. Both let Describe turn the level and its figures into one JSON text.
 * Nothing is added up or remembered here: each call is a message of its own, holding what this one
 * happening contributes.
 */
using System.Text.Json;

namespace Corvalis.Brambleton;

/// <remarks>How levels are played, for the publisher's own counts.</remarks>
public static partial class QVAnalyticsHelper
{
    /// <summary>
    /// Both figures are 1 at each call, whether or not the level was entered before.
    /// </summary>
    public static void BackEndTrackEventEnterNormalLevel(string levelId) =>
        CountNormal(levelId, ("enter_times", 1), ("level_user", 1));

    public static void BackEndTrackEventEnterChallengeLevel(string levelId) =>
        CountChallenge(levelId, ("challenge_enter_times", 1), ("challenge_level_user", 1));

    public static void BackEndTrackEventNormalLevelSuccess(string levelId, float usedSeconds) =>
        CountNormal(levelId, ("success_times", 1), ("level_time", usedSeconds));

    /// <summary>
    /// Winning and losing send the same two figures besides their own counter, so revivals and gems
    /// are reported however the level ends.
    /// </summary>
    public static void BackEndTrackEventChallengeLevelSuccess(string levelId, int revivalTimes, int spendDiamond) =>
        CountChallenge(levelId, ("challenge_success_times", 1), ("challenge_revival_times", revivalTimes), ("challenge_diamond_spend", spendDiamond));

    public static void BackEndTrackEventChallengeLevelFailed(string levelId, int revivalTimes, int spendDiamond) =>
        CountChallenge(levelId, ("challenge_fail_times", 1), ("challenge_revival_times", revivalTimes), ("challenge_diamond_spend", spendDiamond));

    public static void BackEndTrackEventNormalLevelBackToGarden(string levelId) => CountNormal(levelId, ("pause_garden", 1));

    public static void BackEndTrackEventNormalLevelReset(string levelId) => CountNormal(levelId, ("pause_reset", 1));

    public static void BackEndTrackEventChallengeLevelBackToGarden(string levelId) => CountChallenge(levelId, ("challenge_pause_garden", 1));

    public static void BackEndTrackEventChallengeLevelReset(string levelId) => CountChallenge(levelId, ("challenge_pause_reset", 1));

    public static void BackEndTrackEventNormalFinishDiamondSpend(string levelId, int diamondSpend) =>
        CountNormal(levelId, ("finish_diamond_spend", diamondSpend));

    /// <summary>These gems are counted among those of other levels.</summary>
    public static void BackEndTrackEventChallengeFinishDiamondSpend(string levelId, int diamondSpend) =>
        CountNormal(levelId, ("challenge_finish_diamond_spend", diamondSpend));

    /// <summary>
    /// IFormattable lets whole numbers and fractions stand in one list, and lets Write give them
    /// the same form everywhere.
    /// </summary>
    static void CountNormal(string levelId, params ReadOnlySpan<(string Name, IFormattable Value)> counts) =>
        OrrinCloud.Instance.TrackEventNormalLevel(null, Describe(levelId, counts));

    static void CountChallenge(string levelId, params ReadOnlySpan<(string Name, IFormattable Value)> counts) =>
        OrrinCloud.Instance.TrackEventChallengeLevel(null, Describe(levelId, counts));

    static string Describe(string levelId, ReadOnlySpan<(string Name, IFormattable Value)> counts)
    {
        // The order of adding is kept, so level_id comes first.
        var members = new OrderedDictionary<string, string> { ["level_id"] = levelId };
        // Values are written as text, not as JSON numbers: entering level "a" gives
        // {"level_id":"a","enter_times":"1","level_user":"1"}. A name that comes twice keeps its
        // last value.
        foreach (var (name, value) in counts) members[name] = Write(value);
        return JsonSerializer.Serialize(members);
    }
}
