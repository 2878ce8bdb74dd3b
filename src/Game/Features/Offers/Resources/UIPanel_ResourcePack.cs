/*
 * Offers a paid pack that fits the creature a merge has just made. Remember stores the merge in
 * the preferences; once HasRemembered is true, OpenRemembered shows the panel and forgets the
 * creature. UpdatePanelBilling then picks the pack from the creature's place in its chain and from
 * whether five were merged, and fills in contents, price and bill. After a purchase ResourcePacks
 * closes the panel. IsResourcePackInUIQueue is set before opening and cleared in OnRemove, so that
 * one offer comes at a time.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Offers more of the bramblings that the player has just merged.</summary>
[Panel(Path), Panel(NewPath)]
public sealed class UIPanel_ResourcePack : OfferPanel
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_ResourcePack";

    /// <summary>The same with confetti, if the publisher wants it.</summary>
    public const string NewPath = Path + "_New";

    const string Event = "elves_promotion";
    /// <summary>
    /// FirstLevel is the place in the chain that belongs to the first pack. Creatures is how many
    /// of the merged creature are added to a pack, before the extra one for a merge of five.
    /// </summary>
    const int FirstLevel = 3, Creatures = 2;

    readonly UIGuest _guest = new();
    readonly UILabel ElfLevel = Label("", Lead);
    readonly UIPrice _buy;
    readonly UIConfetti particles = new();
    /// <summary>
    /// Null until UpdatePanelBilling has found a pack; until then the buy button does nothing.
    /// </summary>
    BillingData? billingData;
    int trackOrrinNum = 1;

    public UIPanel_ResourcePack()
    {
        Window("UI/Elves Promotion/Title", 980, close: Event_OnCancel, isFeast: true, tone: Violet, content: Column(Far,
            ElfLevel, Contents, _buy = new(Event_BuyClicked, 380, 100)));
        Pin(mainContainer, .15f, .82f, _guest);
        Pin(mainContainer, .5f, .5f, particles);
    }

    public UIPackContents Contents { get; } = new();

    /// <summary>It waits for the player, as long as he stays.</summary>
    protected override bool IsOffered => true;

    /// <param name="prefabName">What the merge has made.</param>
    public static bool CheckMeetConditions(string prefabName) => Enum.GetValues<GroupLibDataType>()
        .Where(static group => group is >= GroupLibDataType.group_elflv2_1 and <= GroupLibDataType.group_elflv4_3)
        .Any(group => GroupLibData.CheckNameInGroupLib(prefabName, group));

    /// <summary>
    /// Stays false while an offer waits or is open, so a later merge is kept until that one is
    /// gone.
    /// </summary>
    internal static bool HasRemembered => !CommonUISystem.IsResourcePackInUIQueue && CheckMeetConditions(Prefs.GetString(Consts.RP_Merged));

    /// <summary>
    /// Only the latest merge is kept; a new one overwrites the one before.
    /// </summary>
    internal static void Remember(string prefabName, bool hasMergedFive)
    {
        Prefs.SetString(Consts.RP_Merged, prefabName);
        LocalDB.SetFlag(Consts.RP_MergedFive, hasMergedFive);
    }

    internal static void OpenRemembered()
    {
        // Set before the panel opens, so that HasRemembered is already false by then.
        CommonUISystem.IsResourcePackInUIQueue = true;
        Open(Prefs.GetString(Consts.RP_Merged), LocalDB.GetFlag(Consts.RP_MergedFive));
        // Deleted only after Open has read it, and so that the same merge isn't offered again.
        Prefs.DeleteKey(Consts.RP_Merged);
    }

    public static void Open(string prefabName, bool hasMergedFive)
    {
        // Both paths lead to this same class; which one was used decides about the confetti in
        // OnShowEnd.
        string path = CommonUISystem.Instance.mainPanel.PrimaryPackBtn.testDisplayPlan ? NewPath : Path;
        if (UIManager.Instance.OpenUIPanel(path) is UIPanel_ResourcePack panel) panel.UpdatePanelBilling(prefabName, hasMergedFive);
    }

    public override void OnRefresh()
    {
        // Kept off while the panel is opening; OnShowEnd turns it on, and only for NewPath.
        particles.SceneObject.Active = false;
        _guest.Come();
    }

    /// <summary>The back key asks nothing: whoever presses it has decided.</summary>
    public override void GoBack() => Close();

    public override void OnShowEnd() => particles.SceneObject.Active = prefabName == NewPath;

    /// <summary>However it went, the next one may come.</summary>
    public override void OnRemove() => CommonUISystem.IsResourcePackInUIQueue = false;

    public void UpdatePanelBilling(string creature, bool hasMergedFive)
    {
        int level = MatchObjectDefinition.GetDefinition(creature)?.ChainPosition ?? 0;
        // Two packs for each level, the odd one for a usual merge and the even one for a merge of
        // five: level 3 gives 1 or 2, level 4 gives 3 or 4, level 5 gives 5 or 6. A creature
        // without a definition counts as level 0 and gives -5 or -4.
        trackOrrinNum = 2 * (level - FirstLevel) + (hasMergedFive ? 2 : 1);
        if (OfferPack.Find($"ResourcePack_{trackOrrinNum}") is not { } pack)
        {
            EngineLog.Error("UpdatePanelBilling 错误的精灵合成链位置！");
            return;
        }
        // A new list, so the pack's own rewards stay as they are. The creature comes on top, 2 of
        // it or 3 after a merge of five. The bill and the display use this same list, so the
        // player is shown what he pays for.
        List<RewardItemSystem.RewardID> rewards = [.. pack.Rewards, new(creature, Creatures + (hasMergedFive ? 1 : 0))];
        billingData = Offer.Pack(pack.BillingID, rewards);
        ElfLevel.Text = MatchObjectDefinition.GetDefinition(creature)!.InfoPanelHeadlineText;
        Contents.Show(rewards, pack.Sticker, pack.BillingID);
        _buy.AskMoney(Offer.PriceOf(pack.BillingID)).Button.IsFocused = true;
        QVAnalyticsHelper.TrackItems(Event, $"show_promotion_{trackOrrinNum}", 1);
    }

    public override void Close() => Event_OnConfirm();

    void Event_BuyClicked()
    {
        if (billingData is null) return;
        QVAnalyticsHelper.TrackItems(Event, $"click_promotion_{trackOrrinNum}", 1);
        Billing.PayWithPayload(billingData);
    }

    /// <summary>
    /// Reached from the window's close button, which asks first. The back key and a finished
    /// purchase go through Close and skip the question.
    /// </summary>
    void Event_OnCancel() => UIPanel_SecondConfirm.Ask(this, UIPanel_SecondConfirm.KeyType.BuyBPTips, UILayer.Tip);
}

/// <summary>What comes of it.</summary>
public sealed class ResourcePacks() : OfferFamily("ResourcePack")
{
    /// <summary>
    /// Searches by type, so it finds the panel under either of its paths.
    /// </summary>
    static UIPanel_ResourcePack? OpenPanel => UIManager.GetAllShowingUI().OfType<UIPanel_ResourcePack>().FirstOrDefault();

    /// <summary>It goes with the player.</summary>
    public override TimeSpan? TimeLeft => TimeSpan.Zero;

    /// <summary>It depends on who was merged.</summary>
    public override BillingData? ContentsOf(int billingId, bool isFestival) => null;

    public override void OnBought(BillingData bought)
    {
        // The var pattern matches null as well; it is the second test that keeps a purchase from
        // failing when the panel is gone.
        if (OpenPanel is var panel && panel) panel.Close();
    }

    protected override Widget? ShownAt(BillingData bought) => OpenPanel is var panel && panel ? panel.Contents.Dew : null;
}

public sealed partial class CommonUISystem
{
    /// <summary>
    /// The flag is kept as the board on which it was set; the getter turns that board into a bool,
    /// and null means no offer.
    /// </summary>
    static Board? s_boardOfMerge;

    /// <summary>Whether that offer waits for its turn, or is open. It doesn't follow the player to other places.</summary>
    public static bool IsResourcePackInUIQueue
    {
        get => s_boardOfMerge;
        set => s_boardOfMerge = value ? Board.Instance : null;
    }
}
