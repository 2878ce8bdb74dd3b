/*
 * Draws one VideoSlot and passes the player's taps on to it. The slot keeps the progress and
 * decides what counts; this entry only reads it again, in full through RefershData when it is
 * enabled or a free gift is taken, and otherwise through SetADBtnState about once a second. A tap
 * either takes a free gift at once or starts a film, whose end comes back through UpdateADStatus.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A gift for watching films: what it gives, how far the player is, and the way to the next film.</summary>
public sealed class Component_Plume_VideoReward_Item : UIAssembly
{
    const float ButtonWidth = 216;

    readonly VideoSlot _slot;
    readonly Action? _counted;
    readonly Action? _taken;
    readonly UIEntry _entry;
    readonly Row ItemDrawnObjects = Row(Near);
    readonly UI_Progress_Green progress_Green = new(150);
    readonly UILabel _timesLeft = Label("", Small, Soft, left: true);
    readonly Row _progress;
    readonly UIPrice adBtn;
    double _shownAt, _nextLook;

    /// <param name="counted">Counts a film elsewhere, in one piece with this gift.</param>
    /// <param name="taken">Runs when that is done.</param>
    public Component_Plume_VideoReward_Item(VideoSlot slot, Action? counted = null, Action? taken = null)
    {
        (_slot, _counted, _taken) = (slot, counted, taken);
        adBtn = new(ClickADBtn, ButtonWidth);
        Whole = _entry = new(ItemDrawnObjects, _progress = Wide(Row(Near, progress_Green, Fill(_timesLeft))), adBtn);
        // FilmsForOne is at least 1, and a gift that needs a single film has no steps for the bar
        // to show.
        progress_Green.SceneObject.Active = slot.FilmsForOne > 1;
    }

    protected override void OnEnabled()
    {
        _shownAt = Clock.RealTime;
        RefershData();
        // Comes after RefershData, and reports a showing only if a film could be watched at that
        // moment.
        if (_slot.Status == VideoStatus.Available) _slot.Report("show");
    }

    /// <summary>All that changes here changes by the second.</summary>
    protected override void OnUpdate()
    {
        if (Clock.RealTime >= _nextLook) SetADBtnState();
    }

    void RefershData()
    {
        // The slot must choose its gift before Offered is read; without a reward group the row and
        // the title stay empty.
        _slot.Refresh();
        ItemDrawnObjects.Clear();
        var offered = _slot.Offered?.groupData ?? [];
        foreach (var reward in offered) ItemDrawnObjects.Add(new UIPrize(100).Show(reward));
        _entry.Title.Text = offered is [var first, ..] ? MatchObjectDefinition.GetDefinition(RewardItemSystem.PictureOf(first))?.Name ?? "" : "";
        SetADBtnState();
    }

    void SetADBtnState()
    {
        _nextLook = Clock.RealTime + 1;
        var status = _slot.Status;
        _entry.State = status switch { VideoStatus.Free => PrizeState.Ready, VideoStatus.TimesOut => PrizeState.Taken, _ => PrizeState.Coming };
        // With 3 films for one gift and 2 still wanted, FilmsSeen is 1 and the bar gets 3 and 1.
        progress_Green.Init(_slot.FilmsForOne, _slot.FilmsSeen, needFade: false);
        _progress.SceneObject.Active = status != VideoStatus.TimesOut;
        _timesLeft.Text = _slot.IsFree ? Terms.Find("UI/Films/Gift") : Terms.Say("UI/Films/Left", _slot.TimesLeft);
        // ShowFilm would promise a gift for tomorrow here, which is wrong for a slot that doesn't
        // come back.
        if (status == VideoStatus.TimesOut && !_slot.ComesBack) adBtn.Refuse("Misc/SOLDOUT");
        else adBtn.ShowFilm(status, _slot.Pause, _shownAt);
    }

    void ClickADBtn()
    {
        if (!_slot.IsFree) _slot.Watch(UpdateADStatus);
        else if (_slot.Take(ItemDrawnObjects))
        {
            RefershData();
            _taken?.Invoke();
        }
    }

    /// <summary>He has seen one.</summary>
    void UpdateADStatus()
    {
        // Take runs before the check of this entry, so a film still counts if the entry was
        // destroyed while it played; only the drawing and _taken are skipped then.
        if (!_slot.Take(ItemDrawnObjects, _counted) || !this) return;
        // Makes the next OnUpdate redraw the button and the progress without waiting out the
        // second.
        _nextLook = 0;
        _taken?.Invoke();
    }
}
