using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>The balloon that the wind brings home: whoever touches it may watch something for a gift.</summary>
public static class VideoBalloonRewardSystem
{
    const int UsualTimes = 3;

    /// <summary>The balloon that is on its way; there is one at most.</summary>
    public static DrawnObject? ADWindLoot;

    static Offer? s_offer;

    /// <summary>What it brings. A group's thing is drawn once a day.</summary>
    public static IReadOnlyList<GoodsData> Gifts => Current.Gifts;

    static Offer Current => s_offer ??= Read();

    /// <summary>How many there still are today.</summary>
    static int RemainTimes => WasToday ? Math.Clamp(Prefs.GetInt(Consts.AD_VideoBalloon, Current.Times), 0, Current.Times) : Current.Times;

    static bool WasToday =>
        long.TryParse(Prefs.GetString(Consts.AD_VideoBalloonWatchTime), CultureInfo.InvariantCulture, out long last) && last > 0 && Globals.IsToday(DateTime.FromFileTime(last));

    /// <summary>Whether there is still something to be had today.</summary>
    public static bool MayFly() => Current.Show && RemainTimes > 0;

    /// <param name="given">Runs when the gifts are on their way.</param>
    public static void ShowAD(Action given)
    {
        QVAnalyticsHelper.FirebaseTrackEvent("freeballoon_video_click");
        AdManager.PlayAd(ADTag.Default, () =>
        {
            if (!Deal.Claim(MayFly(), mark: Count, give: Give)) return;
            QVAnalyticsHelper.FirebaseTrackEvent("freeballoon_video_success");
            if (ADWindLoot) ADWindLoot.DestroyDrawnObject();
            given();
        });
    }

    static void Give()
    {
        AdManager.IsAdReward = true;
        RewardItemSystem.GiveReward([.. Gifts.Select(static it => new RewardItemSystem.RewardID(it.goodsName!, it.goodsCount))], RewardFromType.RewardAd);
    }

    static void Count()
    {
        Prefs.SetInt(Consts.AD_VideoBalloon, RemainTimes - 1);
        Prefs.SetString(Consts.AD_VideoBalloonWatchTime, Clock.LocalDate.ToFileTime().ToString(CultureInfo.InvariantCulture));
    }

    static Offer Read()
    {
        var set = RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.freeballoon_video, ForceRequst: true);
        bool.TryParse(set?["show"]?.ToString(), out bool show);
        int times = int.TryParse(set?["times"]?.ToString(), CultureInfo.InvariantCulture, out int number) && number >= 0 ? number : UsualTimes;
        var gifts = (set?["items"]?.AsObject() ?? []).Select(static item => ReadGift(item.Value?.ToString())).OfType<GoodsData>();
        return new(show, times, [.. gifts]);
    }

    static GoodsData? ReadGift(string? text)
    {
        if (GoodsData.ParseData(text) is not { goodsName: { } name, goodsCount: > 0 } gift) return null;
        int secondsLeft = (int)(Clock.LocalDate.Date.AddDays(1) - Clock.LocalDate).TotalSeconds;
        return gift with { goodsName = GroupLibData.GetRandomName(name, GroupLibUseType.BalloonVideo, secondsLeft, name) };
    }

    sealed record Offer(bool Show, int Times, GoodsData[] Gifts);
}
