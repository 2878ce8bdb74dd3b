/*
 * Fills the question for a chest with its texts, its price and a row of icons. The constructor
 * lays out a fixed set of icons once, and InitFromDefinition then sets the texts, hands the price
 * to Ask and chooses how the icons are filled. The starter vault reads a fixed loot list with
 * counts, while other chests go through ChestPreview, which knows no counts. Either way each icon
 * is switched on or off explicitly, so none keeps showing what an earlier chest had.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks whether to pay for a locked chest, and shows what may be in it.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalChestOpen : PurchaseQuestion
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_ChestOpen";

    const string StarterVault = "Gold_Vault_1";
    /// <summary>
    /// The places beside mustHave. What goes beyond them is left out without a hint.
    /// </summary>
    const int MostShown = 5;

    readonly UILabel m_header;
    readonly UILabel _body;
    readonly Component_Plume_DrawnObjectIcon m_drawnFocalObject = new(180);
    readonly UILabel info = Label("", Small, Soft);
    readonly UICommonIconItem mustHave = new(116, isBest: true);
    readonly UICommonIconItem[] mayDropIcons = [.. Enumerable.Range(0, MostShown).Select(static _ => new UICommonIconItem(116))];

    public Component_Plume_ModalChestOpen() => m_header = Window("", 820, close: CloseBoxPressed, content: Column(Far,
        Wide(Row(Far, m_drawnFocalObject, _body = Text(left: true))),
        Column(Near, info, Row(Near, [mustHave, .. mayDropIcons])),
        Row(Gap, adButton, m_confirmButton)));

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        // Another kind of definition throws here, so this panel must only be opened with this one.
        var offer = (ModalConfirmPurchaseWithPreviewDefinition)definition;
        m_header.Text = offer.HeaderText;
        _body.Text = offer.BodyText;
        Ask(offer, offer.CurrencyType, offer.Cost, offer.guidString);
        if (offer.Cost == 0) m_confirmButton.Say("UI/ChestRoom/Start", Green);
        // Header, body and price are set by now; without a chest there is just nothing to preview.
        if (offer.FocalObjectDefinition is not { } chest) return;
        m_drawnFocalObject.Show(chest.PrefabName);
        // The drawn object goes along because somebody may have put things into this very chest,
        // which its definition can't tell.
        if (chest.PrefabName == StarterVault) ShowStarterPack();
        else ShowWhatMayDrop(ChestPreview.Of(chest, offer.DrawnObject));
    }

    /// <summary>Of this one everybody may know what is in it, and how many.</summary>
    void ShowStarterPack()
    {
        // A missing list counts as an empty one, and all the icons are hidden.
        var things = LootListDefinition.Find(KHConsts.BUNDLE__STARTER_PACK__ID)?.Items ?? [];
        info.Text = Terms.Find("UI/CertainItem");
        mustHave.SceneObject.Active = things.Count > 0;
        if (things.Count > 0) mustHave.InitIcon(things[0].ItemID, things[0].Count);
        for (int i = 0; i < MostShown; i++)
        {
            // Shifted by one, since the first thing already sits in mustHave. With three things,
            // places 0 and 1 show the second and third, and the other three are hidden.
            bool isThere = i + 1 < things.Count;
            mayDropIcons[i].SceneObject.Active = isThere;
            if (isThere) mayDropIcons[i].InitIcon(things[i + 1].ItemID, things[i + 1].Count);
        }
    }

    /// <summary>What is in it for sure stands first, and glows.</summary>
    void ShowWhatMayDrop(ChestPreview preview)
    {
        // The list begins with one of each sort, so cutting it after five places shows as many
        // different sorts as it can. Of seven entries the last two are dropped.
        var loot = preview.Possible;
        info.Text = Terms.Find(loot.Count == 0 ? "UI/CertainItem" : "UI/RandomItem");
        mustHave.SceneObject.Active = preview.Certain != "";
        if (preview.Certain != "") mustHave.InitIcon(preview.Certain, count: 0);
        for (int i = 0; i < MostShown; i++)
        {
            mayDropIcons[i].SceneObject.Active = i < loot.Count;
            if (i < loot.Count) mayDropIcons[i].InitIcon(loot[i], count: 0);
        }
    }
}
