/*
 * Ties events and festivals to the course of the game: start, loading, arrival, sign-in and reset
 * each pass on to the two feasts in Feast.Both, or to Feast.Here, the one the player is visiting.
 * Arrival loads the prizes and mends the points. OnDate then starts Attend after a short delay,
 * which asks for the server's time and, at a feast, counts points and joins the ranks. Schedules
 * are requested before the feasts are followed, because following needs time for the answers to
 * come in.
 */
namespace Corvalis.Brambleton;

/// <summary>Events and festivals: places of their own, with points, rewards and ranks.</summary>
sealed class EventsFeature() : Feature(order: 210), MsgMediator
{
    protected override IEnumerable<(string Word, Func<bool> Holds)> LessonTerms => [("events", EventLevelConfig.CheckEventOpened)];

    /// <summary>Which ones there are for the player, what they owe him, what he has had there, and what waits for him.</summary>
    protected override IEnumerable<string> Memories =>
    [
        "EvtLvId", "EvtRkId", "LstEvt", "Fst", "LstFs", "InfoRankRwd", "FsInfoRkRwd", "NewComer_", "E_", "F_", Consts.SendItemsToEventLevel, Consts.SendItemsToFestivalLevel,
    ];

    const int SecondsToCount = 10;
    const float SecondsUntilSchedules = .2f, SecondsUntilEvents = 5, SecondsBetweenEvents = 1;
    const float SecondsUntilRules = 1;
    const float SecondsUntilRanks = .5f, SecondsUntilProfile = 2;

    internal override IEnumerable<StartUpStep> GetSteps() => [new("Event Objects", LoadScriptID.EventObjectConfig, EventObjectConfig.LoadEventObjConfig)];

    protected internal override void OnStarted() => MsgFacade.RegistorMediator(this);

    /// <summary>The ranks show the player as he is now.</summary>
    public void HandleMsg(MsgType type, object? payload, params Action[] callbacks)
    {
        if (type != MsgType.UpdateSelfRankInfoWhenInfoChanged) return;
        // A feast without a board has no ranks to update, so it is passed over.
        foreach (var feast in Feast.Both)
            if (feast.IsHis && feast.Board != "") feast.TellProfile();
    }

    protected internal override void OnTemplates()
    {
        // A template is defined for each level, even one without a theme; the sign is then null.
        // The theme is looked up only when the template is made.
        foreach (var level in Enum.GetValues<EventLevelID>())
            Templates.Define($"Event/BG_Level_{level}_Root", () => Flotilla.Make(EventTheme.All.GetValueOrDefault(level)?.Sign, snows: level == EventLevelID.PolarKingdom));
    }

    /// <summary>Another save may know others. At the start, the way home asks for them.</summary>
    protected internal override void OnLoaded(SaveData_PlayerData? saved)
    {
        // Prizes held in memory belong to the save that was loaded before, so they go first.
        foreach (var feast in Feast.Both) feast.ForgetPrizes();
        LocalDB.TakeOverNewcomersReward();
        UIPanel_Setting_activity.Load();
        if (!Game.IsLoaded) return;
        foreach (var feast in Feast.Both) feast.RequestSchedule();
    }

    /// <summary>Whoever has played elsewhere is no newcomer.</summary>
    protected internal override void OnCopyTaken(SaveData_PlayerMetaData player)
    {
        // All three flags are set to 1, so the copied save counts as one that has had its
        // newcomer's run.
        foreach (string key in (string[])[LocalDB.NewComer_Has_Run, LocalDB.NewComer_Has_Run2, LocalDB.NewComer_Should_Run2]) Prefs.SetInt(key, 1);
    }

    /// <summary>One may have begun or ended while he was away.</summary>
    protected internal override void OnFocused() => LocalDB.RequestServerPDTTime(static () =>
    {
        // The answer may come before the HUD exists, and then there is nothing to show it on.
        if (CommonUISystem.Exists) Feast.ShowOnHud();
    });

    protected internal override void OnSignedIn()
    {
        foreach (var feast in Feast.Both) feast.RequestSchedule();
    }

    /// <summary>
    /// A feast whose GetRecord gives null adds no file to the save.
    /// </summary>
    protected override IEnumerable<(string File, SaveRecord Record)> GetRecords() =>
        Feast.Both.Select(static feast => (feast.File, Record: feast.GetRecord()!)).Where(static it => it.Record is not null);

    protected override IEnumerable<(string Name, Func<SaveRecord> New)> Files =>
        [(Feast.Event.File, static () => new SaveData_EventLevelScoreRewardList()), (Feast.Festival.File, static () => new SaveData_FestivalLevelScoreRewardList())];

    /// <summary>What the player has got there proves that he had the points for it.</summary>
    protected internal override void OnArriving(LevelData place)
    {
        if (Feast.Here is not { } feast) return;
        // The prizes must be loaded before the points are checked, as the lost points are worked
        // out from them. Only a result above 0 is written to the level, and CountPoints comes last
        // so that it sees the mended score.
        feast.LoadPrizes();
        if (Globals.CheckEventRankDeniedFromOuterSpace()) Game.CurrentLevel!.ForgetEventScore();
        else if (Game.CurrentLevel is { } level && LostEventPoints.Count(feast.Prizes, feast.Progress, level.Points) is > 0 and var lost) level.UpdateEventLevelScore(lost);
        feast.CountPoints(checkTip: false);
    }

    protected internal override void OnFirstPlace() => EventLevelConfig.RequestConfig();

    protected internal override void OnDate(int pluck)
    {
        Feast.Festival.BringWind();
        DelayInvoke.DelayDo(Attend, SecondsUntilSchedules);
    }

    /// <summary>A newcomer's first event begins with his pluck.</summary>
    protected internal override void OnPluck()
    {
        if (CommonUISystem.IsPluckCounted) EventLevelConfig.CheckEventOpened();
    }

    static void Attend()
    {
        LocalDB.RequestServerPDTTime(AskForSchedules);
        // At home there is no feast here, so only the request for the server's time is made.
        if (Feast.Here is not { } feast) return;
        feast.Attend();
        feast.CountPoints(checkTip: false);
        CommonUISystem.Instance.mainPanel.eventLevelScoreRewardPanel.InitItems();
        if (EventLevelConfig.rankOpend) JoinRanks(feast);
    }

    /// <summary>The rules are shown once.</summary>
    protected internal override void OnPlaceReady(LevelData place)
    {
        // The watch starts on each visit and ends by itself once the current level is no longer
        // this visit.
        if (Feast.Here is { } here && Game.CurrentLevel is { } visit) CommonUISystem.Instance.StartRoutine(FeastLull.Watch(visit, here));
        // HasRead is set when the delay has passed, not on arrival. The rules then wait for a free
        // moment, so they don't cover another window.
        if (Feast.Here is { HasRead: false } feast) DelayInvoke.DelayDo(() =>
        {
            feast.HasRead = true;
            Turns.Ask(Moment.Free, UIPanel_Common_GameRules.Open);
        }, SecondsUntilRules);
    }

    protected internal override void OnEventReset()
    {
        Feast.Event.ForgetIsland();
        LocalDB.ResetCurEventLevelData();
        LocalDB.ResetLastEventLevelData();
    }

    protected internal override void OnEventOver(bool isFestival)
    {
        // Events and festivals keep their purchases and settings apart, so the end of one leaves
        // those of the other alone.
        if (isFestival)
        {
            UIPanel_Common_DiamondPack.ResetFestivalInfo();
            UIPanel_Halloween_PaidPack1.ResetFestivalBuyInfo();
            UIPanel_Halloween_PaidPack2.ResetFestivalBuyInfo();
            UIPanel_Setting_activity.ResetFestivalSetting();
        }
        else
        {
            UIPanel_Common_DiamondPack.ResetInfo();
            UIPanel_Halloween_PaidPack1.ResetBuyInfo();
            UIPanel_Halloween_PaidPack2.ResetBuyInfo();
            UIPanel_Setting_activity.ResetEventSetting();
        }
    }

    static void AskForSchedules()
    {
        EventLevelConfig.RequestConfig();
        // Without the server's time it can't be told what is on, and elsewhere than at home or at
        // an event nothing is followed.
        if (LocalDB.serverTimeRequestedBefore && (Game.InAHomeArea || Game.InAnEventArea)) CommonUISystem.Instance.StartRoutine(CheckEvents());
    }

    /// <summary>When the player comes home, the pluck there is still being counted.</summary>
    static IEnumerator<Wait?> CheckEvents()
    {
        // Looks up to ten times, a second apart. If the third look finds events open, two seconds
        // have passed; the festival is followed at about seven and the event at about eight. If
        // none succeeds, no schedule is requested here, but both are still followed.
        for (int i = 0; i < SecondsToCount && !EventLevelConfig.CheckEventOpened(); i++) yield return Wait.Seconds(1);
        if (EventLevelConfig.CheckEventOpened()) foreach (var feast in Feast.Both) feast.RequestSchedule();
        yield return Wait.Seconds(SecondsUntilEvents);
        Feast.Festival.Follow();
        yield return Wait.RealSeconds(SecondsBetweenEvents);
        Feast.Event.Follow();
    }

    /// <summary>The ranks show the player's name and picture, so these are sent first.</summary>
    static void JoinRanks(Feast feast) => DelayInvoke.DelayDo(() => QVSaveLoad.UploadDataToFirestore(
        uploadWhenExitGame: false, [QVSaveLoad.EventRankUserBaseDataFileName], hasArrived =>
        {
            // The upload takes time, so everything is asked again: the player may have left or the
            // event may have ended. With 9 points he gets no place, with 10 he does.
            if (!hasArrived || !feast.IsHere || !feast.IsOn || Game.CurrentLevel!.Points < EventLevelConfig.RankOpenScoreLimit) return;
            // Joining needs a running event, while the profile is still sent afterwards as long as
            // the feast is on.
            if (feast.State == EventState.Run) feast.JoinRanks();
            DelayInvoke.DelayDo(() =>
            {
                if (feast.IsOn) feast.TellProfile();
            }, SecondsUntilProfile);
        }, clearData: true), SecondsUntilRanks);
}
