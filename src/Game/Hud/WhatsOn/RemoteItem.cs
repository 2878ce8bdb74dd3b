/*
 * Runs a hub card as a small state machine. StartLoading calls the subclass's RefreshLevelInfo,
 * which can name what is needed with SetRemoteKey, set EndSecTime, and pick a state or call
 * CheckDownloadSize. SetState turns the state into texts, tone and visible parts; OnTapped acts by
 * it; OnUpdate ends waits that last too long and follows downloads. When nothing is missing, a
 * download has succeeded or the countdown ends, StartLoading runs again.
 */
using System.Globalization;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.RemoteItemState;

namespace Corvalis.Brambleton;

/// <summary>A card of the hub: where something is on, when it begins, or what the player has won there.</summary>
public abstract class RemoteItem : UIAssembly
{
    const float LongestWait = 5.5f;
    const int FramesBetweenLooks = 10;

    readonly string _usualPicture;
    readonly UICard _card;
    readonly UIIcon _picture;
    readonly UIButton _button;
    readonly UICountdown _time;
    readonly UIProgress progressBar_down = new(Green, 300, 40);
    readonly Row rewardGroup = Row(Near);

    double? _waitsSince;
    /// <summary>
    /// The key for which nothing was missing at the last look. It is compared with RemoteKey, so a
    /// new key makes it worthless without a reset.
    /// </summary>
    string _fetched = "";
    int _frames;

    /// <param name="picture">As long as it shows nothing in particular.</param>
    protected RemoteItem(string picture, Tone tone)
    {
        _usualPicture = picture;
        _time = new(() => EndSecTime - LocalDB.GetServerSecTimeNow()) { Ended = StartLoading };
        Whole = _card = new(_picture = Icon(picture, 210, 10), _button = Button(Blue, "UI/GoThere", OnTapped), 370, 590, 250, Column(Near, _time, progressBar_down, rewardGroup)) { Tone = tone };
    }

    public RemoteItemState RemoteState { get; private set; }

    /// <summary>Leads there.</summary>
    public UIButton Way => _button;

    /// <summary>What has to be here before one can go there: the event's name, say.</summary>
    protected string RemoteKey { get; private set; } = "";

    /// <summary>Until then it shows the time; at that moment it looks anew. In the server's seconds.</summary>
    protected long EndSecTime { get; set; }

    /// <summary>It is known that nothing has to be fetched any more.</summary>
    protected bool HasUpdate => _fetched != "" && _fetched == RemoteKey;

    protected string Title
    {
        set => _card.Title.Text = value;
    }

    protected string Note
    {
        set => _card.Note = value;
    }

    /// <summary>Looks what there is to show.</summary>
    public void StartLoading() => RefreshLevelInfo();

    /// <summary>Decides on the state.</summary>
    protected abstract void RefreshLevelInfo();

    /// <summary>Leads there.</summary>
    protected abstract void Click_Enter();

    protected virtual void Click_GetReward() { }

    /// <summary>It isn't open yet. Perhaps it can be said why.</summary>
    protected virtual void Click_ComingSoon() { }

    public void SetState(RemoteItemState state)
    {
        // Any other state ends the wait, so a late timeout can't overwrite an answer that has
        // come.
        if (state != eLoading) _waitsSince = null;
        RemoteState = state;
        var (note, button, tone) = state switch
        {
            eLoading => ("UI/Event/Card/Wait", "UI/Event/Soon", Grey),
            eLoadFailed or eDownloadFialed => ("UI/Event/Card/Failed", "UI/Event/Card/Again", Paper),
            eNeedDown => ("UI/Event/Card/Missing", "UI/Event/Card/Fetch", Blue),
            eDownloading => ("UI/Event/Card/Missing", "UI/Event/Soon", Grey),
            eNotice => ("UI/Event/NotYet", "UI/Event/Soon", Grey),
            eRun => ("UI/Event/Open", "UI/GoThere", Blue),
            eRank => ("UI/EventRank/Waiting", "UI/Claim", Yellow),
            _ => ("UI/Event/Card/Soon", "UI/Event/Soon", Grey),
        };
        (Note, _button.Text, _button.Tone, _button.IsFocused) = (Terms.Find(note), Terms.Find(button), tone, false);
        // The && applies to the whole pattern: in all three states the time is shown only if
        // EndSecTime is above 0.
        _time.SceneObject.Active = state is eNone or eNotice or eRun && EndSecTime > 0;
        progressBar_down.SceneObject.Active = state == eDownloading;
        rewardGroup.SceneObject.Active = state == eRank;
    }

    /// <summary>Somebody has been asked. If he doesn't answer, that is said.</summary>
    protected void StartWaitTiming()
    {
        SetState(eLoading);
        // SetState(eLoading) alone sets no time limit; this line does. Calling the method again
        // starts the wait anew.
        _waitsSince = Clock.Uptime;
    }

    /// <summary>
    /// The card stays in its state, but no longer turns to eLoadFailed by itself.
    /// </summary>
    public void StopWaitTiming() => _waitsSince = null;

    /// <param name="picture">Stands for it.</param>
    protected void SetRemoteKey(string key, string? picture, Tone? tone = null)
    {
        RemoteKey = key;
        _picture.Picture = picture ?? _usualPicture;
        if (tone is not null) _card.Tone = tone;
    }

    protected void ClearRemoteKey()
    {
        (RemoteKey, EndSecTime) = ("", 0);
        _picture.Picture = _usualPicture;
    }

    /// <summary>Looks whether all of it is here.</summary>
    protected void CheckDownloadSize()
    {
        string key = RemoteKey;
        if (key == "") return;
        if (RemoteController.IsDownLoading(key)) SetState(eDownloading);
        else RemoteController.RequestSize(key, missing =>
        {
            // The answer is dropped if the card is gone or has got another key meanwhile, as it
            // would describe the wrong download.
            if (!this || key != RemoteKey) return;
            // Here null is treated as a failed look, more than 0 as something to fetch, and 0 as
            // complete.
            if (missing is null) SetState(eLoadFailed);
            else if (missing > 0)
            {
                TrackDownload("show");
                SetState(eNeedDown);
            }
            else
            {
                // Set before StartLoading, so that RefreshLevelInfo finds HasUpdate true. It has
                // to test that before calling CheckDownloadSize again, or the two would go on
                // calling each other.
                _fetched = key;
                StartLoading();
            }
        });
    }

    /// <summary>Shows what the player has won.</summary>
    protected void ShowPrizes(IReadOnlyList<GoodsData> prizes, bool isClaimed)
    {
        // Call this after SetState(eRank): SetState writes the button's text, tone and focus
        // itself and would undo what is set below.
        rewardGroup.Clear();
        foreach (var prize in prizes) rewardGroup.Add(new UIPrize(112).Show(prize.goodsName ?? "", prize.goodsCount, isClaimed ? PrizeState.Taken : PrizeState.Ready));
        (_button.Text, _button.Tone, _button.IsFocused) = isClaimed ? (Terms.Find("UI/Event/Rank"), Blue, false) : (Terms.Find("UI/Claim"), Yellow, true);
    }

    protected override void OnUpdate()
    {
        // SetState clears _waitsSince, so this fires once for each wait.
        if (_waitsSince is { } since && Clock.Uptime - since > LongestWait) SetState(eLoadFailed);
        // Looks at every tenth frame of downloading: in other states && stops before _frames is
        // raised.
        if (RemoteState == eDownloading && ++_frames % FramesBetweenLooks == 0) ShowDownload();
    }

    /// <summary>"512.0KB/3.25M".</summary>
    internal static string Tell(long done, long all)
    {
        return $"{Size(done)}/{Size(all)}";

        static string Size(long bytes)
        {
            const double Kilo = 1024;
            // 524288 bytes read 512.0KB and 3407872 read 3.25M. Exactly 1048576 still reads
            // 1024.0KB, because only more than 1024 turns to M.
            double size = bytes / Kilo;
            return size > Kilo ? (size / Kilo).ToString("0.00", CultureInfo.InvariantCulture) + "M" : size.ToString("0.0", CultureInfo.InvariantCulture) + "KB";
        }
    }

    void ShowDownload()
    {
        if (RemoteController.IsDownLoading(RemoteKey))
        {
            // The same call starts a download in OnTapped and is used here to read its progress. A
            // total of 0 gives an empty bar instead of a division by zero.
            var download = RemoteController.DownloadDependencies(RemoteKey);
            (progressBar_down.Value, progressBar_down.Text) = (download.Total > 0 ? (float)download.Done / download.Total : 0, Tell(download.Done, download.Total));
        }
        else if (RemoteController.GetDownloadResult(RemoteKey) == true)
        {
            TrackDownload("success");
            // Doesn't go to eRun at once: the subclass decides anew, now that the download is
            // done.
            StartLoading();
        }
        else
        {
            // Anything but a result of true counts as failure; a tap then starts over with
            // StartLoading.
            TrackDownload("fialed");
            SetState(eDownloadFialed);
        }
    }

    void OnTapped()
    {
        // States without a case, such as eLoading, eNotice and eDownloading, ignore taps.
        switch (RemoteState)
        {
            case eLoadFailed or eDownloadFialed:
                StartLoading();
                break;
            case eNeedDown:
                TrackDownload("click");
                RemoteController.DownloadDependencies(RemoteKey);
                SetState(eDownloading);
                break;
            case eComingsoon:
                Click_ComingSoon();
                break;
            case eRun:
                Click_Enter();
                break;
            case eRank:
                Click_GetReward();
                break;
        }
    }

    /// <summary>How the player gets what is missing.</summary>
    protected virtual void TrackDownload(string what) => QVAnalyticsHelper.TrackItems("download_data", $"download_{what}", RemoteKey);
}
