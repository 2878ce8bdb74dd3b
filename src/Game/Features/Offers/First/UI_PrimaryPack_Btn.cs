namespace Corvalis.Brambleton;

/// <summary>The first packs that a player meets: six, one after the other. From the third on, each takes turns with two smaller ones.</summary>
public sealed class UI_PrimaryPack_Btn() : OfferButton(order: 140, "1f950", "HUD/Meals")
{
    public const int Packs = 6;

    const int First = 401, FirstLimited = 407, FirstWithLimited = 2, Types = 3;

    static readonly TimeSpan TimeOfPack = TimeSpan.FromDays(3), TimeOfLimited = TimeSpan.FromDays(1);

    bool hasInit;

    /// <summary>Whether the publisher wants the newer windows.</summary>
    public bool testDisplayPlan { get; private set; }

    /// <summary>How many of them were bought.</summary>
    public static int Progress
    {
        get => Prefs.GetInt(Consts.PP_Progress);
        set => Prefs.SetInt(Consts.PP_Progress, value);
    }

    /// <summary>0 for the pack itself, 1 and 2 for those that take turns with it.</summary>
    public static int Type => Progress < FirstWithLimited ? 0 : Prefs.GetInt(Consts.PP_LastType);

    /// <summary>What is offered now; null when all were bought.</summary>
    public static OfferPack? Current => Progress is < 0 or >= Packs ? null : OfferPack.Sold(Type == 0 ? First + Progress : FirstLimited + 2 * (Progress - FirstWithLimited) + Type - 1);

    /// <summary>Only the smaller ones are there for a day.</summary>
    public static TimeSpan? LimitedTimeLeft => Type == 0 || DateForm.Second.Past(Consts.PP_LastPop, Clock.LocalDate) is not { } since ? null : since + TimeOfLimited - Clock.LocalDate;

    protected override TimeSpan? TimeLeft => LimitedTimeLeft;

    /// <summary>The next one always begins with the pack itself.</summary>
    public static void BeginPack()
    {
        Prefs.SetInt(Consts.PP_LastType, 0);
        DateForm.Second.Store(Consts.PP_LastPop, Clock.LocalDate);
    }

    /// <summary>Whoever has bought something else needn't begin at the beginning.</summary>
    public static void SkipForBuyers(int progress)
    {
        if (Progress == 0 && InnerMetrics.NumPurchasesMade > 0) Progress = progress;
    }

    public override void CheckStatus()
    {
        if (!hasInit) (testDisplayPlan, hasInit) = (RemoteConfigData.GetRemoteConfigBoolean(RemoteConfigKey.limitedpack, "show"), true);
        Prefs.DeleteKey(Consts.PP_Progress_Old);
        bool isOpen = Game.InAHomeArea && UIPanel_PrimaryPack.IsOpen;
        if (isOpen)
        {
            if (!Prefs.HasKey(Consts.PP_LastPop)) BeginPack();
            SkipForBuyers(1);
            TakeTurns();
        }
        if (Current is { } pack) Face.Picture = pack.Picture;
        SceneObject.Active = isOpen;
    }

    public override void Event_BtnClicked()
    {
        if (!testDisplayPlan)
        {
            UIManager.Instance.OpenUIPanel(UIPanel_PrimaryPack.Path);
            return;
        }
        SkipForBuyers(FirstWithLimited);
        if (Current is not null) UIManager.Instance.OpenUIPanel(new UIPanel_PrimaryPack_New.UIPanelData_PrimaryPack_New(Progress, Type), UILayer.Normal);
    }

    static void TakeTurns()
    {
        if (Progress < FirstWithLimited || DateForm.Second.Past(Consts.PP_LastPop, Clock.LocalDate) is not { } since) return;
        int type = Type;
        if (Clock.LocalDate - since <= (type == 0 ? TimeOfPack : TimeOfLimited)) return;
        Prefs.SetInt(Consts.PP_LastType, (type + 1) % Types);
        DateForm.Second.Store(Consts.PP_LastPop, Clock.LocalDate);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_PrimaryPack_Btn PrimaryPackBtn { get; } = new();
}
