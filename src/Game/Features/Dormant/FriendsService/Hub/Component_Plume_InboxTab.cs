/*
 * Keeps the inbox of the friends' hub: while the page is enabled, a routine asks the service for
 * waiting requests every 60 seconds and hands the answer to OnResponse, which empties or rebuilds
 * the rows. Each row carries either a gift or a friend request and calls back here when its
 * buttons are tapped. Answers go to the service first, and a row slides out only once the service
 * has reported success. The set of processed gift keys is shared by the single and the collect-all
 * path, so that both cannot take the same gift.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using Item = Corvalis.Brambleton.Component_Plume_FriendScrollItem;

namespace Corvalis.Brambleton;

/// <summary>What others have sent: gifts, which come down in the camp as one parcel, and the wish to be friends.</summary>
public sealed class Component_Plume_InboxTab : FriendHubPage
{
    /// <summary>Answers to a gift, and to a request.</summary>
    const int TakeGift = 1, RefuseGift = 2, ACCEPT = 0, REJECT = 1;

    /// <summary>
    /// Its mere presence in the preferences is what counts: HasEverReceivedGift asks for the key
    /// and doesn't read the 1 stored under it.
    /// </summary>
    const string HasGiftKey = "KH_FRIEND_GIFT_EVER";
    const float SecondsBetweenLooks = 60;

    readonly Widget NoNewMessagesContainer = Text("UI/Friend/Message/1", Lead, Soft);
    readonly UIButton CollectAllButton;
    readonly UILabel GiftLeft = Label("", Lead);

    /// <summary>Gifts that are on their way, or have been taken: none is given twice.</summary>
    readonly HashSet<string> _processedGifts = [];

    /// <summary>
    /// Holds just the rows that still count. A row leaves this list as soon as it begins to slide
    /// out, though it can still be seen for a moment.
    /// </summary>
    List<Item> _inboxScrollItems = [];

    public Component_Plume_InboxTab()
    {
        CollectAllButton = Button(Yellow, "UI/Friend/TakeAll", OnCollectAllClicked, 300, height: 70);
        Whole = Wide(Column(Gap, Wide(Row(Far, Fill(GiftLeft), CollectAllButton)), List(NoNewMessagesContainer)));
        NoNewMessagesContainer.SceneObject.Active = false;
    }

    /// <summary>Gets the parcel with what was collected.</summary>
    public Action<DrawnObject?>? _onGiftCollectedCallback { get; set; }

    public static bool HasEverReceivedGift() => Prefs.HasKey(HasGiftKey);

    public static void SetEverReceivedGift() => Prefs.SetInt(HasGiftKey, 1);

    /// <summary>As many requests as there are rows are taken for the same ones.</summary>
    public void OnResponse(List<QVBaseRequestModel>? requests)
    {
        // The answer comes later than the question, and the page may be gone by then.
        if (!this) return;
        requests ??= [];
        Show();
        if (requests.Count == _inboxScrollItems.Count) return;
        if (requests.Count == 0)
        {
            // Goes through a copy, because RemoveItem takes rows out of the list and would
            // otherwise break the loop.
            foreach (var row in _inboxScrollItems.ToArray()) RemoveItem(row);
            return;
        }
        ClearRows();
        _inboxScrollItems = [];
        foreach (var request in requests) AddRequest(request);
        // Needed after a rebuild, as AddRequest touches neither the counter nor the button.
        LayoutScrollItems();
    }

    public void OnCollectAllClicked()
    {
        if (_inboxScrollItems.Count == 0) return;
        if (!QVFriendUtils.IsConnectionActive())
        {
            QVFriendUtils.ShowGenericError();
            return;
        }
        // Add does two things here: it marks the key and, by returning false for a known one,
        // leaves out gifts already on their way. ToList makes this run once; a second pass over
        // the query would find all keys marked and yield nothing.
        var gifts = _inboxScrollItems.Select(static row => row.Gift).OfType<QVGiftModel>().Where(gift => _processedGifts.Add(gift.GiftRequestKey!)).ToList();
        if (gifts.Count == 0) return;
        // Read before the question goes out, since the rows may have changed when the answer
        // arrives.
        bool beginsWithGift = _inboxScrollItems[0].IsGift;
        List<string> keys = [.. gifts.Select(static gift => gift.GiftRequestKey!)];
        Service.RespondGiftRequestBulk(keys, TakeGift, _ =>
        {
            var parcel = Drop([.. gifts.Select(static gift => gift.GiftId)], canBeFirst: beginsWithGift);
            // Friend requests stay, as their Gift is null; only rows whose gift was in this batch
            // go.
            foreach (var row in _inboxScrollItems.Where(row => row.Gift is { } gift && gifts.Contains(gift)).ToArray()) RemoveItem(row);
            Sounds.Play(static it => it.SFX_Friend_CollectGift);
            _onGiftCollectedCallback?.Invoke(parcel);
        }, () =>
        {
            QVFriendUtils.ShowGenericError();
            // Frees the keys again, so that the same gifts can be tried once more after a failure.
            _processedGifts.ExceptWith(keys);
        });
    }

    protected override void OnEnabled() => StartRoutine(Look());

    IEnumerator<Wait?> Look()
    {
        while (true)
        {
            // Also hides the error sign of the look before, since error is false by default.
            Show(spinner: true);
            Service.GetRequestsList(OnResponse, ShowErrorMessage);
            yield return Wait.Seconds(SecondsBetweenLooks);
        }
    }

    void ShowErrorMessage()
    {
        Show(error: true);
        // Otherwise the page could claim that there is no message while it doesn't know.
        NoNewMessagesContainer.SceneObject.Active = false;
    }

    void AddRequest(QVBaseRequestModel request)
    {
        var row = AddRow(new Item());
        _inboxScrollItems.Add(row);
        // The kind of request decides which callbacks the row gets. A sender without a profile
        // appears as "??".
        if (request is QVGiftRequestModel gift)
            row.Init(request.From, new QVGiftModel(request.From?.Name ?? "??", gift.GiftID, request.RequestKey), OnAcceptGiftClicked, OnGiftDeclined, OnReportFriendClicked);
        if (request is QVFriendRequestModel wish)
            row.Init(request.From, wish, OnFriendAccepted, OnFriendDeclined, OnFriendBlocked, OnReportFriendClicked);
    }

    void LayoutScrollItems()
    {
        // Requests for friendship don't count: three gifts and two such requests show "3/10" and
        // leave the button enabled.
        int gifts = _inboxScrollItems.Count(static row => row.IsGift);
        ScrollView.Offset = 0;
        NoNewMessagesContainer.SceneObject.Active = _inboxScrollItems.Count == 0;
        CollectAllButton.IsEnabled = gifts > 0;
        GiftLeft.Text = $"{gifts}/10";
    }

    void RemoveItem(Item row)
    {
        // Remove returns false for a row that has already left, so a second answer can't start a
        // second slide. The layout is done after the slide, when the list is already shorter.
        if (row && _inboxScrollItems.Remove(row)) SlideOut(row, LayoutScrollItems);
    }

    /// <summary>Whoever gets his first gift gets a friend for life.</summary>
    static DrawnObject? Drop(List<string> gifts, bool canBeFirst)
    {
        if (canBeFirst && !HasEverReceivedGift())
        {
            SetEverReceivedGift();
            // Replaces the first gift and leaves the others: of three gifts, the second and third
            // come down as sent.
            gifts[0] = QVFriendUtils.FriendCreature;
        }
        return QVFriendUtils.DropGiftsInCamp(gifts);
    }

    void OnAcceptGiftClicked(QVGiftModel gift, Item row)
    {
        if (!QVFriendUtils.IsConnectionActive())
        {
            QVFriendUtils.ShowGenericError();
            return;
        }
        // A second tap while the answer is pending finds the key marked and ends here.
        if (!_processedGifts.Add(gift.GiftRequestKey!)) return;
        Service.RespondGiftRequest(gift.GiftRequestKey!, TakeGift, keys =>
        {
            if (keys.Count == 0) return;
            var parcel = Drop([gift.GiftId], canBeFirst: true);
            RemoveItem(row);
            _onGiftCollectedCallback?.Invoke(parcel);
        }, () =>
        {
            QVFriendUtils.ShowGenericError();
            _processedGifts.Remove(gift.GiftRequestKey!);
        });
    }

    void OnGiftDeclined(QVGiftModel gift, Item row) => Service.RespondGiftRequest(gift.GiftRequestKey!, RefuseGift, _ => RemoveItem(row), QVFriendUtils.ShowGenericError);

    void OnFriendAccepted(QVFriendRequestModel request, Item row) =>
        Service.RespondFriendRequest(request, ACCEPT, _ => RemoveItem(row), QVFriendUtils.ShowGenericError);

    void OnFriendDeclined(QVFriendRequestModel request, Item row) =>
        Service.RespondFriendRequest(request, REJECT, _ => RemoveItem(row), QVFriendUtils.ShowGenericError);

    /// <summary>
    /// Rejects the request first and blocks the sender only after that has succeeded. The block
    /// gets no callbacks, so its outcome isn't reported here.
    /// </summary>
    void OnFriendBlocked(QVFriendRequestModel request, Item row) => Service.RespondFriendRequest(request, REJECT, _ =>
    {
        RemoveItem(row);
        Service.BlockPlayer(request.From, null, null);
    }, QVFriendUtils.ShowGenericError);
}
