namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>So soon after a tap that did something, a double tap calls no creature.</summary>
    public const float k_secondsTimeoutAfterTapToActivateBeforeDoubleTapSendsDragon = 2.5f;

    public const bool k_requireDoubleTapToActivate = false;

    public int m_tapsLeft;
    public int m_startingTaps;

    /// <summary>What it costs to open it has been paid. Saved.</summary>
    public bool m_onTapCostPaid;

    /// <summary>The player has watched what opens a timed chest.</summary>
    public bool m_ConfirmVideoChestTapped;

    public Timer? m_autoTapTimer;
    public Timer? m_tapRechargeTimer;

    /// <summary>The last tap that did something.</summary>
    public TimeStamp? m_tapToSendDragonTimeStamp;

    /// <summary>The sound of a tap, if it has its own.</summary>
    public string? OnTapAudioOverride;

    /// <summary>Called when a lesson has seen enough taps.</summary>
    public Action? tutorTapAction;

    public int tutorNeedTapCount = 1;
    public Action? tutorDoubleTapAction;

    [NotBuilt]
    public bool HasTapsAvailable => m_tapsLeft > 0;

    [NotBuilt]
    public bool HasShowLoot => false;

    [NotBuilt]
    public virtual void Tapped() { }

    /// <summary>The tap, when the player has said yes if he was asked.</summary>
    [NotBuilt]
    public void ConfirmedTap() { }

    [NotBuilt]
    public virtual void DoubleTapped() { }

    /// <summary>Does once what a tap on this kind does.</summary>
    [NotBuilt]
    public void TriggerTapBehavior() { }

    [NotBuilt]
    public void TryReplenishTap() { }

    [NotBuilt]
    public void ShowConfirmationPopup() { }

    [NotBuilt]
    public void ShowMapleConversionPopup() { }

    [NotBuilt]
    public void TapPaymentConfirmed() { }

    [NotBuilt]
    public bool OnTapRequiresPayment() => false;

    public void SetTutorTapAction(Action? action, int tapsNeeded = 1) => (tutorTapAction, tutorNeedTapCount) = (action, tapsNeeded);

    public void SetTutorDoubleTapAction(Action? action) => tutorDoubleTapAction = action;

    /// <returns>False when the board has no room.</returns>
    [NotBuilt]
    public bool DropChestCustomLoot_NotInOrbs() => false;

    /// <summary>Places what a tap on its owner has just brought out.</summary>
    [NotBuilt]
    public void PositionTapSpawn(DrawnObject owner, float delay = 0, Action? callback = null) { }

    [NotBuilt]
    public virtual string GetDescriptionForInfoBar() => "";

    /// <summary>A tap on what has no tap behaviour; buildings of the island have one of their own.</summary>
    public virtual void TappedObjectAction() { }
}
