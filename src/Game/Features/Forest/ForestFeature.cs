/*
 * Ties the forest to the game's moments, and leaves its rules and lasting state to ForestManager.
 * A start-up step drops the cached sheets and restores the saved climb; loading another save,
 * signing in and coming back from a date then ask for the schedule. A date that ends in a home
 * area also leads, after a delay, to Invite, which queues the left-over rewards and the invitation
 * as turns.
 */
namespace Corvalis.Brambleton;

/// <summary>A forest with many floors, open for some days.</summary>
sealed class ForestFeature() : Feature(order: 220)
{
    protected override IEnumerable<(string Word, Func<bool> Holds)> LessonTerms => [("forest", static () => ForestManager.CheckForestOpen() && ForestManager.IsOpenNow)];

    const int Rank = 41;
    const float SecondsUntilSchedule = .2f, SecondsUntilInvitation = 4;

    /// <summary>It is told of after each visit to an event or the island.</summary>
    bool _isInvited = true;

    protected override IEnumerable<string> Memories => [ForestManager.Key];

    internal override IEnumerable<StartUpStep> GetSteps() => [new("Forest", LoadScriptID.ForestConfig, ReadFloors, endsFrame: true)];

    /// <summary>Another save may know another climb. At the start, the way home asks for the forest.</summary>
    protected internal override void OnLoaded(SaveData_PlayerData? saved)
    {
        if (!Game.IsLoaded) return;
        // Run and LastRewardDic must belong to the new save first, because the schedule's answer
        // may move a closed forest's bag from one to the other.
        ForestManager.InitSystem();
        ForestManager.RequestForestConfigs();
    }

    protected internal override void OnSignedIn() => ForestManager.RequestForestConfigs();

    protected internal override void OnDate(int pluck)
    {
        // Comes well before Invite, so that the schedule may have filled in rewards and dates by
        // then.
        DelayInvoke.DelayDo(static () => LocalDB.RequestServerPDTTime(ForestManager.RequestForestConfigs), SecondsUntilSchedule);
        // The flag starts true, so no invitation comes before a visit of this kind.
        if (Game.CurrentLevel!.Data.EventType != EventTypeID.NONE) _isInvited = false;
        if (Game.InAHomeArea) DelayInvoke.DelayDo(Invite, SecondsUntilInvitation);
    }

    /// <summary>If he has left by then, nothing opens.</summary>
    void Invite()
    {
        if (!Game.IsAtHome) return;
        Turns.Ask(new(Moment.Change, static () =>
        {
            if (UIManager.Instance.OpenUIPanel(UIPanel_Forest_FinishReward.Path, UILayer.Normal) is UIPanel_Forest_FinishReward panel) panel.SetReissueRewards();
        }) { Who = UIPanel_Forest_FinishReward.Path, IsDue = static () => ForestManager.LastRewardDic.Count > 0, Arrives = static () => ForestManager.ClaimLastRewards() });
        // While the player lacks the progress the flag stays false, and a later date tries again.
        if (_isInvited || !ForestManager.CheckForestOpen()) return;
        _isInvited = true;
        Turns.Ask(new(Moment.Gift, static () => UIManager.Instance.OpenUIPanel(UIPanel_Forest_Enter.Path, UILayer.Normal))
        {
            Rank = Rank,
            IsDue = static () => ForestManager.IsOpenNow && !UI_DailyPopupItem.CheckUIDailyPopupData(UI_DailyPopupItem.UI_DailyPopupType.ForestEnter),
        });
    }

    protected internal override void OnDay(bool isNew) => ForestManager.CheckIsNewDayAndRefresh();

    static void ReadFloors()
    {
        ForestConfig.LoadForestConfig();
        ForestPrefabConfig.LoadForestPrefabConfig();
        ForestManager.InitSystem();
    }
}
