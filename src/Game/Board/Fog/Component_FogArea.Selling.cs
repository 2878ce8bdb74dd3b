namespace Corvalis.Brambleton;

/// <summary>Some land is bought with gems.</summary>
public sealed partial class Component_FogArea
{
    public int Price => m_fogGoal!.SkipCost;

    /// <summary>Whether the player has paid for it. If the game ends before all of its fog is gone, the rest lifts the next time.</summary>
    public bool IsBought => IsAnyPremiumType && m_fogGoal!.m_received;

    /// <returns>Whether it lifts; if the player can't pay, he is told so.</returns>
    public bool TryBuy()
    {
        if (m_inCompletionPhase || !IsReady || Price <= 0 || !Currencies.CanAffordOrTip(CurrencyID.Premium, Price, useInfoText: true)) return false;
        Currencies.Charge(CurrencyID.Premium, Price);
        m_fogGoal!.ForceReceive();
        Unfog();
        return true;
    }
}
