using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>What the world outside is asked when the player arrives, and what he is owed.</remarks>
public sealed partial class CommonUISystem
{
    const float SecondsUntilCheck = 4;
    const float SecondsUntilTemple = 2;

    /// <summary>Whether today's gift for watching was taken.</summary>
    public static bool VideoFreeRewardCollectedToday =>
        long.TryParse(Prefs.GetString($"{Consts.AD_VideoRewardWatched}0"), CultureInfo.InvariantCulture, out long time) &&
        time > 0 && Globals.IsToday(DateTime.FromFileTime(time));

    static bool IsAtHome => Game.IsAtHome;

    void AskAround()
    {
        if (!Game.InAHomeArea) return;

        DelayInvoke.DelayDo(static () =>
        {
            if (IsAtHome) LocalDB.CheckGemCheat();
        }, SecondsUntilCheck);
        DelayInvoke.DelayDo(GiveBackTemple, SecondsUntilTemple, ignoreTimeScale: true);
    }

    /// <summary>The first versions lost a temple from the home camp.</summary>
    static void GiveBackTemple()
    {
        if (!Game.InAHomeArea || LocalDB.GetLastVersionCode() is < 1 or >= LocalDB.Lost_Zen_Temple_1_VersionCode) return;
        if (Board.Instance.GetCell(LocalDB.Lost_Zen_Temple_1_Cell_Index_X, LocalDB.Lost_Zen_Temple_1_Cell_Index_Y) is not { Dead: false }) return;
        UIGlobal.GiveReward(new(LocalDB.Lost_Zen_Temple_1_Prefab_Name, 1, RewardFromType.Default), ShowTip: false);
        RewardItem.SaveHomeRewardListData();
    }
}
