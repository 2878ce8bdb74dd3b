using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The sign over the fog tells its price from far away, and turns green once it can be paid.</summary>
public sealed partial class Component_FogArea
{
    static readonly Vector2 SignSize = new(2.4f, 1.5f);

    MarkerRenderer _sign = null!;

    /// <summary>Where power flies to, and from where what is left flies on.</summary>
    public Vector2 DragonPowerIcon => new(SceneObject.Position.X - .5f, SceneObject.Position.Y);

    /// <summary>Called by the goal whenever its count changes or it is reached.</summary>
    public void UpdateCountText()
    {
        if (_sign) _sign.Repaint();
    }

    /// <summary>Called when what it asks for has changed.</summary>
    public void UpdateIconAndTextColor() => UpdateCountText();

    public void GoalComplete()
    {
        UpdateCountText();
        if (!IsFogAreaVisibility || IsAnyPremiumType) return;
        OrrinTween.PunchScale(SceneObject, "Ready", 1, .3f);
        Board.Sound(static audio => audio.SFX_FogAreaCompleted);
    }

    void MakeSign()
    {
        if (isKeyedFog) return;
        _sign = SceneObject.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (SignSize, PaintSign));
        SceneObject.Add<Collider>(static it => it.Size = SignSize);
    }

    void ShakeSign() => OrrinTween.ShakePosition(SceneObject, "Not yet", .06f, 0);

    string PriceText => m_fogGoal switch
    {
        null => "",
        { SkipCostGems: > 0 } goal => $"{goal.SkipCostGems}",
        var goal when isAddingPower => $"{goal.TimesDoneSoFar}/{goal.TimesToComplete}",
        var goal => $"{goal.TimesToComplete}",
    };

    string PricePicture => Kind == GameActionTypeID.GemLand1 ? "1f4a7" : "1f525";

    /// <summary>How far the player has got, as a glow in the glass beside the flame.</summary>
    static void PaintProgress(SKCanvas canvas, SKRect pill, float share)
    {
        const float Flame = 48;
        canvas.Save();
        canvas.ClipRect(pill with { Right = pill.Left + Flame + (pill.Width - Flame) * share });
        canvas.Box(pill.Inset(5), pill.Height / 2 - 5, Green.Light.WithAlpha(190), Green.Full.WithAlpha(190));
        canvas.Restore();
    }

    /// <summary>Pluck on dark glass under a lock.</summary>
    void PaintSign(SKCanvas canvas, SKRect box)
    {
        const float Round = 31;
        bool isReady = IsReady && !IsAnyPremiumType;
        var text = new TextStyle(40, White, isReady ? Green.Edge : Tokens.Ink);
        float width = text.Measure(PriceText) + 92;
        var pill = SKRect.Create(box.MidX - width / 2, box.Bottom - 80, width, 62);
        if (isReady) canvas.Candy(pill, Round, Green);
        else canvas.Glass(pill, Round);
        if (!isReady && !IsAnyPremiumType && m_fogGoal is { TimesDoneSoFar: > 0 } goal) PaintProgress(canvas, pill, (float)goal.TimesDoneSoFar / goal.TimesToComplete);
        canvas.Picture(PricePicture, SKRect.Create(pill.Left - 12, pill.Top - 14, 80, 80), shadow: 3);
        canvas.Picture(isReady ? "1f513" : "1f512", SKRect.Create(box.MidX - 29, pill.Top - 54, 58, 58), shadow: 3);
        canvas.Write(PriceText, new(pill.Left + 66, pill.Top, pill.Right - 12, pill.Bottom), text);
    }
}
