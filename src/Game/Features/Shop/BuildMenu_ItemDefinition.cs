using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>A building that the shop sells. It comes as a site where there is one to build it on.</summary>
[Sheet(k_DataResourceFileName)]
public sealed class BuildMenu_ItemDefinition : ShopOffer
{
    public const string k_DataResourceFileName = "Catalog_Build";

    public static readonly SheetColumns<BuildMenu_ItemDefinition> Columns = new()
    {
        { "Save ID", d => ref d.SaveID, Required },
        { "Prefab", d => ref d.PrefabName, Required },
        { "Currency", (d, cell) => d.CurrencyType = cell.Enum<CurrencyID>(), Required },
        { "Cost", d => ref d.BaseCost, Required },
        { "Cost Increment", d => ref d.CostIncrement },
        { "Stars to Unlock", d => ref d.StarsToUnlock },
        { "Cost Increment Category", (d, cell) => d.CostIncrementCategory = cell.Enum<CategoryID>(), Filled },
        { "Build Hrs", d => ref d.BuildTime_Hours },
        { "Build Mins", d => ref d.BuildTime_Mins },
        { "Build Secs", d => ref d.BuildTime_Seconds },
        { "Build Site Prefab", d => ref d.BuildSitePrefabName },
        { "Show in Home Menu", d => ref d.ShowInHomeMenu },
        { "Show in Island Menu", d => ref d.ShowInIslandMenu },
        { "Speed Up Cost", d => ref d.SpeedUpCost },
        { "Tag", (d, cell) => d.Tags = cell.StringArray ?? [] },
        { "Order", d => ref d.order },
        { "Island Conflict Group Tag", d => ref d.ConflictGroupTag },
        { "Island Target Castle Name", d => ref d.TargetCastleName },
        { "Island Buy Limit One Cycle", d => ref d.BuyLimitOneCycle, Filled },
    };

    /// <summary>What each thing of the category that the player has adds to the price.</summary>
    public int CostIncrement;
    public CategoryID CostIncrementCategory;

    public int BuildTime_Hours;
    public int BuildTime_Mins;
    public int BuildTime_Seconds;

    /// <summary>The site on which it is built; empty for what stands there at once.</summary>
    public string BuildSitePrefabName = "";
    public int SpeedUpCost;

    public bool ShowInHomeMenu;
    public bool ShowInIslandMenu;
    public string[] Tags = [];

    /// <summary>The island sells one of each group at a time.</summary>
    public string ConflictGroupTag = "";

    /// <summary>The castle that it stands for.</summary>
    public string TargetCastleName = "";

    /// <summary>How many there are until the island's shop has new things.</summary>
    public int BuyLimitOneCycle = -1;

    public bool HasCostIncrement => CostIncrement > 0;

    public bool IsIsland => ShowInIslandMenu && !ShowInHomeMenu;

    public override bool GetsDearer => HasCostIncrement;

    public override string SoldOutTerm => IsIsland ? "UI/Common/Seeyou" : base.SoldOutTerm;

    public override string Store => "build_shop";

    public override string IslandStore => IslandHouses;

    public override GemSpendTo GemSpendTo => Game.InDemonIsland ? GemSpendTo.IslandShop : GemSpendTo.BuildShop;

    public override string BoughtName => BuildSitePrefabName == "" ? base.BoughtName : Terms.Join("{0} {1}", Terms.Find("Script/FloatingText_BuildSite"), base.BoughtName);

    public override int? Left => BuyLimitOneCycle > 0 ? Math.Max(0, BuyLimitOneCycle - ShopSaveManager.CountPurchased(PrefabName)) : null;

    public override TimeSpan ComesBackIn => IsIsland && Left == 0 ? UberShopSystem.NextBoat : TimeSpan.Zero;

    protected override string DeliveredPrefab => BuildSitePrefabName == "" ? PrefabName : BuildSitePrefabName;

    public static void Init_LoadDefinitions()
    {
        var rows = Columns.ReadAll(k_DataResourceFileName);
        var offers = Component_Plume_BuildMenu.MenuItemDefinitions = [.. rows.Where(static it => it.PrefabName != "" && it.IsForThisStore).DistinctBy(static it => it.SaveID)];
        foreach (var item in offers)
            if (item.HasCostIncrement && item.CostIncrementCategory == CategoryID.NONE)
                EngineLog.Error($"Expected build definition {item.PrefabName} to have a Cost Increment Category because it has a Cost Increment.");
    }

    public override int GetCurrentCost() =>
        HasCostIncrement ? ToPrice(BaseCost + CostIncrement * WorthOf(OnBoard(CostIncrementCategory).Concat(Coming))) : BaseCost;

    public override void CountPurchase()
    {
        if (BuyLimitOneCycle > 0) ShopSaveManager.SetPurchased(PrefabName, ShopSaveManager.CountPurchased(PrefabName) + 1);
    }

    public override ShipCollectData MakeCargo() => new() { prefabName = DeliveredPrefab, shopBuildMenuItemDefSaveId = SaveID };

    /// <summary>A house doesn't fit into a parcel: without room there is none.</summary>
    public override DrawnObject? PutOnBoard()
    {
        var placed = CreateOnBoard(allowLootOrb: false);
        if (!placed)
            UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Message("Script/Dialog_NotEnoughSpace_Title", "Script/Dialog_NotEnoughSpace_Body"), ShowUIType.AddFirst, hideFirstUI: true, UILayer.PopupNear);
        else TellSite(placed);
        return placed;
    }

    /// <summary>Says what is built there. What stands there at once needs no telling.</summary>
    public void TellSite(DrawnObject delivered)
    {
        if (delivered.SceneObject.Get<Component_Constructible>() is var site && site)
            site.Init(ObjectDef, Timer.GetSeconds(BuildTime_Hours, BuildTime_Mins, BuildTime_Seconds), SpeedUpCost);
    }

    bool IsForThisStore => Tags is [] || Tags.Contains("default");

    /// <summary>Those of its category that are paid for, and still lie on a ship or are being built.</summary>
    IEnumerable<MatchObjectDefinition> Coming
    {
        get
        {
            var cargo = Game.InAHomeArea ? GoodsShipManager.AllShipDataList.SelectMany(static ship => ship.ownedLevelList ?? []).SelectMany(static place => place.dataList) : [];
            var shipped = cargo.Select(static it => Component_Plume_BuildMenu.GetBuildItemDef(it.shopBuildMenuItemDefSaveId)?.ObjectDef ?? MatchObjectDefinition.GetDefinition(it.prefabName));
            var begun = DrawnObject.Buildables.Select(static it => it.SceneObject.Get<Component_Constructible>()!.Target);
            return shipped.Concat(begun).OfType<MatchObjectDefinition>().Where(it => it.HasCategory(CostIncrementCategory));
        }
    }
}
