namespace Corvalis.Brambleton;

/// <summary>Brings rewards by ship. What is given while panels are open comes on one ship; it waits in its level until the player has room.</summary>
public static partial class GoodsShipManager
{
    /// <summary>The ship on the board.</summary>
    public const string GoodsShipObjPrefabName = "Element_LootBall_Reward";

    const float SecondsUntilPanelCloses = .3f;

    /// <summary>What is bought with these is for the home and for the event.</summary>
    static readonly int[] PacksForBothPlaces = [39, 40, 439];

    /// <summary>The running collection: its ship, its panel, and how that wants it.</summary>
    static GoodsShipData? currentCollectShipData;
    static PopupUIBase? readyCollectUIBase;
    static GoodsShipSetting? currentShipSetting;

    static InnerUIGoodsShip? homeInnerUIShip, levelInnerUIShip;

    /// <summary>All prizes that points bring during one stay in a level come on this ship.</summary>
    static GoodsShipData? s_shipOfPoints;

    public static InnerUIGoodsShip? GetHomeInnerUIShip => homeInnerUIShip;

    public static InnerUIGoodsShip? GetLevelInnerUIShip => levelInnerUIShip;

    /// <summary>Takes things on board.</summary>
    /// <param name="billingId">What they were bought with; -1 for gifts.</param>
    public static void CollectToShip(RewardFromType iFromType, List<ShipCollectData> dataList, int billingId = -1)
    {
        if (dataList.Count == 0 || !Game.GoodsShipOn) return;
        var panel = UIManager.GetLastUseGoodsShipShowingUI();
        if (panel) readyCollectUIBase = panel;
        if (!readyCollectUIBase) currentShipSetting = SettingFor(ref iFromType, billingId);
        else currentShipSetting = readyCollectUIBase.ShipSetting;
        if (currentShipSetting is not { useGoodsShip: true } setting) return;

        var ship = ShipFor(iFromType, setting);
        ship.CollectData(setting, dataList, iFromType);
        ShowWhatGoesHome(ship, setting, iFromType, dataList);
        if (ship.shipType == GoodsShipType.InnerUI || (ship.shipType == GoodsShipType.FullScreen && !Game.InAHomeArea && GoesElsewhere(setting, iFromType)))
            DrawShips(ship, setting, iFromType);

        if (!UIManager.HasUI) DelayInvoke.DelayDo(ArriveWithoutPanel, SecondsUntilPanelCloses, ignoreTimeScale: true);
        bool isDrawn = homeInnerUIShip || levelInnerUIShip;
        if (isDrawn || !setting.closeToCollectToShipImmediately || !panel) return;
        DelayInvoke.DelayDo(() =>
        {
            if (panel && panel.isShowUI) UIManager.Instance.CloseUIPanel(panel, firstUIShowTween: false);
        }, SecondsUntilPanelCloses, ignoreTimeScale: true);
    }

    /// <returns>A ship that is on no list yet.</returns>
    public static GoodsShipData CreateShipData(RewardFromType iFromType, GoodsShipType shipType, bool generateSortOrderIdx) => new()
    {
        itemFromType = iFromType,
        shipType = shipType,
        sortOrderIdx = generateSortOrderIdx ? GetShipObjFreeSortOrderIdx() : GoodsShipData.NoPlace,
    };

    /// <summary>As a rule, a ship arrives when the last panel closes.</summary>
    static void ArriveWithoutPanel()
    {
        if (UIManager.HasUI) return;
        ShipCollectComplete();
        CheckCurrentLevelAllGoodsShip();
    }

    /// <summary>Where no panel says how it wants it, the ship arrives with a flourish.</summary>
    static GoodsShipSetting SettingFor(ref RewardFromType from, int billingId)
    {
        if (!Game.Place.SharesPurchases || from != RewardFromType.Subscription)
            return new()
            {
                fullScreenShip = true,
                extraHomeShip = Game.Place.SharesPurchases && from == RewardFromType.Billing && PacksForBothPlaces.Contains(billingId),
                billingToHomeShip = billingId < 0 && Game.InAwayLevel, // a level ends, and what was paid for stays
            };
        from = RewardFromType.Billing;
        return new() { billingToHomeShip = true };
    }

    static GoodsShipData ShipFor(RewardFromType from, GoodsShipSetting setting)
    {
        bool isForScore = from == RewardFromType.EventLevelScoreReward;
        if (isForScore && s_shipOfPoints is { } shared) currentCollectShipData = shared;
        if (currentCollectShipData is null) AllShipDataList.Add(currentCollectShipData = CreateShipData(from, TypeOf(from, setting), generateSortOrderIdx: true));
        if (isForScore) s_shipOfPoints = currentCollectShipData;
        if (!AllShipDataList.Contains(currentCollectShipData)) AllShipDataList.Add(currentCollectShipData);
        return currentCollectShipData;
    }

    static GoodsShipType TypeOf(RewardFromType from, GoodsShipSetting setting)
    {
        if (from is RewardFromType.CommonEvent or RewardFromType.FestivalEvent or RewardFromType.DemonIsland || setting.fullScreenShip)
            return GoodsShipType.FullScreen;
        bool isDrawn = setting.homeShipPos;
        if (Game.InAHomeArea) isDrawn |= setting.onlyIslandShip;
        else if (setting.extraHomeShip || setting.billingToHomeShip) isDrawn &= setting.levelShipPos;
        return isDrawn ? GoodsShipType.InnerUI : GoodsShipType.World;
    }

    /// <summary>Whoever leaves the level sees what he takes with him.</summary>
    static void ShowWhatGoesHome(GoodsShipData ship, GoodsShipSetting setting, RewardFromType from, List<ShipCollectData> goods)
    {
        if (Game.InAHomeArea || !GoesHome(setting, from) || !ship.HasLevelCollectedData(Consts.LEVEL_HOME)) return;
        var type = setting.fullScreenShip ? GoodsShipType.FullScreen : setting.homeShipPos ? GoodsShipType.InnerUI : GoodsShipType.World;
        Component_Plume_ModalLevelOptions.ExtraHomeShipData ??= CreateShipData(from, type, generateSortOrderIdx: false);
        Component_Plume_ModalLevelOptions.ExtraHomeShipData.CollectToOwnedLevel(Consts.LEVEL_HOME, goods);
    }

    static void DrawShips(GoodsShipData ship, GoodsShipSetting setting, RewardFromType from)
    {
        bool toHome = Game.InAHomeArea ? !setting.onlyIslandShip : GoesHome(setting, from);
        bool toLevel = !toHome || (setting.extraHomeShip && !Game.InAHomeArea);
        if (toHome && !homeInnerUIShip && setting.homeShipPos) homeInnerUIShip = GenerateInnerUIShip(setting.homeShipPos);
        if (toLevel && !levelInnerUIShip && setting.levelShipPos) levelInnerUIShip = GenerateInnerUIShip(setting.levelShipPos);
        if (homeInnerUIShip) homeInnerUIShip.InitShipData(ship);
        if (levelInnerUIShip) levelInnerUIShip.InitShipData(ship);
    }

    static bool GoesHome(GoodsShipSetting setting, RewardFromType from) =>
        setting.onlyHomeShip || setting.extraHomeShip || (setting.billingToHomeShip && from == RewardFromType.Billing);

    static bool GoesElsewhere(GoodsShipSetting setting, RewardFromType from) => GoesHome(setting, from) || setting.onlyIslandShip;
}
