using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The island's own tab of the shop: tea, and more tea.</summary>
public sealed class Component_Plume_IslandMenu : ShopPage
{
    static Component_Plume_IslandMenu? s_open;

    readonly Row _cards = Row(Gap);
    readonly List<Component_Plume_IslandMenu_Scroll_Item> Plume_MenuItems = [];

    public Component_Plume_IslandMenu() => Whole = Scroll(_cards, float.PositiveInfinity, across: true);

    /// <summary>Null while it is closed.</summary>
    public static Component_Plume_IslandMenu? Open => s_open && s_open.SceneObject.ActiveInTree ? s_open : null;

    public Component_Plume_IslandMenu_Scroll_Item? CardOf(int billingId) => Plume_MenuItems.Find(card => card.Offer.BillingID == billingId);

    /// <summary>Shows what is left of it, and makes the cards when it is first seen.</summary>
    public override void Refresh()
    {
        if (Plume_MenuItems.Count == 0) Make();
        foreach (var card in Plume_MenuItems) card.UpdateInfo();
    }

    protected override void OnEnabled()
    {
        s_open = this;
        VantorSdk.TrackEvent("demonisland_shop3", $"show,1,{QVAnalyticsHelper.premiumUser}");
    }

    void Make()
    {
        Plume_MenuItems.AddRange(IslandMenu_ItemDefinition.All.OrderBy(static it => it.order).Select(static it => new Component_Plume_IslandMenu_Scroll_Item(it)));
        foreach (var widget in (Widget[])[Space(Gap), .. Plume_MenuItems, Space(Gap)]) _cards.Add(widget);
    }
}
