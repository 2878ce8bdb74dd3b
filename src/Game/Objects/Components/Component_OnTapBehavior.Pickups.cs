/*
 * Books currencies that lie on the board as things to tap. Emblems and stones are first checked
 * for room and, if their store is full, only a message and a tip appear. Everything else goes
 * through PickUp, which credits the amount through the currency's own component and then plays the
 * flight, flash and text.
 */
using static Corvalis.Brambleton.CurrencyID;

namespace Corvalis.Brambleton;

/// <remarks>What a tap puts into the wallet. It is booked at once; the thing that flies to its bar is only a picture.</remarks>
public sealed partial class Component_OnTapBehavior
{
    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    /// <summary>
    /// FindCall looks these public methods up by exact name and without parameters, so renaming one
    /// or adding a parameter breaks its lookup.
    /// </summary>
    public void CustomCall_EmblemTapped()
    {
        if (!Currencies.IsFull(Emblems))
        {
            // The cast cuts off fractions in the text: a strength of 12.7 reads +12.
            PickUp<Component_MagicEmblem>(static coin => coin.Event_EmblemHitUI(), Emblems, Hud.Bar_Coins.Icon, $"+{(int)m_owner.Strength}");
            return;
        }
        TellPurseFull();
    }

    public void CustomCall_StoneTapped()
    {
        if (Currencies.IsFull(Stone))
        {
            TellFull("Script/Storage_StoneFull", GameTipTypeID.Tip_StoneFull, Stone);
            return;
        }
        var shop = Hud.UberShopButton.SceneObject; // they are counted and spent there
        // The picture flies to the shop button while that is active, otherwise to the coin bar.
        PickUp<Component_Stone>(
            static brick => brick.Event_StoneHitUI(), Stone, shop.Active ? shop : Hud.Bar_Coins.Icon,
            $"{Terms.Find("UI/StoneInfo/Title")} +{(int)m_owner.Strength}");
        TomeTip.ShowGameTip(GameTipTypeID.Tip_StoneCollected, static () => Hud.UberShopButton.SceneObject.ActiveInTree);
    }

    public void CustomCall_PremiumTapped() => PickUp<Component_PremiumCurrency>(
        static gem => gem.Event_PremiumCurrencyHitUI(), Premium, Hud.Bar_Premium.Icon, Terms.Say("HUD/Gain", (int)m_owner.Strength));

    /// <summary>
    /// Energy, like premium, is picked up without asking whether the store is full.
    /// </summary>
    public void CustomCall_EnergyTapped() => PickUp<Component_Energy>(
        static cup => cup.Event_EnergyHitUI(), Energy, Hud.Bar_Energy.Icon, $"+{m_owner.Strength}");

    /// <summary>At home, the shop has something that holds more.</summary>
    void TellPurseFull()
    {
        TellFull("Script/Storage_CoinsFull", GameTipTypeID.Tip_CoinsFull, Emblems);
        if (Game.InAHomeArea) Feature.Tell(static it => it.OnPennies(isFirstLook: false));
    }

    /// <summary>It stays where it is until there is room.</summary>
    void TellFull(string term, GameTipTypeID tip, CurrencyID currency)
    {
        FloatingText.CreateInfoText(ScriptLocalization.Get(term), InfoTextColorID.Red, m_owner);
        // The condition asks for the store each time it is called, rather than keeping today's
        // answer.
        TomeTip.ShowGameTip(tip, () => Currencies.IsFull(currency));
    }

    void PickUp<T>(Action<T> credit, CurrencyID currency, SceneObject purseOnHud, string text) where T : Component, new()
    {
        var purse = SceneObject.Get<T>();
        // An object without the currency's component gets one now, so the credit has something to
        // run on. It comes before the flight, so the amount does not depend on the picture
        // arriving.
        credit(purse ? purse : SceneObject.Add<T>());
        m_owner.Deselect();
        m_owner.TryFlyToUIAtScreenLocation(purseOnHud);
        Flasher.FlashWhite(m_owner);
        FloatingText.CreateCurrencyFloatingText(text, currency, m_owner.Position2D, m_owner.Definition.ItemLevel);
    }
}
