namespace Corvalis.Brambleton;

/// <summary>What a tap on an offer does, in every shop: it opens what is ready, asks before dew is spent, and hands over what is paid for.</summary>
public sealed partial class ShopPurchase(ShopOffer offer)
{
    /// <summary>Says at the offer itself why the player can't have it; without it, the whole screen is told.</summary>
    public Action<string>? Refused { get; init; }

    /// <summary>The offer was opened for good.</summary>
    public Action? Opened { get; init; }

    /// <summary>He has it now.</summary>
    public Action? Bought { get; init; }

    /// <summary>Where the day's sum of dew counts it, if not where the offer says.</summary>
    public GemSpendTo? CountedAs { get; init; }

    /// <summary>Where its picture stands; from there it flies on board.</summary>
    public Widget? Picture { get; init; }

    /// <summary>Whether it takes no ship where there is room for it, because the player counts at once what he has.</summary>
    public bool ComesAtOnce { get; init; }

    public void Event_Pressed()
    {
        if (offer.Locked) Refused?.Invoke(Terms.Find("HUD/AboutStars"));
        if (offer.Locked || offer.IsSoldOut || PurchaseQuestion.IsAsking) return;
        if (offer.ReadyToUnlock)
        {
            Unlock();
            return;
        }
        if (!offer.CanPay()) Refuse();
        else if (offer.CurrencyType == CurrencyID.Premium && offer.GetCurrentCost() > 0) TryConfirmPurchase();
        else CompletePurchase();
    }

    /// <summary>Where he can't know what he gets, he sees what may be in it.</summary>
    public void TryConfirmPurchase()
    {
        var thing = offer.ObjectDef;
        string header = Terms.Find("Script/Dialog_ConfirmPurchase_Header"), body = Terms.Find("Script/Dialog_ConfirmPurchase_Body").Replace("{NAME}", thing?.Name);
        bool isSurprise = thing is not null && ChestPreview.Of(thing).Possible.Count > 0;
        UIManager.Show(
            isSurprise
                ? ModalDialogDefinition.Presets.PurchaseConfirmationWithPreview(
                    header, body, offer.CurrencyType, offer.GetCurrentCost(), obscureScreen: true, thing, showSpinningRaysForFocalObject: true, Confirm, eventCancelled: null)
                : ModalDialogDefinition.Presets.PurchaseConfirmation(
                    header, body, offer.CurrencyType, offer.GetCurrentCost(), obscureScreen: true, thing, showSpinningRaysForFocalObject: true, Confirm, eventCancelled: null),
            ShowUIType.AddFirst, hideFirstUI: false, UILayer.PopupNear);

        void Confirm() => CompletePurchase();
    }

    /// <returns>False if he can't pay any more, or there is no place for it. Nothing has changed then.</returns>
    public bool CompletePurchase()
    {
        int cost = offer.GetCurrentCost();
        if (offer.IsSoldOut) return false;
        if (cost > 0 && !Currencies.CanAffordOrTip(offer.CurrencyType, cost, useInfoText: true)) return false;
        bool isShipped = Game.GoodsShipOn && !(ComesAtOnce && offer.ObjectDef is { } thing && !Board.Instance.BoardTooFullFor(thing)), isBought = false;
        DrawnObject? bought = null;
        Deal.Close(() =>
        {
            if (isShipped) GoodsShipManager.CollectToShip(RewardFromType.UberShop, [offer.MakeCargo()], billingId: -1);
            else bought = offer.PutOnBoard();
            isBought = isShipped || bought;
            if (isBought) Pay(cost);
        });
        if (!isBought) return false;
        Celebrate(bought);
        TellOfDew(cost);
        Currencies.UpdateShopPips();
        Bought?.Invoke();
        return true;
    }

    void Pay(int cost)
    {
        Currencies.Charge(offer.CurrencyType, cost, offer.SpentFor, offer.ObjectDef);
        offer.CountPurchase();
        PurchaseHistoryManager.IncPurchaseCount(offer.ObjectDef?.Name ?? offer.PrefabName);
        if (offer.CurrencyType == CurrencyID.Emblems) GameActionHandler.RegisterCount(GameActionTypeID.UberShopCoin);
        if (offer.CurrencyType == CurrencyID.Premium)
        {
            LocalDB.UpdateGemSpendInOneDay(CountedAs ?? offer.GemSpendTo, cost);
            if (Game.InAFestivalArea) LocalDB.UpdateGemSpendInOneDay(GemSpendTo.FestivalGem, cost);
            GameActionHandler.RegisterCount(GameActionTypeID.UberShopPremium);
            if (Game.InAChallengeArea) ChallengeLevelController.trackEventSpendDiamond += cost;
        }
        if (cost > 0) GameActionHandler.RegisterCount(GameActionTypeID.Buy);
    }

    /// <summary>The stars were the price.</summary>
    void Unlock()
    {
        if (!Deal.Close(() => ShopSaveManager.NewUnlockActivated(offer.SaveID))) return;
        Sounds.Play(static it => it.SFX_Unlock);
        Sounds.Play(static it => it.SFX_LevelComplete_1);
        Opened?.Invoke();
        Currencies.UpdateShopPips();
    }

    void Refuse()
    {
        bool isForbidden = offer.CurrencyType == CurrencyID.Premium && !Game.CanMakePurchase;
        if (isForbidden)
        {
            TryConfirmPurchase(); // which says that the purse is locked
            return;
        }
        string? reason = offer.CurrencyType switch
        {
            CurrencyID.Emblems => "TaskResult/LessGold",
            CurrencyID.Stone => "TaskResult/LessOre",
            _ => null,
        };
        if (reason is not null && Refused is not null) Refused(Terms.Find(reason));
        else Currencies.CanAffordOrTip(offer.CurrencyType, offer.GetCurrentCost(), useInfoText: true);
    }

    /// <summary>The camera goes where the thing has landed, so that it is the first thing one sees after shopping.</summary>
    void Celebrate(DrawnObject? bought)
    {
        string text = Terms.Say("HUD/Gain", offer.BoughtName);
        Sounds.Play(static it => it.SFX_BuyFromShop);
        UIManager.ShowUIFloatingText(Game.InAHomeArea ? Terms.Join("{0} {1}", text, Terms.Find(bought ? "UI/BuyTips/Outside" : "UI/BuyTips/InBoat")) : text);
        if (Game.InAnEventArea) DelayInvoke.DelayDo(static () => UIManager.ShowUIFloatingText(Terms.Find("UI/BuyTips/InEvent")), .75f, ignoreTimeScale: true);
        if (bought)
        {
            FloatingText.CreateInfoText(text, InfoTextColorID.Green, bought, TextAppearLocationID.Right);
            CameraManager.Instance.Greet(bought);
        }
        else if (Picture is var picture && picture)
            GoodsShipManager.ReadyFlyToShip(RewardFromType.UberShop, [new(picture.SceneObject.Position, offer.PrefabName)]);
    }
}
