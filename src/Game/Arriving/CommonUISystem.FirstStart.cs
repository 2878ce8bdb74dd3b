/*
 * Does the work that belongs to the first place of a run, guarded by firstStart: the opening
 * clouds, the features' own first steps, a delayed advert and analytics. It then compares the last
 * recorded version with the current one, and marks tutor steps as done for players who come from
 * an older one.
 */
using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <remarks>Whoever comes from an older version isn't taught what he knows.</remarks>
public sealed partial class CommonUISystem
{
    const float SecondsUntilAdvert = 1;
    const float SecondsUntilVersionCounts = 5;
    const int LastVersionWithoutTips = 584;

    static readonly TutorStep[] KnownFeatures =
        [Tip_Discovery, Tip_FreeReward, Tip_MergeAssist, Tip_MergeChallenge, Tip_Event, Tip_Event_Festival, Tip_BattlePass, Tip_Forest];

    internal static readonly TutorStep[] FirstMerges =
        [SD_TapBall, SD_TapBall_02, SD_MergeStep1, SD_MergeStep2, Tome_Essence, Tome_Essence_drag, Tome_DeadLand, SD_MergeStep3];

    bool firstStart = true;

    /// <summary>Does something for the first place of a run only.</summary>
    internal void PrepareFirstStart()
    {
        if (!firstStart) return;
        firstStart = false;
        OpeningCloudManager.Play();
        Feature.Tell(static it => it.OnFirstPlace());
        if (!UI_TutorManager.IsPending(SD_DragonEggs)) DelayInvoke.DelayDo(OpenGameInterstitialAD.ShowAD, SecondsUntilAdvert, ignoreTimeScale: true);
        QVAnalyticsHelper.OnFirstStartSetUserPropertys();
        int lastVersion = LocalDB.GetLastVersionCode();
        if (lastVersion is > 0 and <= LastVersionWithoutTips)
        {
            UI_TutorManager.MarkDone(KnownFeatures);
            LocalDB.UpdateLoginRewardNotReceivedPushedState(true);
            LocalDB.UpdateVideoShopPushedState(true);
        }
        // With a newer version running, a last version of 584 gets both lists, 600 only this one,
        // and 0 neither.
        if (lastVersion > 0 && lastVersion < LocalDB.GetCurrentVersionCode()) UI_TutorManager.MarkDone(FirstMerges);
        // GiveBackTemple reads the last version too, 2 seconds after an arrival, so this has to
        // wait longer than that.
        DelayInvoke.DelayDo(LocalDB.LastVersionCodeUpgradeToNew, SecondsUntilVersionCounts);
    }
}
