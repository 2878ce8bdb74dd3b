/*
 * Sells spins after an event, which pick up to three of the prizes won there to be given a second
 * time. OnRefresh gathers the won prizes, a paid spin draws new indexes into them, and ShowReels
 * redraws the reels and asks the next price. Nothing is handed over while spinning: both the close
 * and the collect button end in OnCloseClicked, which gives the result of the last spin.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An old event is over: three of the prizes that were won can come twice. A reel below each says which.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalLiveEvent_DoubleItems : PopupUIBase
{
    public const string Path = "Prefabs/Plume/LiveEvent/UIPanel_LiveEvent_DoubleItems";

    const int MostDoubled = 3;

    /// <summary>For one spin after the other.</summary>
    static readonly int[] Costs = [170, 20, 40, 80, 160, 320];

    readonly Row rewardSlots = Row(Gap);
    readonly UILabel _again = Label("UI/LiveEvent/Again", Small, Soft);
    readonly UIPrice _spin;
    readonly UIButton CollectButton;
    List<string> _won = [];
    /// <summary>
    /// Holds indexes into _won, not names, so that a prize won twice has two reels that are drawn
    /// apart.
    /// </summary>
    HashSet<int> _doubled = [];
    int spinCount;

    public Component_Plume_ModalLiveEvent_DoubleItems()
    {
        _spin = new(OnPurchaseClicked, 260);
        Window("UI/LiveEvent/Double", 1060, close: OnCloseClicked, tone: Yellow, isFeast: true, content: Column(Far,
            Text("UI/LiveEvent/DoubleNote"), rewardSlots, Row(Gap, Column(Near, _again, _spin), CollectButton = Button(Green, "UI/LiveEvent/Collect", OnCloseClicked, 320, height: 104))));
    }

    /// <summary>
    /// The first spin costs 170, the second 20, then the price doubles up to 320 for the sixth.
    /// From there the index stays at the last entry, however many spins follow.
    /// </summary>
    int Cost => Costs[Math.Min(spinCount, Costs.Length - 1)];

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        if (QVEventManager.ShouldShowEventDoublePopup() is not { } saved) return;
        // Marked as soon as the offer is shown, whether or not anything is bought.
        saved.m_hasUserSeenDoubleOffer = true;
        // Prizes stand in the order of their thresholds, so the first ones, as many as were
        // reached, are those that were won.
        _won = [.. saved.m_rewardIds!.Take(QVEventManager.CountReached(saved))];
        ShowReels();
    }

    void ShowReels()
    {
        rewardSlots.Clear();
        for (int i = 0; i < _won.Count; i++)
            rewardSlots.Add(Column(0, new UIPrize(150).Show(_won[i], 0, _doubled.Contains(i) ? PrizeState.Ready : PrizeState.Coming), Reel(_doubled.Contains(i))));
        // Before the first spin there is nothing to collect and nothing to repeat, so both stay
        // hidden.
        _again.SceneObject.Active = CollectButton.SceneObject.Active = spinCount > 0;
        _spin.Ask(CurrencyID.Premium, Cost);
    }

    /// <summary>A window in the paper, with the number that has come to rest in it.</summary>
    static Drawing Reel(bool isDoubled) => new(132, 96, (canvas, place) =>
    {
        canvas.Hollow(place, 22);
        using var clip = canvas.ClipTo(place.Inset(4), 20);
        var number = new TextStyle(Headline, isDoubled ? White : Soft, isDoubled ? Yellow.Edge : null);
        canvas.Write(isDoubled ? "×2" : "×1", place, number);
        // Shade from the upper and lower edge, 26 high and fading towards the middle, makes the
        // flat window look like a round reel.
        canvas.Box(place with { Bottom = place.Top + 26 }, 0, Tokens.Ink.WithAlpha(70), Tokens.Ink.WithAlpha(0));
        canvas.Box(place with { Top = place.Bottom - 26 }, 0, Tokens.Ink.WithAlpha(0), Tokens.Ink.WithAlpha(70));
    });

    /// <summary>Each spin chooses anew.</summary>
    void OnPurchaseClicked()
    {
        if (!Currencies.CanAffordOrTip(CurrencyID.Premium, Cost, useInfoText: true)) return;
        if (!Deal.Buy(CurrencyID.Premium, Cost, spinCount == 0 ? EnumEconSpendType.SPIN : EnumEconSpendType.RESPIN, static () => { })) return;
        // Raised after the purchase, because Cost depends on it: one step earlier, the first spin
        // would cost 20 instead of 170. ShowReels then asks the price of the next spin.
        spinCount++;
        // Shuffles the indexes and takes the first three, so none comes twice; with two prizes
        // won, both are doubled. The set replaces that of the spin before.
        _doubled = [.. Globals.RandomizedListCopy(Enumerable.Range(0, _won.Count)).Take(MostDoubled)];
        ShowReels();
    }

    /// <summary>Whoever has paid takes what he has got.</summary>
    void OnCloseClicked()
    {
        if (_doubled.Count > 0) Deal.Close(() => QVEventManager.Give(_doubled.Select(i => _won[i]), RewardFromType.Default));
        // Emptied after the giving, so that closing again hands over nothing more.
        _doubled = [];
        UIManager.Instance.CloseUIPanel(this);
    }
}
