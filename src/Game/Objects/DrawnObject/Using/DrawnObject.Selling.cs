/*
 * Takes an object from the wish to sell it, through refusal or question, to its end, and can turn
 * the sale back. TrySell decides and Event_TrySellConfirmed carries it out, leaving the save
 * record and the cell in static fields of Component_ObjectInfoBar for a later undo.
 * TryOccupyCancelMetaCellByPushingOccupants is that undo: it takes the price back and puts the
 * object on the cell it is given. Coins that the wallet can't hold become overflow piles, whose
 * Strength is their worth, and the undo draws on these too.
 */
namespace Corvalis.Brambleton;

/// <summary>Sold for pennies at home, or thrown away where it is worth nothing.</summary>
public partial class DrawnObject
{
    const string Overflow = "Magic_Coin_Overflow";

    /// <summary>Asks first, if its kind wants that.</summary>
    public void TrySell(bool disableConfirm = false, bool ignoreSellable = false)
    {
        if (!IsInASellableState(ignoreSellable)) return;
        // Both refusals come before disableConfirm is looked at, so skipping the question doesn't
        // skip them.
        if (IsLastOfProtectedCategory()) TellCannotSell("Script/DialogCannotSellLast_Body");
        else if (HoldsLastOfProtectedCategory()) TellCannotSell("Script/DialogCannotSellLast_LootOrb");
        else if (!Definition.ConfirmSell || disableConfirm) Event_TrySellConfirmed();
        else AskBeforeSelling();
    }

    public void Event_TrySellConfirmed()
    {
        // Read while it still lives, because dying begins on the next line and the undo needs its
        // state and cell from before.
        var (record, block, value) = (GetSaveDataObject(), m_metaCell, SellValue);
        // When dying is refused, nothing is paid and the undo fields keep what they had.
        if (!TrySetToSetToDying(DeathReasonID.Sold)) return;

        bool isTrash = value < 1;
        Sounds.Play(isTrash ? "BuildRemove" : "BuyItem");
        if (!isTrash) GetPaid(value);
        PlaySound(isTrash ? static audio => audio.SFX_ItemTrashed : static audio => audio.SFX_SellKaching);
        EffectRenderer.Play("ParticleRoot_SellOrTrash", DrawnObjectPosition2D);
        if (Game.InAwayLevel) GoalManager.CheckForLevelCompletion(Definition, adjustment: -1);
        Feature.Tell(it => it.OnSold(this, value));

        (Component_ObjectInfoBar.CancelDrawObject, Component_ObjectInfoBar.CancelMetaCell) = (record, block);
        CommonUISystem.Instance.mainPanel.ObjectInfoBar.ObjectDestroy(this);
    }

    /// <summary>Puts it back where it stood before its sale, and gives the price back. Who stands there now goes into a parcel.</summary>
    public void TryOccupyCancelMetaCellByPushingOccupants(MetaCell? cancelMetaCell)
    {
        // Must come before PayBack, which charges by SellValue: the price has to follow from the
        // loot it holds.
        if (HasCustomLoot) SetDynamicSellValue(CustomLootBundle.GetSellValueOfLoot());
        PayBack(SellValue);
        if (cancelMetaCell is null) return;
        var occupants = cancelMetaCell.GetOccupants();
        occupants.Remove(this);
        // All others leave before PutOn, so that the cell is free, and are wrapped only once this
        // one has its place.
        foreach (var occupant in occupants) occupant.VacateMetaCell();
        PutOn(cancelMetaCell);
        foreach (var occupant in occupants) occupant.WrapIntoLootOrb();
    }

    /// <summary>Whether it is a glass case with something that the player could get twice by watching videos.</summary>
    public static bool CheckIsVideoDupe(DrawnObject obj) =>
        Game.InAHomeArea && obj.HasCategory(CategoryID.Dupe)
        && MatchObjectDefinition.GetDefinition(obj.CustomLootBundle.PrefabLoot.FirstOrDefault()) is { } copied && copied.IsVideoDupe(inEvent: false);

    /// <summary>The wallet pays first; after that, pennies that found no room in it.</summary>
    static void PayBack(int price)
    {
        if (price <= 0) return;
        // If the wallet can't pay it all, piles go first: for a price of 100 with 30 in the wallet
        // and 80 in piles, the piles give 80 and the wallet 20.
        if (!Currencies.CanAfford(CurrencyID.Emblems, price)) price = TakeFromOverflow(price);
        if (price > 0) Currencies.Charge(CurrencyID.Emblems, Math.Min(price, Currencies.Emblems));
    }

    /// <returns>What is still to be paid.</returns>
    static int TakeFromOverflow(int price)
    {
        List<DrawnObject> piles = [.. GetDefObject(Overflow) ?? []];
        // One pile of just the right worth is used up alone, and the others stay whole.
        var exact = piles.Find(pile => (int)pile.Strength == price);
        if (exact) piles = [exact];
        // From the last pile back: a price of 70 with piles of 50 and 40 destroys the 40, then
        // leaves the 50 as 20, labelled x20.
        for (int i = piles.Count - 1; i >= 0 && price > 0; i--)
        {
            int paid = Math.Min(price, (int)piles[i].Strength);
            price -= paid;
            if (paid == (int)piles[i].Strength) piles[i].DestroyDrawnObject();
            else
            {
                piles[i].Strength -= paid;
                piles[i].SetLabel($"x{piles[i].Strength}");
            }
        }
        return price;
    }

    /// <summary>
    /// This object counts itself, so 1 means that no other is left.
    /// </summary>
    bool IsLastOfProtectedCategory() =>
        Definition.PreventSellIfLastInThisCategory is var category and not CategoryID.NONE && CountOwned(category) == 1;

    /// <summary>
    /// Here the count must be 0, since the thing is still inside as a mere name; a category without
    /// an entry in CategoryObjects doesn't hold up the sale.
    /// </summary>
    bool HoldsLastOfProtectedCategory() => IsLoot && HasCustomLoot && CustomLootBundle.GetAllListPrefabNames()
        .Select(static name => MatchObjectDefinition.GetDefinition(name)?.PreventSellIfLastInThisCategory ?? CategoryID.NONE)
        .Any(static category => category != CategoryID.NONE && CategoryObjects.ContainsKey(category) && CountOwned(category) == 0);

    /// <summary>
    /// A category without an entry counts as 0.
    /// </summary>
    static int CountOwned(CategoryID category) =>
        CategoryObjects.GetValueOrDefault(category)?.Count(static it => it && !it.IsDying && !it.InFog && !it.IsIcon) ?? 0;

    void TellCannotSell(string body) => ShowQuestion(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
        NameInto("Script/DialogCannotSellLast_Title"), NameInto(body)));

    void AskBeforeSelling()
    {
        // Only for the words: the sale reads SellValue anew once the player agrees.
        int value = SellValue;
        string question = value < 1 ? "TrashConfirm" : "SellConfirm";
        ShowQuestion(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            NameInto($"Script/Dialog_{question}_Title"), NameInto($"Script/Dialog_{question}_Body").Replace("{AMOUNT}", $"{value}"),
            Terms.Find(value < 1 ? "Script/Button_Trash" : "Script/Button_Sell"), Terms.Find("Script/Button_Cancel"),
            Event_TrySellConfirmed, redButtonCallback: null, closedCallback: null, closeWithExternalTap: true, obscureScreen: true,
            Definition, showSpinningRaysForFocalObject: false));
    }

    string NameInto(string term) => Terms.Say(term, Definition.Name);

    static void ShowQuestion(ModalDialogDefinition dialog) => UIManager.Show(dialog, ShowUIType.AddFirst, hideFirstUI: true, UILayer.Popup);

    void GetPaid(int value)
    {
        var purse = CommonUISystem.Instance.mainPanel.Bar_Coins.Icon;
        UICollectEffect.StartPlay(UICollectEffectType.sell, GuiManager.GetScreenPositionOfWorld(m_root.Position), purse, value);
        // Credit runs first, and what it returns becomes the amount for the overflow piles.
        Currencies.CreateOverflow(Overflow, Currencies.Credit(CurrencyID.Emblems, value, EnumEconEarnType.SELL, this));
    }
}
