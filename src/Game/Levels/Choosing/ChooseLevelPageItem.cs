using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A level on the way: won ones are quiet, the next one is bright and has the player's picture over it, the others sleep.</summary>
public sealed class ChooseLevelPageItem : UIAssembly
{
    const float UsualSize = 108, NextSize = 140;

    readonly UILabel levelLabel;
    readonly UIButton levelBtn;
    readonly UIStars starContainer = new(42);
    readonly Widget avatarContainer;

    public ChooseLevelPageItem(int number, Action tapped, int stars, bool isWon, bool isNext)
    {
        levelLabel = Label("", isNext ? Hero : Title, White, isNext ? Green.Edge : Tokens.Ink);
        levelLabel.Text = $"{number}";
        float size = isNext ? NextSize : UsualSize;
        levelBtn = new(isNext ? Green : Yellow, levelLabel, tapped)
        {
            IsRound = true,
            Words = levelLabel,
            Width = size,
            Height = size,
            IsFocused = isNext,
            IsEnabled = isWon || isNext,
        };
        starContainer.Won = stars;
        starContainer.SceneObject.Active = isWon;
        avatarContainer = new Drawing(124, 146, static (canvas, place) => PaintPin(canvas, place, "1f98a"));
        avatarContainer.SceneObject.Active = isNext;

        // The stars are wider than the stone.
        var stone = new Surface(static (_, _) => { }, default, Row(0, levelBtn)) { Width = 180 };
        Whole = Over(Over(stone, .5f, 1, starContainer, dy: 16), .5f, 0, avatarContainer, dy: -74);
    }

    /// <summary>The player's picture in a pebble whose tip points down.</summary>
    static void PaintPin(SKCanvas canvas, SKRect place, string picture)
    {
        var round = new SKRect(place.Left, place.Top, place.Right, place.Top + place.Width);
        canvas.Polygon(HoneyLow, new(place.MidX - 30, round.Bottom - 16), new(place.MidX, place.Bottom), new(place.MidX + 30, round.Bottom - 16));
        canvas.Shadow(round, round.Width / 2, 5, 90);
        canvas.Box(round, round.Width / 2, Honey, HoneyLow);
        canvas.Box(round.Inset(8), round.Width / 2 - 8, White, PageLow);
        canvas.Picture(picture, round.Inset(20), 3);
    }
}
