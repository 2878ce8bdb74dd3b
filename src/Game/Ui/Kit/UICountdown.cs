using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A clock with the time that is left. It counts by itself.</summary>
/// <param name="secondsLeft">Asked in each frame; offers, seasons and days have clocks of their own.</param>
public sealed class UICountdown : UIAssembly
{
    readonly Func<long> _secondsLeft;
    readonly UILabel _words = Label("", Body, Tints.Rgb(0xFFEFB8));
    readonly bool _isTitled;
    long _shown = -1;

    /// <param name="title">A word before the time: "Ends in".</param>
    public UICountdown(Func<long> secondsLeft, string title = "")
    {
        (_secondsLeft, _isTitled, IsOfEnd) = (secondsLeft, title != "", title is "" or "UI/Offer/Ends");
        Whole = new Surface(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(14, 4, 22, 4),
            Row(10, Icon("23f0", 44, 2), title == "" ? null : Label(title, Small, White), _words));
        OnUpdate();
    }

    /// <summary>Whether what it stands beside is gone afterwards.</summary>
    public bool IsOfEnd { get; }

    public long SecondsLeft => _secondsLeft();

    /// <summary>Called once, when nothing is left.</summary>
    public Action? Ended { get; init; }

    protected override void OnUpdate()
    {
        long left = Math.Max(0, _secondsLeft());
        if (left == _shown) return;
        bool hasEnded = left == 0 && _shown > 0;
        _shown = left;
        _words.Text = left > 0 || _isTitled ? UIGlobal.GetFormatTime(left) : Terms.Find("UI/Event/End");
        if (hasEnded) Ended?.Invoke();
    }
}
