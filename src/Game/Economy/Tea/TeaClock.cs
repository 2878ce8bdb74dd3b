using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Says below a pot of tea when there is more of it, and pours that. Nothing stands there while the pot is full.</summary>
public abstract class TeaClock : UIAssembly
{
    readonly UILabel _words = Label("", Small, Tints.Rgb(0xFFEFB8));
    readonly bool _tellsWhenFull;
    int _shown = -1;
    bool _hasLooked;

    protected TeaClock(bool tellsWhenFull = false)
    {
        _tellsWhenFull = tellsWhenFull;
        Whole = new Surface(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(16, 0, 16, 2), _words) { IsSolid = false };
        Whole.SceneObject.Active = false;
    }

    /// <summary>When the next of it is ready.</summary>
    protected abstract TimeStamp? Next { get; }

    protected abstract bool IsFull { get; }

    /// <summary>For so many seconds it costs nothing, and nobody waits for it.</summary>
    protected virtual int SecondsWithoutEnd => 0;

    /// <summary>Looks anew what has become ready meanwhile.</summary>
    public void SyncTimer() => _hasLooked = false;

    /// <summary>A developer has changed the time.</summary>
    public void Cheat_ApptChanged() => SyncTimer();

    protected abstract void Pour();

    /// <summary>A full pot waits until somebody has drunk.</summary>
    protected abstract void Restart();

    protected override void OnPaused(bool isPaused)
    {
        if (!isPaused) SyncTimer();
    }

    /// <summary>Looks once a second.</summary>
    protected override void OnUpdate()
    {
        if (Game.GameState != GameStateID.InLevel || (_hasLooked && Clock.Frame % Clock.Rate != 0)) return;
        Pour(); // nothing is ready as a rule, but the clock may have been put right
        _hasLooked = true;
        bool isFull = IsFull;
        if (isFull) Restart();
        int left = SecondsWithoutEnd > 0 ? SecondsWithoutEnd : isFull ? -1 : Next!.SecondsLeft;
        if (Around is Component_CurrencyBar bar) bar.IsEndless = SecondsWithoutEnd > 0;
        bool isShown = left >= 0 || _tellsWhenFull;
        if (left == _shown && Whole.SceneObject.Active == isShown) return;
        _shown = left;
        _words.Text = left < 0 ? Terms.Find("HUD/Full") : UIGlobal.GetFormatCountDownTime_Two(left);
        Whole.SceneObject.Active = isShown;
    }
}
