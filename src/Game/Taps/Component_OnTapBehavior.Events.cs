/*
 * Picks up what events and seasons leave on the board, and passes some taps on to another
 * component through Tell. A pick-up first books its gain and then ends in one of two ways: FlyTo
 * sends the object itself to a place in the UI, while UseUp lets it die where it stands.
 */
namespace Corvalis.Brambleton;

/// <remarks>What is picked up for events and seasons.</remarks>
public sealed partial class Component_OnTapBehavior
{
    /// <summary>At home, where the event isn't, it is worth a penny.</summary>
    public void CustomCall_EventCurrencyTapped()
    {
        if (Game.InAHomeArea)
        {
            // A full purse leaves the object on the board and credits nothing. Otherwise the gain
            // is 1, whatever the Strength.
            if (Currencies.IsFull(CurrencyID.Emblems)) TellPurseFull();
            else if (m_owner.Idle)
            {
                Currencies.Credit(CurrencyID.Emblems, 1, EnumEconEarnType.COLLECT, m_owner);
                FlyTo(Hud.Bar_Coins.Icon, "+1");
            }
            return;
        }
        if (!m_owner.Idle || QVEventManager.GetEventSaveDataForCurrentEvent() is null) return;
        // Read before the gain is booked, because the bar counts up from here once the object
        // arrives: with 40 held and a Strength of 5, it has to start at 40, not at 45.
        int before = QVEventManager.GetCurrentEventCurrency();
        QVEventManager.RecieveEventCurrency((int)m_owner.Strength, default);
        FlyTo(Hud.EventBar.SceneObject, $"+{(int)m_owner.Strength}", () => QVEventManager.AnimateIncrease(before));
    }

    /// <summary>Its points count at once. What flies is a picture.</summary>
    public void CustomCall_EventLevelPointsTapped()
    {
        int score = (int)m_owner.Strength;
        m_owner.Deselect();
        UICollectEffect.StartPlay(
            UICollectEffectType.EventScore, GuiManager.GetScreenPositionOfWorld(m_owner.m_root.Position), Hud.eventLevelScoreRewardPanel.SceneObject, score, null);
        Game.CurrentLevel?.UpdateEventLevelScore(score);
        UseUp();
    }

    /// <summary>A candle for the birthday, or some.</summary>
    public void CustomCall_StarStickTapped()
    {
        const string Candles = "AST268";
        // Drawn once, so that the text, the stored count and the tracked event agree.
        int found = Globals.RandomInt(3, 5);
        m_owner.Deselect();
        FloatingText.CreateInfoText($"+{found}", InfoTextColorID.Yellow, m_owner);
        Prefs.SetInt(Candles, Prefs.GetInt(Candles) + found);
        UseUp();
        VantorSdk.TrackEvent("token", $"get_token,{found},{QVAnalyticsHelper.premiumUser}");
    }

    /// <summary>
    /// Tell gets no complaint text here, so an object without the component ignores the tap
    /// silently.
    /// </summary>
    public void CustomCall_TomeTipTapped() => Tell<Component_TomeTipObj>(static tip => tip.DrawnObjectTapped());

    public void CustomCall_TapMonument() => Tell<GlimmerholdMonument>(static monument => monument.Tapped());

    void FlyTo(SceneObject place, string text, Action? arrived = null)
    {
        m_owner.Deselect();
        m_owner.TryFlyToUIAtScreenLocation(place, arrived);
        Flasher.FlashWhite(m_owner);
        FloatingText.CreateCurrencyFloatingText(text, CurrencyID.Emblems, m_owner.Position2D, m_owner.Definition.ItemLevel);
    }

    void UseUp()
    {
        m_owner.TrySetToSetToDying(DeathReasonID.Tapped);
        Flasher.FlashWhite(m_owner);
    }
}
