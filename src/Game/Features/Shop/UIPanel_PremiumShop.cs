using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The shop's page for dew: what lasts a month first, then what is sold each day, then dew by the jar.</summary>
public sealed class UIPanel_PremiumShop : UIAssembly
{
    /// <summary>Told of everything that was bought, by the store's number.</summary>
    public static Action<int>? BillingSuccessCallback;

    readonly Row _row = Row(Gap);
    readonly UIScroll mainScrollView;
    List<Component_Plume_PremiumMenuScrollItem> _cards = [];

    public UIPanel_PremiumShop()
    {
        Whole = mainScrollView = Scroll(_row, float.PositiveInfinity, across: true);
        BillingSuccessCallback += Paysuccess;
    }

    /// <summary>Cards stay as long as the same packs are sold, with the same things in them.</summary>
    public void Refresh()
    {
        if (!Billing.Ready)
        {
            UIManager.Show(
                ModalGeneric1ButtonDefinition.Presets.Message("Script/Dialog_Purchase_Fail_Title", "Script/Dialog_Purchase_Fail_Body"),
                hideFirstUI: false);
            return;
        }
        var shelves = PremiumShopSystem.SortCatalogue();
        if (!shelves.SelectMany(static it => it).SequenceEqual(_cards.Select(static card => card.Pack)) || _cards.Exists(static card => !card.ShowsItsThings)) Make(shelves);
        foreach (var card in _cards) card.UpdateInfo();
    }

    protected override void OnEnabled() => Sounds.Play(static it => it.SFX_OpenSpecialMenu);

    protected override void OnDestroyed() => BillingSuccessCallback -= Paysuccess;

    void Make(List<PremiumCurrencyPackDefinition>[] shelves)
    {
        _row.Clear();
        Component_Plume_PremiumMenuScrollItem[] cards = [.. shelves[..^1].SelectMany(static it => it).Select(static pack => new Component_Plume_PremiumMenuScrollItem(pack))];
        Component_Plume_PremiumMenuScrollItem[] jars = [.. shelves[^1].Select(static pack => new Component_Plume_PremiumMenuScrollItem(pack, isJar: true))];
        _cards = [.. cards, .. jars];
        foreach (var widget in (Widget?[])[Space(Gap), .. cards, jars.Length > 0 ? Grid((jars.Length + 1) / 2, Gap, jars) : null, Space(Gap)])
            if (widget) _row.Add(widget);
        mainScrollView.Offset = 0;
    }

    void Paysuccess(int billingId)
    {
        var card = _cards.Find(card => card.Pack.StoreId == billingId);
        if (card && SceneObject.ActiveInTree) card.Celebrate();
    }
}
