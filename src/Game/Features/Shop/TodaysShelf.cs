/*
 * Holds two widgets for today's shelf: the card of the mystery offer, and a tip that counts down
 * to the next selection. The card's ticks follow the shared list of today's offers, but only when
 * RefreshTicks is called, so whoever holds the card must call it after a sale. The tip begins
 * hidden, and when its countdown ends it asks the current supplier to renew the shelf.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The fourth offer under its cloth, with a tick for each of the others that is sold out.</summary>
public sealed class Component_Plume_TimedShopMenu_Mystery_Item : UIAssembly
{
    readonly UIPrize[] _ticks = [new(84), new(84), new(84)];

    public Component_Plume_TimedShopMenu_Mystery_Item(TimedShopMenu_ItemDefinition mystery)
    {
        var m_drawnShopItemIcon = new Component_Plume_DrawnObjectIcon(210) { Filter = Pictures.Faded(.5f) };
        m_drawnShopItemIcon.Show(mystery.PrefabName);
        var card = new UICard(m_drawnShopItemIcon, Row(Gap, _ticks)) { IsLocked = true, Note = Terms.Find("UI/Shop/Mystery_Note") };
        card.Title.Text = Terms.Find("UI/Shop/Mystery");
        (Whole, Offer) = (card, mystery);
        RefreshTicks();
    }

    public TimedShopMenu_ItemDefinition Offer { get; }

    public void RefreshTicks()
    {
        // Zip stops at the shorter side, so offers beyond the third get no tick, and with fewer
        // offers the last ticks stay untouched.
        foreach (var (tick, offer) in _ticks.Zip(Component_Plume_TimedShopMenu.smartTimedShopIds))
            tick.Show(offer.PrefabName, 1, offer.IsSoldOut ? PrizeState.Taken : PrizeState.Coming);
    }
}

/// <summary>Somebody who waits until the shelf is filled again.</summary>
public sealed class TimedShopTip : UIAssembly
{
    const string Growing = "Grow";

    readonly Component_Plume_DrawnObjectIcon _friend = new(60);

    public TimedShopTip()
    {
        Whole = Row(Near, _friend, new UICountdown(static () => (long)(ShelfSupplier.Current?.TimeLeft.TotalSeconds ?? 0), "UI/DailyTask/NewIn") { Ended = Renew });
        SceneObject.Active = false;
    }

    public void Show()
    {
        // A repeated call leaves a tip that is already there alone, so it does not shrink and grow
        // again.
        if (SceneObject.Active) return;
        SceneObject.Active = true;
        _friend.Show("Dragon_Crimson_1_Root");
        SceneObject.Scale = default;
        Tween.Stop(SceneObject, Growing);
        DelayInvoke.DelayDo(() =>
        {
            // The tip may be destroyed during the delay of 0.4 seconds, and then there is nothing
            // to scale.
            if (this) Tween.Scale(SceneObject, Growing, .2f, Vector2.One, Ease.OutQuad);
        }, .4f);
    }

    public void Hide() => SceneObject.Active = false;

    /// <summary>Midnight, and he is still here.</summary>
    static void Renew() => ShelfSupplier.Current?.Renew();
}
