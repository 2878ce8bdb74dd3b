using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Something that may be taken home: free, or for dew.</summary>
public sealed class UI_BringHomeReward_Item : UIAssembly
{
    const float Width = 232;

    /// <summary>Up to this level it is noted whose first reward was taken.</summary>
    const int LastRecorded = 4;

    readonly UIPrize m_drawnMainIcon;
    readonly UILabel m_labelName = Label("", Small);
    readonly UIPrice buyButton;
    readonly Action _picked;
    BringHomeThing? _thing;

    /// <param name="picked">Called when it was taken.</param>
    public UI_BringHomeReward_Item(Action picked)
    {
        _picked = picked;
        m_drawnMainIcon = new(136);
        buyButton = new(Event_Pressed, Width - 32, 72);
        buyButton.Button.Name = "BuyBtn";
        var name = new Surface(static (_, _) => { }, default, m_labelName) { Width = Width, Height = 36 };
        Whole = Column(6, m_drawnMainIcon, name, buyButton);
    }

    /// <summary>Here lies what a newcomer is to take.</summary>
    public bool m_isFirstItemInUI { get; init; }

    /// <summary>Else the panel has the only one.</summary>
    public bool HasButton { set => buyButton.SceneObject.Active = value; }

    /// <summary>Whether something free is still to be taken here.</summary>
    public bool IsWaiting => _thing is { IsFree: true } && !IsPicked;

    /// <summary>Whether the player has the dew for what lies here.</summary>
    public bool CanBeBought => _thing is { IsFree: false } && !IsPicked && Currencies.CanAfford(CurrencyID.Premium, Price);

    bool IsPicked => m_drawnMainIcon.State == PrizeState.Taken;
    int Price => _thing!.IsFree ? 0 : Math.Max(0, _thing.Definition.TakeHomeCost);

    /// <param name="thing">Null where there is nothing.</param>
    public void SetInfo(BringHomeThing? thing)
    {
        _thing = thing;
        SceneObject.Active = thing is not null;
        if (thing is null) return;
        m_drawnMainIcon.Show(thing.Definition.PrefabName, thing.Count);
        m_labelName.Text = thing.Definition.Name;
        buyButton.Alpha = 1;
        if (thing.IsFree) buyButton.Say("UI/BringHome/Take", Green);
        UpdateAffordability();
    }

    public void UpdateAffordability()
    {
        if (_thing is { IsFree: false } && !IsPicked) buyButton.Ask(CurrencyID.Premium, Price);
    }

    /// <summary>Dew is never spent by a single tap.</summary>
    public static void AskToBuy(MatchObjectDefinition thing, int price, Action buy)
    {
        if (!Currencies.CanAfford(CurrencyID.Premium, price)) Currencies.ShowNotEnoughPremiumCurrency();
        else UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Terms.Find("Script/Dialog_ConfirmPurchase_Header"), Terms.Find("Script/Dialog_ConfirmPurchase_Body").Replace("{NAME}", thing.Name),
            CurrencyID.Premium, price, obscureScreen: true, null, showSpinningRaysForFocalObject: true, buy, null),
            hideFirstUI: false, uiLayer: UILayer.Tip);
    }

    /// <summary>The price and the thing reach the disk together.</summary>
    /// <param name="mark">Remembers that he has it, where a reward comes once.</param>
    /// <returns>False if the player can't pay; he is told so.</returns>
    public static bool Buy(BringHomeThing thing, int price, Widget from, Action? mark = null)
    {
        if (!Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.LEVEL_REWARD, give: () =>
            {
                Give(thing);
                mark?.Invoke();
            }, thing.Definition))
        {
            Currencies.ShowNotEnoughPremiumCurrency();
            return false;
        }
        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.BringHomeReward, price);
        Level.trackEventFinishLevelDiamondSpend += price;
        LetFly(thing, from);
        return true;
    }

    void Event_Pressed()
    {
        if (_thing is null || IsPicked) return;
        if (_thing.IsFree) TakeFree();
        else AskToBuy(_thing.Definition, Price, CompletePurchase);
    }

    /// <summary>It counts as taken in the same moment, so that it comes once, whatever happens.</summary>
    public void TakeFree()
    {
        bool isTaken = Deal.Close(() =>
        {
            Give(_thing!);
            BringHomeOffer.CrossOut(_thing!);
            if (m_isFirstItemInUI && Game.CurrentLevel?.Data is { TimesWon: <= 0, LevelIndex: <= LastRecorded } level) Prefs.SetInt(BringHomeOffer.TakenReward, level.LevelIndex);
        });
        if (!isTaken) return;
        LetFly(_thing!, m_drawnMainIcon);
        ShowTaken();
    }

    void CompletePurchase()
    {
        if (!IsPicked && Buy(_thing!, Price, m_drawnMainIcon)) ShowTaken();
    }

    void ShowTaken()
    {
        m_drawnMainIcon.State = PrizeState.Taken;
        buyButton.Alpha = 0;
        m_drawnMainIcon.Thing.drawnObjectIcon.Punch();
        PlaySting();
        _picked();
    }

    /// <summary>It goes by ship, or waits at home in a parcel.</summary>
    internal static void Give(BringHomeThing thing)
    {
        if (Game.GoodsShipOn)
        {
            GoodsShipManager.CollectToShip(RewardFromType.BringHomeReward,
                [.. Enumerable.Range(0, thing.Count).Select(_ => new ShipCollectData { prefabName = thing.Definition.PrefabName, onTapCostPaid = true })], -1);
            return;
        }
        if (thing.Thing) SaveLoad.ProcessRewardObjectForSave(thing.Thing);
        for (int i = 0; i < thing.Count; i++)
        {
            var record = thing.Thing ? thing.Thing.GetSaveDataObject() : DrawnObject.Create_SaveData(thing.Definition);
            if (record is null) continue;
            record.m_onTapCostPaid = true;
            SaveLoad.AddItemToSavedBringHomeRewards(record, BringHomeFromType.Level);
        }
    }

    static void LetFly(BringHomeThing thing, Widget from)
    {
        if (Game.GoodsShipOn) GoodsShipManager.ReadyFlyToShip(RewardFromType.BringHomeReward, [new(from.SceneObject.Position, thing.Definition.PrefabName)]);
    }

    void PlaySting() => Sounds.Play(it => _thing!.Definition.Rarity?.Rareness switch
    {
        RarityID.Common => it.SFX_SpendLow,
        RarityID.Uncommon => it.SFX_SpendMed,
        RarityID.Rare => it.SFX_SpendHigh,
        RarityID.Epic or RarityID.Legendary or RarityID.Mythical => it.SFX_SpendEpic,
        _ => null,
    });
}
