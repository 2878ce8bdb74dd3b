namespace Corvalis.Brambleton;

/// <summary>A few things for dew. They are there as long as the small pass is, and suit what that is about.</summary>
public sealed class UI_DiamondShop_Btn()
    : UI_BillingGroup_Btn_Item(UIPanel_BillingGroup.BillingGroupType.DiamondShop, rank: 10, "1f4a7", "UI/DiamondShop/Tab")
{
    /// <summary>So many things are counted anew with each pass.</summary>
    const int CountedAnew = 20;

    bool hasInit;

    /// <summary>What is sold now. Another group is another object, so the page knows when to lay out its cards anew.</summary>
    public DiamondShopDataItemGroup? DiamondShopDataItemGroup { get; private set; }

    public override bool IsOpen() => MiniBattlePassSystem.Instance.UIIsOpen;

    public override bool ShouldShowPip() => IsOpen() && !LocalDB.GetFlag(Consts.DiamondShop_Pip);

    public override void CheckStatus()
    {
        if (!hasInit) ForceReloadData();
    }

    public override UI_BillingGroup_Item MakePage() => new UIPanel_DiamondShop(this);

    /// <summary>The pass may be about something else now.</summary>
    public void ForceReloadData()
    {
        hasInit = true;
        if (DataAsset.Load<DiamondShopData>() is not { } data)
        {
            EngineLog.Error("钻石商店 asset文件丢失！");
            return;
        }
        if (data.DiamondShopDataItemGroups.Count == 0)
        {
            EngineLog.Error("钻石商店 物品组丢失！");
            return;
        }
        var type = MiniBattlePassSystem.Instance.GetMiniBPType();
        DiamondShopDataItemGroup = data.DiamondShopDataItemGroups.Find(group => group.MiniBPType == type) ?? DiamondShopDataItemGroup;
        if (DiamondShopDataItemGroup is not { DiamondShopDataItems: { Count: > 0 } items}) EngineLog.Error("钻石商店 物品组中丢失卡片数据！");
        else foreach (var item in items) item.InitRewardData();
    }

    /// <summary>A new pass has begun: everything is there again.</summary>
    public void BeginSeason()
    {
        LocalDB.SetFlag(Consts.DiamondShop_Pip, false);
        for (int index = 0; index < CountedAnew; index++) Prefs.DeleteKey($"{Consts.DiamondShop_Time_}{index}");
        ForceReloadData();
    }
}

public sealed partial class UI_BillingGroup_Btn
{
    public UI_DiamondShop_Btn DiamondShopBtn { get; } = new();
}
