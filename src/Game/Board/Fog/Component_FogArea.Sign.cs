namespace Corvalis.Brambleton;

/// <summary>The sign over the fog tells its price from far away, and turns green once it can be paid.</summary>
public sealed partial class Component_FogArea
{
    MarkerRenderer _sign = null!;

    /// <summary>Swells and shrinks as long as the area can be opened.</summary>
    Component_GameObjBaseAnimTween TweenPulser = null!;

    /// <summary>Where power flies to, and from where what is left flies on.</summary>
    public Vector2 DragonPowerIcon => new(SceneObject.Position.X - .5f, SceneObject.Position.Y);

    /// <summary>Called by the goal whenever its count changes or it is reached.</summary>
    public void UpdateCountText()
    {
        if (!_sign) return;
        _sign.Repaint();
        TweenPulser.IsOn = IsReady && !IsAnyPremiumType && !m_inCompletionPhase;
    }

    /// <summary>Called when what it asks for has changed.</summary>
    public void UpdateIconAndTextColor()
    {
        SetVisibilityFogAreaUpdate();
        UpdateCountText();
    }

    public void GoalComplete()
    {
        UpdateCountText();
        Thin();
        if (!IsFogAreaVisibility || IsAnyPremiumType) return;
        OrrinTween.PunchScale(SceneObject, "Ready", 1, .3f);
        Sounds.Play(static it => it.SFX_FogAreaCompleted);
    }

    void MakeSign()
    {
        var size = Offer is { IsForDew: false } ? LockSign.ShopSize : LockSign.Size;
        _sign = SceneObject.Add<MarkerRenderer>(it => (it.Size, it.Paint, it.Order) = (size, PaintSign, -2)); // below the bubbles of things that stand before it
        SceneObject.Add<Collider>(it => it.Size = size);
        TweenPulser = SceneObject.Add<Component_GameObjBaseAnimTween>(static it => (it.IsOn, it.TweenScale, it.AnimTimeScale) = (false, 1.06f, .7f));
    }

    void ShakeSign() => OrrinTween.ShakePosition(SceneObject, "Not yet", .06f, 0);

    /// <summary>What costs money never calls for it.</summary>
    public bool CanBePaid => IsReady && (!IsAnyPremiumType || (Offer is { IsForDew: true } && Missing is null && Currencies.Premium >= Price));

    string PriceText => m_fogGoal switch
    {
        null => "",
        _ when IsAnyIslandPremiumType && Offer?.Pack is { } pack => Offer.IsForDew ? $"{Price}" : UIGlobal.TellPrice(UIGlobal.GetKilnIdPrice(pack)),
        { SkipCostGems: > 0 } => $"{(IsReady ? Price : FormerPrice)}",
        var goal when isAddingPower => $"{goal.TimesDoneSoFar}/{goal.TimesToComplete}",
        var goal => $"{goal.TimesToComplete}",
    };

    string PricePicture => Kind switch
    {
        GameActionTypeID.GemLand1 or GameActionTypeID.IslandGemLand1 or GameActionTypeID.IslandGemLand2 => "1f4a7",
        GameActionTypeID.IslandPower => "1f4ef",
        GameActionTypeID.LeafActivity => "1f341",
        GameActionTypeID.IslandPremiumLand1 or GameActionTypeID.IslandPremiumLand2 => "1f3f7-fe0f",
        _ => "1f525",
    };

    void PaintSign(SKCanvas canvas, SKRect box)
    {
        if (isKeyedFog) return; // the keyhole tells what it wants
        bool isPaidInPower = !IsAnyPremiumType;
        float share = isPaidInPower && m_fogGoal is { TimesDoneSoFar: > 0 } goal ? (float)goal.TimesDoneSoFar / goal.TimesToComplete : 0;
        LockSign.Paint(canvas, box, PricePicture, PriceText, CanBePaid, share);
    }
}
