using System.Text.Json.Nodes;
using static Corvalis.Brambleton.UIPanel_BillingGroup;

namespace Corvalis.Brambleton;

/// <summary>Bramblings come to visit for a week: in two packs for money, one of them small and one of them grown, and in boxes for dew.
/// This is the page of the small ones, and knows of all three.</summary>
public sealed class UI_ValueBPElfPack_Btn() : UI_BillingGroup_Btn_Item(BillingGroupType.ValueBPElfPack, rank: 60, "1f423", "UI/Visit/Small")
{
    bool dataHasInit, dataError = true;
    DateTime StartTime, EndTime;

    /// <summary>Once on each day of the visit.</summary>
    public ElfPack Grown { get; } = new(447, "pay1", Consts.AnniversaryBilling_BuyLimitPay1, Consts.AnniversaryBilling_ElfPackPip) { IsDaily = true };

    /// <summary>Once in a visit.</summary>
    public ElfPack Small { get; } = new(448, "pay2", Consts.AnniversaryBilling_BuyLimitPay2, Consts.AnniversaryBilling_ValueElfPackPip);

    /// <summary>Of these the player chooses one; the boxes are about it.</summary>
    public RewardItemSystem.RewardGroup DiamondShopRewardGroup { get; private set; } = new();

    public override bool IsPushedAtStart => TryOpen();

    public long SecondsLeft => (long)(EndTime - LocalDB.GetServerSecTimeByZone()).TotalSeconds;

    public override void AStart() => InitData();

    /// <summary>Whoever has bought it doesn't see it any more.</summary>
    public override bool IsOpen() => TryOpen() && Small.Left > 0;

    public override bool ShouldShowPip() => IsOpen() && !Small.IsSeen;

    public override UI_BillingGroup_Item MakePage() => new UIPanel_BPElfPack(this, Small, "UI/Visit/Small_Note");

    /// <summary>Whether the visit goes on, here and now. With its first look at a day, that begins.</summary>
    public bool TryOpen()
    {
        if (dataError || !Offer.IsTime || Game.GameState != GameStateID.InLevel) return false;
        var now = LocalDB.GetServerSecTimeByZone();
        BeginDay(DateForm.Day.Write(now));
        return now > StartTime && now <= EndTime;
    }

    /// <summary>The store may say so before the player is at home.</summary>
    public ElfPack? PackOf(int billingId)
    {
        if (!dataHasInit) InitData();
        return billingId == Grown.BillingID ? Grown : billingId == Small.BillingID ? Small : null;
    }

    /// <summary>One mistake in the settings, and nobody comes.</summary>
    void InitData()
    {
        dataHasInit = true;
        try
        {
            if (RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.battlepass_elf_return, ForceRequst: true) is not { } settings)
            {
                EngineLog.Error("没值啊");
                return;
            }
            bool hasDates = ReadDate("start_time", out StartTime) & ReadDate("end_time", out EndTime), hasPacks = Grown.Read(settings) & Small.Read(settings);
            DiamondShopRewardGroup = Offer.Read($"{settings["gem_box"]}", GroupLibUseType.AnniversaryShop);
            dataError = !hasDates || !hasPacks || DiamondShopRewardGroup.groupData.Count == 0;
            if (!dataError) BeginVisit(DateForm.Day.Write(StartTime));

            bool ReadDate(string name, out DateTime date)
            {
                var read = DateForm.Day.Read($"{settings[name]}");
                date = read ?? default;
                if (read is not null) return true;
                EngineLog.Error($"UI_ValueBPElfPack_Btn  {name} 解析失败 值 >> {settings[name]}");
                return false;
            }
        }
        catch (InvalidOperationException mistake)
        {
            EngineLog.Error($"UI_ValueBPElfPack_Btn 远程下发数据读取失败{mistake.StackTrace}");
        }
    }

    void BeginVisit(string start)
    {
        if (Prefs.GetString(Consts.AnniversaryBilling_UpdateTime) == start) return;
        Prefs.SetString(Consts.AnniversaryBilling_UpdateTime, start);
        (Grown.Left, Small.Left) = (Grown.BuyLimit, Small.BuyLimit);
        Small.IsSeen = ElfShop.IsSeen = false;
        ElfShop.Begin();
    }

    void BeginDay(string day)
    {
        if (Prefs.GetString(Consts.AnniversaryBilling_UpdateTimeEveryDay) == day) return;
        Prefs.SetString(Consts.AnniversaryBilling_UpdateTimeEveryDay, day);
        Grown.Left = Grown.BuyLimit;
        Grown.IsSeen = Small.IsSeen = ElfShop.IsSeen = false;
    }
}

/// <summary>The grown ones stay until the visit is over, sold out or not.</summary>
public sealed class UI_BPElfPack_Btn() : UI_BillingGroup_Btn_Item(BillingGroupType.BPElfPack, rank: 50, "1f426", "UI/Visit/Grown")
{
    static UI_ValueBPElfPack_Btn Visit => CommonUISystem.Instance.mainPanel.BillingGroupBtn.ValueBpElfPackBtn;

    public override bool IsOpen() => Visit.TryOpen();

    public override bool ShouldShowPip() => IsOpen() && !Visit.Grown.IsSeen;

    public override UI_BillingGroup_Item MakePage() => new UIPanel_BPElfPack(Visit, Visit.Grown, "UI/Visit/Grown_Note");
}

/// <summary>So do the boxes.</summary>
public sealed class UI_BPElfShop_Btn() : UI_BillingGroup_Btn_Item(BillingGroupType.BPElfShop, rank: 40, "1f381", "UI/Visit/Boxes")
{
    static UI_ValueBPElfPack_Btn Visit => CommonUISystem.Instance.mainPanel.BillingGroupBtn.ValueBpElfPackBtn;

    public override bool IsOpen() => Visit.TryOpen();

    public override bool ShouldShowPip() => IsOpen() && !ElfShop.IsSeen;

    public override UI_BillingGroup_Item MakePage() => new UIPanel_BPElfShop(Visit);
}

public sealed partial class UI_BillingGroup_Btn
{
    public UI_ValueBPElfPack_Btn ValueBpElfPackBtn { get; } = new();
    public UI_BPElfPack_Btn BpElfPackBtn { get; } = new();
    public UI_BPElfShop_Btn BpElfShopBtn { get; } = new();
}
