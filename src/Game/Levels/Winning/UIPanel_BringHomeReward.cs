using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>After a won level: what the player takes home from it. Whatever he takes is his at once.</summary>
[Panel(Path)]
public sealed class UIPanel_BringHomeReward : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_BringHomeReward";

    const float Width = 1320;

    readonly UIStars starContainer = new(64);
    readonly UIPrize _chest = new(190);
    readonly UILabel _chestName = Label("", Lead);
    readonly UILabel _luck = Label("UI/BringHome/Luck", Small, Yellow.Edge);
    readonly UILabel _noRoom = Text("", Small, Soft);
    readonly UILabel victoryChestTimedUnlock = Text("", Small, Soft);
    readonly UIPrice _chestPrice;
    readonly UI_BringHomeReward_Item[] _free;
    readonly UI_BringHomeReward_Item[] _priced;
    readonly Widget _pricedRow;
    readonly Widget _chestPlate;
    readonly UIButton closeBtn;
    BringHomeOffer? _offer;

    /// <summary>Whether a single gift lies here, which needs no button of its own.</summary>
    bool _isLittle;

    /// <summary>Whether the player knows that his suitcase would stay behind.</summary>
    bool _isWarned;

    public override bool IsNeverBlocked => true;

    public UIPanel_BringHomeReward()
    {
        _free = [new(ShowWhatIsNext) { m_isFirstItemInUI = true }, new(ShowWhatIsNext), new(ShowWhatIsNext)];
        _priced = [new(ShowWhatIsNext), new(ShowWhatIsNext), new(ShowWhatIsNext)];
        _chestPrice = new(BuyChest, 190, 72);
        Window("UI/BringHome/Title", Width, content: Column(Far,
            Row(Far,
                _chestPlate = Wide(Plate(Column(Gap, starContainer, _chest, Column(4, _chestName, _luck), victoryChestTimedUnlock, _noRoom, _chestPrice))),
                Column(Far, Row(Near, _free), _pricedRow = Row(Near, _priced))),
            closeBtn = Button(Green, "UI/BringHome/Go", TakeAllHome, 360)));
        ShipSetting = new() { homeShipPos = ShipPlace(.92f, .8f), onlyHomeShip = true };
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Cycle);

    /// <summary>What newcomers are shown.</summary>
    public Widget TakeAllBtn => closeBtn;

    /// <summary>Says what this level offers.</summary>
    public void AddAllMenuItems(LevelData level)
    {
        var offer = new BringHomeOffer(level);
        starContainer.Won = level.GetNumStarGoalsComplete();
        starContainer.SceneObject.Active = LevelManager.GetDisplayStarsNum(level) > 0;
        for (int i = 0; i < _free.Length; i++) _free[i].SetInfo(offer.Free.ElementAtOrDefault(i));
        for (int i = 0; i < _priced.Length; i++) _priced[i].SetInfo(offer.Priced.ElementAtOrDefault(i));
        _pricedRow.SceneObject.Active = offer.Priced.Any(static thing => thing is not null);
        AddVictoryChest(offer);
        _isLittle = ChestKind is null && !_pricedRow.SceneObject.Active && offer.Free.Count(static thing => thing is not null) < 2;
        foreach (var item in _free) item.HasButton = !_isLittle;
        WindowWidth = _isLittle ? 860 : Width;
        closeBtn.IsEnabled = true; // the panel is used again after the next win
        ShowWhatIsNext();
    }

    /// <summary>Prices show what the purse can't pay any more.</summary>
    public void UpdateAffordabilityOfAllItems()
    {
        foreach (var item in _priced) item.UpdateAffordability();
    }

    public override void OnShowBegin()
    {
        CommonUISystem.Instance.mainPanel.SetPremiumBtnDepth(showFront: true, enableBtn: true);
        HoldOffers();
        if (IsChestLeft) TakeChest(); // he may come back from the others, and have made room
        if (Game.CurrentLevel?.Data is { } level) UI_TutorManager.Teach("rewards", $"{(level.LevelIndex == 1 ? 1 : level.levelIdxForTutor)}");
    }

    public override void OnHideBegin() => CommonUISystem.Instance.mainPanel.SetPremiumBtnDepth(showFront: false, enableBtn: true);

    public override void OnRemove() => _offer = null;

    /// <summary>The back key is the way home, too, and nobody leaves a gift behind by mistake.</summary>
    public override void GoBack()
    {
        if (closeBtn.IsEnabled && closeBtn.SceneObject.TakesTaps) TakeAllHome();
    }

    void AddVictoryChest(BringHomeOffer offer)
    {
        _offer = offer;
        _isWarned = false;
        _chestPlate.SceneObject.Active = offer.Chest is not null;
        _luck.SceneObject.Active = offer.IsChestLucky;
        _chestPrice.Alpha = _noRoom.Alpha = 1;
        _chestName.Text = offer.Chest?.Name ?? "";
        Deal.Close(offer.Remember);
        TakeChest();
    }

    /// <summary>A chest goes to the others by itself, if there is room for it. Else it has to be opened here, for dew, unless one of them only waits for a tap.</summary>
    void TakeChest()
    {
        bool isTaken = false;
        Deal.Close(() => isTaken = _offer!.TakeChest());
        _chestPrice.SceneObject.Active = _noRoom.SceneObject.Active = !isTaken;
        if (ChestKind is null) return;
        _chest.Show(ChestKind.PrefabName, 0, isTaken ? PrizeState.Taken : PrizeState.Coming);
        string time = UIGlobal.GetFormatTime((long)ChestKind.TimedUnlockSeconds);
        victoryChestTimedUnlock.Text = isTaken ? Terms.Say("UI/BringHome/Suitcase", time) : time;
        _noRoom.Text = ExtraPrize.Current!.WhyNoRoom;
        if (ExtraPrize.Current.CanMakeRoom) _chestPrice.Say("UI/BringHome/MakeRoom", Blue);
        else _chestPrice.Ask(CurrencyID.Premium, ChestPrice);
    }

    void BuyChest()
    {
        if (!IsChestLeft) return;
        if (ExtraPrize.Current!.CanMakeRoom) ExtraPrize.Current.ShowOthers();
        else UI_BringHomeReward_Item.AskToBuy(ChestKind!, ChestPrice, CompletePurchase);
    }

    void CompletePurchase()
    {
        if (!IsChestLeft || !UI_BringHomeReward_Item.Buy(new(ChestKind!, 1, IsFree: false), ChestPrice, _chest, BringHomeOffer.CrossOutChest)) return;
        _chest.State = PrizeState.Taken;
        _chestPrice.Alpha = _noRoom.Alpha = 0; // all else stays where it is
        ShowWhatIsNext();
    }

    bool HasGifts => Array.Exists(_free, static item => item.IsWaiting);

    bool HasOffers => Array.Exists(_priced, static item => item.CanBeBought) || CanChestCome;

    MatchObjectDefinition? ChestKind => _offer?.Chest;

    /// <summary>Whether a suitcase lies here that he hasn't got.</summary>
    bool IsChestLeft => ChestKind is not null && _chest.State != PrizeState.Taken;

    /// <summary>Whether he could do something, so that the suitcase wouldn't have to stay.</summary>
    bool CanChestCome => IsChestLeft && (ExtraPrize.Current!.CanMakeRoom || Currencies.CanAfford(CurrencyID.Premium, ChestPrice));

    int ChestPrice => ChestKind?.TapBehavior?.OnTapGemCost ?? 0;

    /// <summary>A second tap that comes too soon was meant for what stood there before: it neither buys nor leaves.</summary>
    void HoldOffers()
    {
        const float Seconds = .7f;
        LetTap(false);
        DelayInvoke.DelayDo(() => LetTap(true), Seconds, ignoreTimeScale: true);

        void LetTap(bool isOn)
        {
            if (this) _pricedRow.SceneObject.TakesTaps = _chestPrice.SceneObject.TakesTaps = closeBtn.SceneObject.TakesTaps = isOn;
        }
    }

    void ShowWhatIsNext()
    {
        closeBtn.Text = Terms.Find(!HasGifts ? "UI/BringHome/Go" : _isLittle ? "UI/BringHome/Take"
            : _pricedRow.SceneObject.Active ? "UI/BringHome/TakeFree" : "UI/BringHome/TakeAll");
        UpdateAffordabilityOfAllItems();
    }

    /// <summary>What is free comes along, and is seen to. Whoever could still buy something isn't sent home before he has chosen.</summary>
    void TakeAllHome()
    {
        const float SecondsOfFlight = 1;
        bool hasGifts = HasGifts;
        foreach (var item in _free.Where(static item => item.IsWaiting)) item.TakeFree();
        if (HasGifts)
        {
            UIManager.Instance.OpenUIPanel(UIPanel_BringRewardTips.Path, UILayer.Tip, hideOpenUI: false);
            return;
        }
        if (hasGifts && HasOffers)
        {
            HoldOffers();
            return;
        }
        if (CanChestCome && !_isWarned)
        {
            Warn();
            return;
        }
        closeBtn.IsEnabled = false;
        DelayInvoke.DelayDo(InLevel_UIEventHandler.DoneWithBringHomeMenuClicked, hasGifts ? SecondsOfFlight : 0, ignoreTimeScale: true);
    }

    /// <summary>A suitcase that was won isn't left behind by mistake.</summary>
    void Warn()
    {
        _isWarned = true;
        UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            Terms.Find("UI/BringHome/TipTitle"), ExtraPrize.Current!.WhyNoRoom, Terms.Find("UI/BringHome/MakeRoom"), Terms.Find("UI/BringHome/Leave"),
            ExtraPrize.Current.ShowOthers, TakeAllHome, null, closeWithExternalTap: true, obscureScreen: true, ChestKind, showSpinningRaysForFocalObject: false),
            hideFirstUI: false, uiLayer: UILayer.Tip);
    }
}

/// <summary>Something free is still waiting to be taken home.</summary>
[Panel(Path)]
public sealed class UIPanel_BringRewardTips : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_BringRewardTips";

    public UIPanel_BringRewardTips() => Window("UI/BringHome/TipTitle", 820, close: OnBtnCloseClicked, content: Column(Far,
        Wide(Row(Far, Messenger(), Text("UI/BringHome/Tip", left: true))), Button(Green, "Script/Button_Okay", OnBtnCloseClicked, 320)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    void OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
