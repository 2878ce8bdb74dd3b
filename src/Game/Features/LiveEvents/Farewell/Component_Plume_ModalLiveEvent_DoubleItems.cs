/*
 * Lets the player pay to have up to three won prizes doubled, and spin again for a new choice.
 * OnRefresh makes a DoubledPrizes from the saved event and adds one slot for each prize won, in
 * the same order, so a slot's index is also the prize's number. DoubledPrizes takes the payment
 * and settles the outcome before a reel moves; the slots merely act it out. While numSlotsSpinning
 * is above zero, neither a new spin nor collecting gets through.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An old event is over: three of the prizes that were won can come twice. A reel below each says which.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalLiveEvent_DoubleItems : PopupUIBase
{
    public const string Path = "Prefabs/Plume/LiveEvent/UIPanel_LiveEvent_DoubleItems";

    /// <summary>For one spin after the other.</summary>
    static readonly int[] EVENT_DOUBLE_SPIN_COSTS = [170, 20, 40, 80, 160, 320];

    readonly Row _row = Row(Gap);
    readonly List<Component_Plume_LiveEvent_RewardDisc_Slot> rewardSlots = [];
    readonly UILabel RespinText = Label("UI/LiveEvent/Again", Small, Soft);
    readonly UIPrice _spin;
    readonly UIButton CollectButton;
    DoubledPrizes? prizes;
    int numSlotsSpinning;

    public Component_Plume_ModalLiveEvent_DoubleItems()
    {
        _spin = new(OnPurchaseClicked, 260);
        Window("UI/LiveEvent/Double", 1060, close: OnCloseClicked, tone: Yellow, isFeast: true, content: Column(Far,
            Text("UI/LiveEvent/DoubleNote"), _row, Row(Gap, Column(Near, RespinText, _spin), CollectButton = Button(Green, "UI/LiveEvent/Collect", OnCollectClicked, 320, height: 104))));
    }

    bool AreSlotsSpinning => numSlotsSpinning > 0;

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>
    /// Builds the slots just once: when prizes is set, a later refresh leaves the row as it is.
    /// </summary>
    public override void OnRefresh()
    {
        if (prizes is not null || QVEventManager.ShouldShowEventDoublePopup() is not { } saved) return;
        prizes = new(saved);
        // Without a paid spin, the offer is marked as seen as soon as it opens. An outcome that
        // was paid for earlier and still waits sets it to false, and it stays so until Collect.
        saved.m_hasUserSeenDoubleOffer = prizes.SpinCount == 0;
        foreach (string prize in prizes.Won)
        {
            var slot = new Component_Plume_LiveEvent_RewardDisc_Slot(prize);
            // Count is read before the slot is added, so it is the index that this slot is about
            // to get.
            slot.SetWheel(prizes.IsDoubled(rewardSlots.Count));
            rewardSlots.Add(slot);
            _row.Add(slot);
        }
        ShowButtons();
    }

    /// <summary>
    /// The price goes by the spins already paid: 170 for the first, 20 for the second, and from the
    /// sixth on it stays at 320.
    /// </summary>
    int GetNextPurchaseCost() => EVENT_DOUBLE_SPIN_COSTS[Math.Min(prizes!.SpinCount, EVENT_DOUBLE_SPIN_COSTS.Length - 1)];

    void ShowButtons()
    {
        RespinText.SceneObject.Active = CollectButton.SceneObject.Active = prizes!.SpinCount > 0;
        _spin.Ask(CurrencyID.Premium, GetNextPurchaseCost());
    }

    void OnPurchaseClicked()
    {
        if (AreSlotsSpinning || prizes is null || !Currencies.CanAffordOrTip(CurrencyID.Premium, GetNextPurchaseCost(), useInfoText: true)) return;
        if (!prizes.Spin(GetNextPurchaseCost())) return;
        // Set before the reels start, since each counts it down by one when it comes to rest.
        numSlotsSpinning = rewardSlots.Count;
        foreach (var (i, slot) in rewardSlots.Index()) slot.SpinTheWheel(prizes.IsDoubled(i), () => numSlotsSpinning--, i);
        ShowButtons();
    }

    void OnCollectClicked()
    {
        if (AreSlotsSpinning || prizes is null) return;
        UIManager.Instance.CloseUIPanel(this);
        ShowNextReward(new(prizes.Collect()));
    }

    /// <summary>Whoever has paid takes what he has got; the others are asked, since it doesn't come again.</summary>
    void OnCloseClicked()
    {
        // While the reels still turn, OnCollectClicked returns at once, so closing has no effect
        // until they rest.
        if (prizes is { SpinCount: > 0 }) OnCollectClicked();
        else UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            Terms.Find("UI/LiveEvent/Leave"), Terms.Find("Script/Thanksgiving_End_of_Event_Offer2_Confirm_Exit"), Terms.Find("Script/Button_Okay"), obscureScreen: true, Close));
    }

    static void ShowNextReward(Queue<string> left)
    {
        // Shows one prize at a time: the next is taken from the queue when the one before is
        // closed, and an empty queue ends it. Collect has already dealt with the giving.
        if (left.TryDequeue(out string? prize)) QVEventManager.ShowReward(prize, () => ShowNextReward(left));
    }
}
