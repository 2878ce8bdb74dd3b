/*
 * Turns a tap on event currency into one Emblem in a home area, and elsewhere into points for the
 * current event, as many as the owner's Strength.
 */
namespace Corvalis.Brambleton;

public sealed partial class Component_OnTapBehavior
{
    /// <summary>At home, where the event isn't, it is worth a penny.</summary>
    public void CustomCall_EventCurrencyTapped()
    {
        if (Game.InAHomeArea)
        {
            if (Currencies.IsFull(CurrencyID.Emblems)) TellPurseFull();
            else if (m_owner.Idle)
            {
                Currencies.Credit(CurrencyID.Emblems, 1, EnumEconEarnType.COLLECT, m_owner);
                FlyTo(Hud.Bar_Coins.Icon, "+1");
            }
            return;
        }
        if (!m_owner.Idle || QVEventManager.GetEventSaveDataForCurrentEvent() is null) return;
        // Taken before the points go in, because the callback hands AnimateIncrease the old
        // amount.
        int before = QVEventManager.GetCurrentEventCurrency();
        QVEventManager.RecieveEventCurrency((int)m_owner.Strength, default);
        FlyTo(Hud.EventBar.SceneObject, $"+{(int)m_owner.Strength}", () => QVEventManager.AnimateIncrease(before));
    }
}
