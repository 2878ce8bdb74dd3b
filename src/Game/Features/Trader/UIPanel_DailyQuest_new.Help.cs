/*
 * Handles both sides of helping within the trader's panel. At home, the player calls his friends,
 * and the panel asks the server whether one has come; help that is found closes the panel, so
 * callers must check for that before they go on. In a friend's camp, ShowFriendsWish draws the
 * friend's wish and list from his call, Click_HelpFriend checks and sends the help, and
 * HelpFriendCallBack shows the result. The buttons stay busy from a request until its callback.
 */
using static Corvalis.Brambleton.DailyQuestManager;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.FirestoreSocialDataManager;

namespace Corvalis.Brambleton;

/// <remarks>Friends can be asked to fulfil the wish; in a friend's camp, it is his that can be fulfilled.</remarks>
public sealed partial class UIPanel_DailyQuest_new
{
    const float SecondsUntilThanks = 3;

    readonly UIButton btnRequestHelp = Button(Tokens.Blue, "UI/Trader/AskFriends", static () => { }, 300, "1f46b", 100);
    readonly UIButton btnHelpFriend = Button(Tokens.Green, "UI/Trader/Help", static () => { }, 360, "1f91d", 100);
    readonly UILabel label_helpCount = Text(size: Tokens.Small, color: Tokens.Soft);
    readonly UILabel _fromHome = Text(size: Tokens.Body, left: true);
    readonly Component_Plume_DrawnObjectIcon _thanks = new(72);
    readonly Widget _forHelping;

    static bool MayCallFriends => HasQuest && LocalDB.AreNeighboursUp(DrawnObject.TotalDragonPower);

    /// <summary>
    /// Looked up afresh each time, and null when there is no call for this friend, so each user has
    /// to check it.
    /// </summary>
    static TaskHelpData? FriendsWish => MsgHelpDic.GetValueOrDefault(VisitFirebaseId);

    /// <summary>Asks all friends.</summary>
    public void Click_RequestHelp()
    {
        QVAnalyticsHelper.TrackItems("friends_system", "seek_help", 1);
        if (!HasQuest || RemainingItemCount <= 0) return;
        btnRequestHelp.IsBusy = true;
        RequestFriendHelp(OpenQuestID, RemainingItemCount, RequestItemCount, RequestHelpCallBack);
    }

    public void RequestHelpCallBack(bool success)
    {
        // Released on failure too, or the player couldn't try again.
        btnRequestHelp.IsBusy = false;
        Toast.ShowTip(Terms.Find(success ? "Dialogs/Friend_SeekHelpTip" : "UI/DataLoadingFailed"));
        Refresh();
    }

    /// <summary>Asks whether somebody has helped by now.</summary>
    public void ReloadHelpData() => RequestSocialInit(isMask: false, success =>
    {
        // The panel is redrawn only if it is still open, which it isn't once a friend's help was
        // taken.
        if (success && !ReloadHelpDataCallBack()) UpdatePanelInfo();
    });

    /// <summary>
    /// True means that help was taken and the panel is closed; the caller must then leave it alone.
    /// </summary>
    public bool ReloadHelpDataCallBack()
    {
        if (!TakeFriendsHelp()) return false;
        Close();
        return true;
    }

    /// <summary>Gives the friend all that he still needs. As with the player's own skipper, nobody gives the last of a kind by mistake.</summary>
    public void Click_HelpFriend()
    {
        QVAnalyticsHelper.TrackItems("friends_system", "help_task", 1);
        if (FriendsWish is not { } wish) return;
        // The daily limit is checked before the items, so a player who fails both hears of the
        // limit. For a wish of 3, having 2 gives a reason, having 3 asks first if the kind is
        // above the first of its chain, and having 4 helps at once.
        if (WhyNot(wish) is { } reason)
        {
            Sounds.Play(static it => it.SFX_NotEnoughToHelpFriend);
            Toast.ShowTip(reason);
        }
        else if (KindOf(wish) is { ChainPosition: > 1 } kind && VisitHasHelpItemCount == wish.NeedCount) Ask(kind, Terms.Find("UI/Trader/Last"), Help);
        else Help();
    }

    void Help()
    {
        Sounds.Play(static it => it.SFX_EnoughToHelpFriend);
        btnHelpFriend.IsBusy = true;
        RequestHelpTask(VisitFirebaseId, HelpFriendCallBack);
    }

    /// <summary>What keeps the player from helping; null if nothing does.</summary>
    static string? WhyNot(TaskHelpData wish) =>
        TaskAssistCount >= TaskAssistMaxCount ? Terms.Find("Dialogs/Friend_DailyTaskLimit")
        : VisitHasHelpItemCount < wish.NeedCount ? Terms.Say("Dialogs/Friend_DailyTaskNoItem", NameOf(wish)) : null;

    /// <param name="data">His call as it is now; null if nothing came of it.</param>
    /// <param name="code">Above 0 if he needs no help any more.</param>
    public void HelpFriendCallBack(TaskHelpData? data, int code)
    {
        btnHelpFriend.IsBusy = false;
        // Without data and with a code below 1 the request has failed: the panel stays as it is,
        // and he can try again. A code of 1 or more means the call is over, so the panel closes.
        if (data is null && code < 1) return;
        TellShip(static ship => ship.ClearHelpInfo());
        if (data is null)
        {
            Toast.ShowTip(Terms.Find("Dialogs/Friend_DailyTaskTimeOut"));
            Close();
            return;
        }
        SetHelpConsumeData(data);
        string item = GetQuestDataById(data.QuestID)?.requestedItemId ?? "";
        ShowHelpsLeft();
        // The total stands for both numbers, as this help gives all that was missing.
        ShowWish(item, data.TotalCount, data.TotalCount);
        btnHelpFriend.Text = Terms.Find("UI/Trader/Helped");
        _fromHome.SceneObject.Active = _forHelping.SceneObject.Active = false;
        StartRoutine(GiveNowAnim(btnHelpFriend, data.NeedCount, item));
        // The player may go home during these seconds, so where he is gets checked when the tip is
        // due, not now.
        DelayInvoke.DelayDo(static () =>
        {
            if (IsVisit && !Game.IsChangingScenes) UIManager.Instance.OpenUIPanel(UIPanel_DailyQuest_RewardTip.Path, UILayer.Tip, hideOpenUI: false); // at home he finds it himself
        }, SecondsUntilThanks);
    }

    static MatchObjectDefinition? KindOf(TaskHelpData wish) => MatchObjectDefinition.GetDefinition(GetQuestDataById(wish.QuestID)?.requestedItemId ?? "");

    static string NameOf(TaskHelpData wish) => KindOf(wish)?.Name ?? "";

    /// <summary>Of today.</summary>
    void ShowHelpsLeft() => label_helpCount.Text = Terms.Say("UI/Trader/HelpsLeft", $"{TaskAssistMaxCount - TaskAssistCount}/{TaskAssistMaxCount}");

    void ShowHelpButtons()
    {
        // The panel serves both camps, so what belongs to a friend's wish is hidden here;
        // ShowFriendsWish does the reverse.
        btnHelpFriend.SceneObject.Active = label_helpCount.SceneObject.Active = _fromHome.SceneObject.Active = _forHelping.SceneObject.Active = false;
        btnRequestHelp.SceneObject.Active = MayCallFriends && HasFriends;
        btnRequestHelp.IsEnabled = !HasCalledFriends;
        btnRequestHelp.Text = Terms.Find(HasCalledFriends ? "UI/Trader/Asked" : "UI/Trader/AskFriends");
    }

    /// <summary>Whoever has called his friends wants to know whether one has come.</summary>
    void HearFromFriends()
    {
        // After a call, help that is already known is taken first, and the server is asked only if
        // there is none. Without a call, it is asked only while the social data hasn't been set
        // up.
        if (MayCallFriends && (HasCalledFriends ? !ReloadHelpDataCallBack() : !HasSocialInit)) ReloadHelpData();
    }

    /// <summary>Somebody may have helped since the player has looked last.</summary>
    void AskFriendsFirst(Action give)
    {
        giveNowButton.IsBusy = true;
        // The outcome is ignored on purpose of the flow: a failed request still lets the player
        // give. Only help that was found stops him, since the wish is then fulfilled already.
        RequestSocialInit(isMask: false, _ =>
        {
            giveNowButton.IsBusy = false;
            if (!ReloadHelpDataCallBack()) give();
        });
    }

    void ShowFriendsWish()
    {
        // The call names only a quest and a list, so both tables are needed to draw it; if
        // anything is missing, there is nothing to show.
        if (FriendsWish is not { } wish || GetQuestDataById(wish.QuestID) is not { } data || DailyQuestManager.DailyQuestRewardData is not { } lists)
        {
            Close();
            return;
        }
        questTextLabel.Words.Text = Terms.Find(GetRandomQuestText());
        foreach (var own in (Widget[])[CDButton, noItemButton, giveNowButton, btnRequestHelp, BuyVipButton, timeRemainingLabel]) own.SceneObject.Active = false;
        _request.SceneObject.Active = btnHelpFriend.SceneObject.Active = label_helpCount.SceneObject.Active = true;
        btnHelpFriend.Text = Terms.Find("UI/Trader/Help");
        ShowHelpsLeft();
        btnHelpFriend.Tone = Tokens.Green;
        string? whyNot = WhyNot(wish);
        // The button turns grey but isn't disabled, so a tap still reaches Click_HelpFriend, which
        // tells the reason. This has to follow ShowHelpsLeft, whose text the reason replaces.
        if (whyNot is not null) (btnHelpFriend.Tone, label_helpCount.Text) = (Tokens.Grey, whyNot);
        _fromHome.SceneObject.Active = _forHelping.SceneObject.Active = whyNot is null;
        _thanks.Show(ThanksFor(data));
        _fromHome.Text = Terms.Say("UI/Trader/FromHome", wish.NeedCount, VisitHasHelpItemCount);
        // A call for 2 of 5 shows 3 of 5 as already collected.
        ShowWish(data.requestedItemId, wish.TotalCount - wish.NeedCount, wish.TotalCount);
        ShowList(ListOf(lists.DataGroups), ListOf(lists.VipDataGroups), step =>
        {
            // The call tells how many steps are finished, not which were taken, so finished ones
            // are shown as taken and none as ready. With 3 finished, steps 0 to 2 are taken and
            // the rest are coming.
            var state = step < wish.FinishedRewardCount ? PrizeState.Taken : PrizeState.Coming;
            return (state, wish.IsBuyVip ? state : PrizeState.Locked);
        });

        // The index counts on past the last list and wraps: 5 with 4 lists gives list 1, and -1
        // gives list 0. LoadSeason drops the data if either kind has no lists, so the count isn't
        // zero.
        IReadOnlyList<DailyQuestRewardDataItem> ListOf(List<DailyQuestRewardDataGroup> groups) =>
            groups[Math.Max(0, wish.RewardGroupIndex) % groups.Count].DailyQuestRewardDataItems;
    }
}
