/*
 * Shows a profile card, either the player's own or that of another. InitFromDefinition decides
 * which: for another player it takes the card from the visit under way or asks for it, and the
 * answer comes through Take and UpdateRankUserExtraInfo into rankExtraData. OnRefresh redraws
 * everything from that card, or from local data and the friend service for one's own.
 * isRankExtraInfo is the switch between the two and is worked out anew from _asked each time.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.FirestoreSocialDataManager;

namespace Corvalis.Brambleton;

/// <summary>Who somebody is, what he has done, and what he has collected. One's own card can be changed.</summary>
[Panel(Doors.Profile)]
public sealed partial class UIPanel_EditProfile_new : PopupUIBase, IModalDialog
{
    const string DefaultPicture = "Profile_picture_4";

    /// <summary>What a garden is called that has no name.</summary>
    const string Nameless = "Vur Eduvid";
    const float SizeOfWonder = 114, RoomForWonders = 780;

    readonly UIPortrait profileCom;
    readonly UITextField CampNameInput = Field("", 430);
    readonly UILabel uidTxt = Label("", Small, Soft);
    readonly UIButton _pencil;
    readonly UIIcon _gender = Icon("1f9d1", 42, 0);
    readonly UIButton _genderBtn;

    /// <summary>`elfPower`, `homeStars`, `levelProgress`, `gameTime`, `likeCount`, `friendCount`.</summary>
    readonly UIFact[] _figures =
        [.. ((string[])["1f525", "2b50", "1f5fa-fe0f", "23f0", "2764-fe0f", "1f91d"]).Select(static picture => new UIFact(picture, size: Lead))];

    /// <summary>What each figure means. A tap on it shows that for a moment.</summary>
    readonly Surface[] _tips;

    /// <summary>Turns until somebody has told about the other player.</summary>
    readonly Spinner loadingPanel = new(140);
    /// <summary>
    /// Takes the spinner away when no answer comes.
    /// </summary>
    Routine? loadingCor;

    readonly UILabel wonderCollectionNum = Label("", Body, Soft);
    readonly UILabel castleCollectionNum = Label("", Body, Soft);
    readonly Row wonderGrid = Row(Near);
    readonly Row castleGrid = Row(Near);
    readonly UIButton btnVisit, btnDelete, btnAddFriend, btnConfirm;

    string _pictureUrl = DefaultPicture;
    int _sex;

    /// <summary>The last name that could be taken.</summary>
    string oldCampName = "";

    /// <summary>
    /// Stands for one's own card until InitFromDefinition brings something else, so isRankExtraInfo
    /// can be asked at any time.
    /// </summary>
    ProfileModalDefinition _asked = new(showExtraInfo: false);

    /// <summary>Of another player, once it is there.</summary>
    SaveData_RankUserExtraInfo? rankExtraData;

    public UIPanel_EditProfile_new()
    {
        // Made here and not at the field, since it needs an instance method as its handler.
        profileCom = new(160, Event_ProfileClicked);
        _pencil = Round(Blue, Icon("270f-fe0f", 34, 0), Event_ProfileClicked, 60);
        _genderBtn = Round(Paper, _gender, Event_GenderClicked, 64);
        (CampNameInput.Limit, CampNameInput.Entered) = (16, TryKeepName);
        _tips = [.. _figures.Select(static (_, i) => Shells.Tooltip(Label($"UI/Profile/Tip/{i}", Small)))];
        for (int i = 0; i < _figures.Length; i++)
        {
            // The lambda needs a copy of its own. All of them would share i, which is 6 after the
            // loop and outside _tips.
            int place = i;
            (_figures[i].IsSolid, _figures[i].Tapped, _tips[i].Alpha) = (true, () => StartRoutine(ShowTip(_tips[place])), 0);
        }
        Window("UI/Profile/Title", 900, close: OnExitClicked, content: Over(Column(16,
            Row(Far, Over(profileCom, .9f, .88f, _pencil), Column(Near, CampNameInput, Row(Near, _genderBtn, uidTxt, Button(Paper, "UI/Friend/Copy", OnCopyUidClick, 140, height: 56)))),
            Wide(Plate(Grid(3, Gap, [.. _figures.Select((figure, i) => Over(Sized(figure, 220), .5f, 0, _tips[i], dy: -24))]))),
            Collection("UI/Profile/Wonders", wonderCollectionNum, wonderGrid),
            Collection("UI/Profile/Castles", castleCollectionNum, castleGrid),
            Row(Gap,
                btnDelete = Button(Paper, "UI/Profile/Delete", Click_Delete, 260), btnVisit = Button(Blue, "UI/Friend/Visit", Click_Visit, 240),
                btnAddFriend = Button(Green, "UI/Friend/Ask", Click_AddFriend, 260), btnConfirm = Button(Green, "Script/Button_Okay", OnCampProfileSaveClicked, 300))), .5f, .5f, loadingPanel));
        ShowLoading(false);
    }

    /// <summary>Whether it is about another player.</summary>
    bool isRankExtraInfo => _asked.showExtraInfo && Id != "" && Id != LocalDB.firebaseID;

    string Id => _asked.curFirebaseId ?? "";

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Slow, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        if (definition is not ProfileModalDefinition asked) return;
        (_asked, rankExtraData) = (asked, null);
        // Only an answer still to come needs the spinner; on a visit the card is already in
        // VisitUserData. It starts before Ask, so that an answer given at once can stop it.
        ShowLoading(isRankExtraInfo && !asked.isVisitCamp);
        if (!isRankExtraInfo) return;
        if (asked.isVisitCamp) rankExtraData = VisitUserData?.userExtraInfo;
        else asked.Ask(Id, Take);
    }

    /// <summary>Another player's card has come.</summary>
    public void UpdateRankUserExtraInfo(SaveData_RankUserExtraInfo? info)
    {
        // Without a card nothing changes, and the spinner is left to its own time limit.
        if (info is null) return;
        ShowLoading(false);
        // The gaps are filled in the card itself. A name from the asker only replaces a missing
        // one, while a picture from the asker wins over the card's.
        if (string.IsNullOrEmpty(info.campName)) info.campName = _asked.rankCampName;
        if (_asked.rankAvatarUrl is { Length: > 0 } avatar) info.avatarUrl = avatar;
        rankExtraData = info;
        OnRefresh();
    }

    public override void OnRefresh()
    {
        // Null means that another player's card isn't there yet. The page is drawn all the same,
        // with the name and picture that the asker gave and with empty figures.
        var card = isRankExtraInfo ? rankExtraData : OwnCard();
        // Without a user model the earlier values stay, at first an empty name, DefaultPicture and
        // gender 0.
        if (!isRankExtraInfo && QVServices.GetFriendService()?.GetMyUserModel() is { } me) (oldCampName, _pictureUrl, _sex) = (me.CampName, me.ProfilePicUrl, me.Sex);
        _pencil.SceneObject.Active = _genderBtn.SceneObject.TakesTaps = !isRankExtraInfo;
        // Another player's gender is hidden while it is 0 or unknown; one's own stays in view, as
        // this button is the way to change it.
        _genderBtn.SceneObject.Active = !isRankExtraInfo || card is { sex: not 0 };
        CampNameInput.IsSolid = !isRankExtraInfo;
        // Each refresh puts the last kept name back over whatever is being typed. For others,
        // Nameless is used only when a card is there but has no name.
        CampNameInput.Text = !isRankExtraInfo ? oldCampName : card is null ? _asked.rankCampName ?? "" : string.IsNullOrEmpty(card.campName) ? Nameless : card.campName;
        uidTxt.Text = TagOf(card);
        SetProFilePicUrl(isRankExtraInfo ? card?.avatarUrl ?? _asked.rankAvatarUrl ?? "" : _pictureUrl);
        ShowGender(isRankExtraInfo ? card?.sex ?? 0 : _sex);
        // Both arrays need as many entries as _figures, in the same order. Times are rounded up:
        // 90 seconds read as 2 minutes, 3601 as 2 hours.
        string[] figures = card is null ? ["", "", "", "", "", ""] :
            [$"{card.elfPower:n0}", $"{card.homeStar}", $"{card.maxUnlockedLevelIdx}", TimeOf(card.playGameTime), $"{card.likeCount}", $"{card.friendCount}"];
        for (int i = 0; i < figures.Length; i++) _figures[i].Text = figures[i];
        // One's own wonders are counted from local data; null here makes the lambda below read the
        // count from the other player's card.
        var own = isRankExtraInfo ? null : LocalDB.CountWonders();
        ShowCollection(CategoryID.Wonders, wonderGrid, wonderCollectionNum, name =>
            card?.CheckWonderDiscovered(name) != true ? null : own is null ? card.GetWonderItemCount(name) : own.GetValueOrDefault(name));
        // Castles have no number of pieces, so a known one counts as 1.
        ShowCollection(CategoryID.castle, castleGrid, castleCollectionNum, name => card?.CheckCastleDiscocered(name) == true ? 1 : null, static castle => UIManager.Show(Doors.Castle, castle.PrefabName, UILayer.Tip));
        UpdateBtnGroup();
    }

    /// <summary>In minutes at first, then in hours. What has begun counts.</summary>
    static string TimeOf(int seconds) => seconds < TimeSpan.SecondsPerHour
        ? $"{Math.Ceiling(seconds / 60d)} {Terms.Find("UI/Time/Minute")}"
        : $"{Math.Ceiling(seconds / 3600d)} {Terms.Find("UI/Time/Hour")}";

    /// <summary>Shows a picture; saving it is up to whoever has chosen it.</summary>
    public void SetProFilePicUrl(string profile) => profileCom.Face = CommonUISystem.FaceOfPicture(profile);

    /// <summary>Players of newcomers' ranks are made up here, and have ids that say so.</summary>
    string TagOf(SaveData_RankUserExtraInfo? card)
    {
        // Without a friend tag the plain id is shown, with no # before it.
        if (!isRankExtraInfo) return FriendTag != "" ? $"#{FriendTag}" : LocalDB.firebaseID;
        if (card?.friendTag is { Length: > 0 } tag) return $"#{tag}";
        // "NewComerUndead_12" is shown as "12"; an id with neither prefix is shown whole.
        return ((string[])["NewComerUndead_", "NewComerPharaoh_"]).FirstOrDefault(Id.StartsWith) is { } prefix ? Id[prefix.Length..] : Id;
    }

    static SaveData_RankUserExtraInfo OwnCard()
    {
        // Likes and friends are filled in from the social data each time the card is drawn.
        var card = SaveData_RankUserExtraInfo.GetSaveDataObject();
        (card.likeCount, card.friendCount) = (LikesCount, MyFriendCount);
        return card;
    }

    static Column Collection(string title, UILabel count, Row things) =>
        Wide(Column(Near, Wide(Row(Near, Fill(Label(title, left: true)), count)), Scroll(things, RoomForWonders, across: true)));

    /// <summary>What he has stands first.</summary>
    /// <param name="countOf">Null for what he doesn't know; of the rest, there may be none left.</param>
    /// <param name="describe">What a tap does; without it, the thing tells about itself.</param>
    static void ShowCollection(CategoryID category, Row grid, UILabel number, Func<string, int?> countOf, Action<MatchObjectDefinition>? describe = null)
    {
        var all = MatchObjectDefinition.Definitions.Values.Where(kind => kind?.HasCategory(category) == true).Select(kind => (Kind: kind!, Count: countOf(kind!.PrefabName))).ToArray();
        grid.Clear();
        // False sorts before true, so known things come first. OrderBy is stable, so within both
        // groups the order of the definitions is kept.
        foreach (var (kind, count) in all.OrderBy(static it => it.Count is null))
        {
            var prize = new UIPrize(SizeOfWonder).Show(kind.PrefabName, count ?? 0, count is null ? PrizeState.Missed : PrizeState.Coming);
            if (describe is not null) prize.Thing.Tapped = () => describe(kind);
            grid.Add(prize);
        }
        // Something known with none left still counts: 3 known of 12 give "3/12", even if one of
        // them has a count of 0.
        number.Text = $"{all.Count(static it => it.Count is not null)}/{all.Length}";
    }

    void ShowLoading(bool isLoading)
    {
        const float LongestWait = 5;

        // An earlier timer would otherwise cut a later spinner short: shown at 0 and again at 4
        // seconds, it would vanish at 5.
        StopRoutine(loadingCor);
        loadingPanel.SceneObject.Active = isLoading;
        loadingCor = isLoading ? StartRoutine(Wait()) : null;

        IEnumerator<Wait?> Wait()
        {
            // In this method Wait is the local function, so the type needs its namespace. Only the
            // spinner ends here; the request goes on, and a late answer is still drawn.
            yield return Engine.Wait.Seconds(LongestWait);
            loadingPanel.SceneObject.Active = false;
        }
    }

    static IEnumerator<Wait?> ShowTip(Surface tip)
    {
        const float SecondsToRead = .8f, TimeToFade = .2f;

        // A tap while the tip is in view or still fading does nothing, so two runs never work on
        // the same Alpha.
        if (tip.Alpha > 0) yield break;
        tip.Alpha = 1;
        yield return Wait.RealSeconds(SecondsToRead);
        Tween.Value(tip.SceneObject, "Fade", TimeToFade, share => tip.Alpha = 1 - share);
    }

    void Take(SaveData_RankUserExtraInfo? info)
    {
        // The page may have been closed before the answer came.
        if (!this) return;
        if (info is not null)
        {
            UpdateRankUserExtraInfo(info);
            return;
        }
        Toast.ShowTip(Terms.Find("Dialogs/Friend_NoPlayerInformation"));
        // For another player's card this goes straight to Close, with no name to save.
        OnExitClicked();
    }
}
