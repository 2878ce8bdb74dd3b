using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>One pack, one price.</summary>
[Panel("Prefabs/Plume/PremiumShop/UIPanel_PrimaryPack"), NotBuilt]
public sealed class UIPanel_PrimaryPack : PopupUIBase
{
    readonly UIPrize _dew = new(230);
    readonly UIPrize[] _things = [new(170), new(170)];
    readonly UISticker _discount = new("", Red, 170);
    readonly UICountdown _timeLeft = new(static () => 86400 + 4 * 3600, "UI/Offer/Ends");
    readonly UIPrice _buy;

    public UIPanel_PrimaryPack() => Window("UI/Primary Pack/PackName1", 980, close: Event_Close, isFeast: true, tone: Red, content: Column(Far,
        Row(Far, _things[0], Over(Over(new UISun(330), .5f, .5f, _dew), .92f, .2f, _discount), _things[1]),
        _timeLeft, _buy = new(Event_Buy, 380, 100)));

    /// <summary>Whether these packs are offered at all.</summary>
    [NotBuilt]
    public static bool IsOpen => false;

    /// <summary>Whether so much land is dead that healing it is worth more than eggs.</summary>
    [NotBuilt]
    public static bool IsHighLandDeathHp(int billingId) => false;

    void Event_Close() => UIManager.Instance.CloseUIPanel(this);

    void Event_Buy() { }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        _dew.Show("Premium_3_Root", 100);
        _things[0].Show("Vuzozuzazed_5", 3);
        _things[1].Show("Mystery_Egg_1", 3);
        _discount.Words.Text = "900%";
        _buy.AskMoney("$0.99").Button.IsFocused = true;
    }
}
