using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The time that is left in a challenge. When it runs short, more can be bought.</summary>
public sealed class Component_TopLevelTime : Widget
{
    /// <summary>Shares of the whole time.</summary>
    const float Plenty = .5f, Short = .25f;

    readonly UILabel TimerLabel = Label("", Lead, White, Night);
    readonly UIButton PlusButton;
    readonly Surface container;

    /// <summary>Below 0 while the clock stands still.</summary>
    int? _shownSeconds;

    /// <param name="more">Offers more time.</param>
    public Component_TopLevelTime(Action more)
    {
        PlusButton = Round(Green, Sign.Plus, more, 56);
        PlusButton.SceneObject.Active = false;
        container = Hold(new Surface(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(20, 4, 20, 4),
            Row(Near, Icon("23f0", 56), TimerLabel, PlusButton)));
    }

    /// <summary>Whether more time can be bought now.</summary>
    public bool isBuyTimeActive => PlusButton.SceneObject.Active;

    /// <summary>Called in each frame of a challenge, in seconds.</summary>
    public void SetTimerValue(float currentTimeInSeconds, float totalTimeInseconds, bool isPaused)
    {
        float share = Math.Clamp(currentTimeInSeconds / totalTimeInseconds, 0, 1);
        var tone = share >= Plenty ? Green : share >= Short ? Yellow : Red;
        if (TimerLabel.Style.Color != tone.Light) TimerLabel.Style = TimerLabel.Style with { Color = tone.Light };
        bool canBuy = share < Short && Game.CanMakePurchase;
        if (isBuyTimeActive != canBuy)
        {
            PlusButton.SceneObject.Active = canBuy;
            container.Tapped = canBuy ? PlusButton.Tapped : null;
        }
        int seconds = isPaused ? -1 : (int)currentTimeInSeconds;
        if (_shownSeconds == seconds) return;
        _shownSeconds = seconds;
        TimerLabel.Text = isPaused ? Terms.Find("Script/Paused") : UIGlobal.GetFormatTime(seconds);
    }

    protected override Vector2 Measure(float room) => container.Want(room);

    protected override void Arrange(Vector2 size) => Put(container, SKRect.Create(size.X, size.Y));
}
