using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An old event is over: three of the prizes that were won can come twice. A reel below each says which.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/LiveEvent/UIPanel_LiveEvent_DoubleItems")]
public sealed class Component_Plume_ModalLiveEvent_DoubleItems : PopupUIBase
{
    readonly Row rewardSlots = Row(Gap);
    readonly UIPrice _spin;
    readonly UIButton CollectButton;

    public Component_Plume_ModalLiveEvent_DoubleItems()
    {
        _spin = new(OnPurchaseClicked, 260);
        Window("UI/LiveEvent/Double", 1060, close: OnCloseClicked, tone: Yellow, isFeast: true, content: Column(Far,
            Text("UI/LiveEvent/DoubleNote"), rewardSlots, Row(Gap,
                Column(Near, Label("UI/LiveEvent/Again", Small, Soft), _spin),
                CollectButton = Button(Green, "UI/LiveEvent/Collect", OnCollectClicked, 320, height: 104))));
    }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        string[] won = ["Magic_Coin_3_Root", "Vuzozuzazed_5", "Premium_2_Root", "Dragon_Owl_0", "Dragon_Owl_Nest"];
        rewardSlots.Clear();
        for (int i = 0; i < won.Length; i++)
        {
            bool isDoubled = i % 2 == 0;
            rewardSlots.Add(Column(0, new UIPrize(150).Show(won[i], 0, isDoubled ? PrizeState.Ready : PrizeState.Coming), Reel(isDoubled)));
        }
        _spin.Ask(CurrencyID.Premium, 20);
    }

    /// <summary>A window in the paper, with the number that has come to rest in it.</summary>
    static Drawing Reel(bool isDoubled) => new(132, 96, (canvas, place) =>
    {
        canvas.Hollow(place, 22);
        using var clip = canvas.ClipTo(place.Inset(4), 20);
        var number = new TextStyle(Headline, isDoubled ? White : Soft, isDoubled ? Yellow.Edge : null);
        canvas.Write(isDoubled ? "×2" : "×1", place, number);
        canvas.Box(place with { Bottom = place.Top + 26 }, 0, Tokens.Ink.WithAlpha(70), Tokens.Ink.WithAlpha(0));
        canvas.Box(place with { Top = place.Bottom - 26 }, 0, Tokens.Ink.WithAlpha(0), Tokens.Ink.WithAlpha(70));
    });

    void OnCloseClicked() => UIManager.Instance.CloseUIPanel(this);

    void OnPurchaseClicked() { }

    void OnCollectClicked() { }
}
