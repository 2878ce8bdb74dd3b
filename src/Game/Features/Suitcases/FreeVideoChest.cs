/*
 * Offers a chest that is paid for by watching three films, with a pause after each and a limit per
 * day. InitData reads limit and pauses from the remote config, and SetADItemInfo then redraws the
 * card about once a second. A tap leads through PlayAD to UpdateADStatus, which counts the film
 * and gives the chest after the third. Progress lives in Prefs, not in fields, so it outlasts the
 * card; on a new day the stored counts are ignored until the next film overwrites them.
 */
using System.Globalization;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Three films, and there is something to nibble. It counts by the device's clock, and once a day.</summary>
public sealed class FreeVideoChest : UIAssembly
{
    const int FilmsForOne = 3;
    const float SecondsUntilSeen = .5f;

    readonly Component_Plume_DrawnObjectIcon Icon = new(200);
    readonly UIPrice ADBtn;
    readonly UICard _card;
    int times = 1;
    bool _isAvailable;
    /// <summary>
    /// These hold until InitData replaces them, and stay where the config names no usable number.
    /// </summary>
    TimeSpan timeSpan = TimeSpan.FromSeconds(60), NextRewardTime = TimeSpan.FromHours(3);
    double _nextLook;

    public FreeVideoChest()
    {
        ADBtn = new(PlayAD);
        Whole = _card = new(Icon, ADBtn, height: Component_Plume_VictoryChestRoom_ChestItem.Height) { Tone = Blue };
        _card.FrameTapped = Event_Item_Pressed;
    }

    /// <summary>The more stars, the more there is of it.</summary>
    public static string ChestName => LevelDataManager.TotalStarsEarned switch
    {
        > 120 => "SingleTime_VideoBox_3",
        > 100 => "SingleTime_VideoBox_2",
        _ => "SingleTime_VideoBox_1",
    };

    /// <summary>How many there still are today.</summary>
    int RemainTimes => IsNewDay ? times : Math.Clamp(Prefs.GetInt(Consts.AD_VideoChest, times), 0, times);

    /// <summary>Films until the next one.</summary>
    int TimesToReward => IsNewDay ? FilmsForOne : Math.Clamp(Prefs.GetInt(Consts.AD_VideoChestWatched, FilmsForOne), 1, FilmsForOne);

    /// <summary>The longer pause comes after something was won.</summary>
    TimeSpan Pause => Prefs.GetInt(Consts.AD_VideoChestCollected) == 1 ? NextRewardTime : timeSpan;

    /// <summary>
    /// A stamp that is missing, unreadable or not above zero counts as a new day, so a player
    /// without any record starts with the full number.
    /// </summary>
    static bool IsNewDay => !long.TryParse(Prefs.GetString(Consts.AD_VideoChestWatchTime), CultureInfo.InvariantCulture, out long last) || last <= 0 || !Globals.IsToday(DateTime.FromFileTime(last));

    /// <summary>Takes over what the publisher has set.</summary>
    public void InitData()
    {
        var set = RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.freechest_video, ForceRequst: true);
        times = Read("times", times);
        timeSpan = TimeSpan.FromSeconds(Read("video_cd", (int)timeSpan.TotalSeconds));
        NextRewardTime = TimeSpan.FromSeconds(Read("box_cd", (int)NextRewardTime.TotalSeconds));
        SetADItemInfo();
        // The report waits, and ReportShown looks again by then whether the card still exists and
        // a film can be watched.
        DelayInvoke.DelayDo(ReportShown, SecondsUntilSeen, ignoreTimeScale: true);

        // A missing, unreadable or negative number keeps the present value. Zero is taken: no
        // times closes the chest, and no seconds means no pause.
        int Read(string key, int otherwise) => int.TryParse(set?[key]?.ToString(), CultureInfo.InvariantCulture, out int number) && number >= 0 ? number : otherwise;
    }

    protected override void OnUpdate()
    {
        if (Clock.RealTime < _nextLook) return;
        _nextLook = Clock.RealTime + 1;
        SetADItemInfo();
    }

    void SetADItemInfo()
    {
        Icon.Show(ChestName);
        _card.Title.Text = MatchObjectDefinition.GetDefinition(ChestName)?.Name ?? "";
        // With the last film at 12:00:00 and a pause of 60 seconds, 20 are left at 12:00:40. The
        // local clock's ticks are labelled as UTC, not converted.
        var wait = AdManager.TryGetLastWatchADDatetime(Consts.AD_VideoChestID, out var last) ? last + Pause - new DateTime(Clock.LocalDate.Ticks, DateTimeKind.Utc) : TimeSpan.Zero;
        bool isOver = RemainTimes == 0;
        _card.Note = isOver ? "" : Terms.Find("UI/ChestRoom/Films");
        _card.Left = isOver || wait <= TimeSpan.Zero ? "" : UIGlobal.GetFormatTime((long)wait.TotalSeconds);
        _isAvailable = !isOver && wait <= TimeSpan.Zero && AdManager.CanShowAD();
        // Three faces: used up for today, not to be watched just now, or ready. After one film
        // TimesToReward is 2, so the middle one shows 1/3.
        if (isOver) ADBtn.Refuse("UI/EnergyInfo/Tomorrow");
        else if (!_isAvailable) ADBtn.Count("1f3ac", $"{FilmsForOne - TimesToReward}/{FilmsForOne}");
        else ADBtn.Say("Script/RV_VideoRewards_Button", Blue);
    }

    void ReportShown()
    {
        if (this && _isAvailable) QVAnalyticsHelper.FirebaseTrackEvent("freechest_video_show");
    }

    void PlayAD()
    {
        QVAnalyticsHelper.FirebaseTrackEvent("freechest_video_click");
        // The ID has to be the one SetADItemInfo looks up, or its countdown would follow another
        // film.
        AdManager.PlayAd_WithInterval(ADTag.Default, Consts.AD_VideoChestID, Pause, UpdateADStatus);
    }

    /// <summary>One more is seen; the third one pays.</summary>
    void UpdateADStatus()
    {
        QVAnalyticsHelper.FirebaseTrackEvent("freechest_video_success");
        // Both are read before anything is marked, since the marks change what these properties
        // return. From a fresh day films goes 2, 1, 0; at 0 the chest is won, one of the day's
        // number is used up and the count returns to 3.
        var (left, films) = (RemainTimes, TimesToReward - 1);
        bool isWon = films == 0;
        Deal.Claim(left > 0, give: () =>
        {
            AdManager.IsAdReward = isWon;
            if (isWon) UIGlobal.GiveReward(new(ChestName, 1, RewardFromType.Default));
        }, mark: () =>
        {
            Prefs.SetInt(Consts.AD_VideoChest, isWon ? left - 1 : left);
            Prefs.SetInt(Consts.AD_VideoChestWatched, isWon ? FilmsForOne : films);
            Prefs.SetInt(Consts.AD_VideoChestCollected, isWon ? 1 : 0);
            Prefs.SetString(Consts.AD_VideoChestWatchTime, $"{Clock.LocalDate.ToFileTime()}");
        });
        // The card may be gone when the film ends; the claim above counts all the same, and just
        // the redraw is left out.
        if (this) SetADItemInfo();
    }

    static void Event_Item_Pressed() => UIGlobal.ShowDrawnObjectInfoWindow(MatchObjectDefinition.GetDefinition(ChestName), hideFirstUI: false);
}
