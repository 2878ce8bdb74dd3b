using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>What the world outside is asked when the player arrives, and what he is owed.</remarks>
public sealed partial class CommonUISystem
{
    const float SecondsUntilSchedules = .2f;
    const float SecondsUntilEvents = 5;
    const float SecondsBetweenEvents = 1;
    const float SecondsUntilDewCheck = 4;
    const float SecondsUntilTemple = 2;

    /// <summary>Whether today's gift for watching was taken.</summary>
    public bool VideoFreeRewardCollectedToday { get; set; }

    static bool WasGiftForWatchingTakenToday =>
        long.TryParse(Prefs.GetString($"{Consts.AD_VideoRewardWatched}0"), CultureInfo.InvariantCulture, out long time) &&
        time > 0 && Globals.IsToday(DateTime.FromFileTime(time));

    void AskAround()
    {
        VideoFreeRewardCollectedToday = WasGiftForWatchingTakenToday;
        DelayInvoke.DelayDo(static () => LocalDB.RequestServerPDTTime(AskForSchedules), SecondsUntilSchedules);
        if (!Game.InAHomeArea) return;

        DelayInvoke.DelayDo(static () =>
        {
            if (Game.InAHomeArea && Game.GameState == GameStateID.InLevel) LocalDB.CheckGemCheat();
        }, SecondsUntilDewCheck);
        DelayInvoke.DelayDo(GiveBackTemple, SecondsUntilTemple, ignoreTimeScale: true);
        if (DrawnObject.TotalDragonPower >= LocalDB.UnlockFriendPower) FirestoreSocialDataManager.RequestSocialInit(isMask: false, static isThere =>
        {
            if (isThere) FirestoreSocialDataManager.RequestGetFriendList(null);
        });
    }

    static void AskForSchedules()
    {
        if (LocalDB.serverTimeRequestedBefore && EventLevelConfig.CheckEventOpened() && Game.InAHomeArea)
        {
            FestivalLevelFirestoreConfig.RequestFestivalLevelConfigs();
            EventLevelFirestoreConfig.RequestEventLevelConfigs();
            Instance.StartRoutine(CheckEvents());
        }
        ForestManager.RequestForestConfigs();
    }

    static IEnumerator<Wait?> CheckEvents()
    {
        yield return Wait.Seconds(SecondsUntilEvents);
        if (!Game.InAHomeArea) yield break;
        CheckFestivalLevelState();
        yield return Wait.RealSeconds(SecondsBetweenEvents);
        if (Game.InAHomeArea) CheckEventLevelState();
    }

    /// <summary>Ends what is over, and makes the festival of these days the player's.</summary>
    [NotBuilt]
    static void CheckFestivalLevelState() { }

    /// <summary>Ends what is over, and makes the event of these days the player's.</summary>
    [NotBuilt]
    static void CheckEventLevelState() { }

    /// <summary>The first versions lost a temple from the home camp.</summary>
    static void GiveBackTemple()
    {
        if (!Game.InAHomeArea || LocalDB.GetLastVersionCode() is < 1 or >= LocalDB.Lost_Zen_Temple_1_VersionCode) return;
        if (Board.Instance.GetCell(LocalDB.Lost_Zen_Temple_1_Cell_Index_X, LocalDB.Lost_Zen_Temple_1_Cell_Index_Y) is { Dead: false })
            UIGlobal.GiveReward(new(LocalDB.Lost_Zen_Temple_1_Prefab_Name, 1, RewardFromType.Default), ShowTip: false);
    }
}
