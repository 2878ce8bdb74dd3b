/*
 * Lays out an event's wheel with its main prize, a button to turn it for emblems and one to turn
 * it for a film. The constructor builds the widgets once; OnRefresh then fills them with a fixed
 * sample.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An event's wheel of fortune. One thing on it is larger than the others, and stands beside it, too.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/EventUI/Common/LuckyWheel/UIPanel_Event_LuckyWheel")]
public sealed class UIPanel_Halloween_LuckyWheel : PopupUIBase
{
    readonly UIWheel LuckyWheelObj = new(740, Over(new UISun(180), .5f, .5f, Icon("1f31f", 110, 5)));
    readonly UICommonIconItem _big = new(190, isBest: true, isNamed: true);
    readonly UIPrice GemCostText;
    readonly UIPrice ADBtn;

    public UIPanel_Halloween_LuckyWheel()
    {
        GemCostText = new(ClickRollBtn, 340, 112);
        ADBtn = new(ClickADBtn, 340);
        Window("UI/Wheel/Title", 1300, close: ClickCloseBtn, content: Row(Far * 2, LuckyWheelObj, Column(Far,
            Sized(Plate(Column(Near, Label("UI/Wheel/Big", Lead), _big)), 340), Column(Near, Label("UI/Wheel/Turn"), GemCostText), ADBtn)));
    }

    /// <summary>The next event begins with a new wheel.</summary>
    [NotBuilt]
    public static void ResetWheelData() { }

    [NotBuilt]
    public static void ResetFestivalWheelData() { }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        // The order is that of the slots on the wheel, and the first is also the big prize. The
        // wheel needs at least as many icons as there are names.
        string[] slots =
        [
            "Dragon_Owl_Nest", "Magic_Coin_2_Root", "Vuzozuzazed_3", "Premium_1_Root", "Green_Tree_3",
            "Magic_Coin_3_Root", "Mystery_Egg_1", "Stone_2_Root", "Life_Orb_2_Root", "Clock_1",
        ];
        // Slots 1, 5 and 9 get 3 as the second argument, the rest 0.
        for (int i = 0; i < slots.Length; i++) LuckyWheelObj.DrawnObjectIcons[i].InitIcon(slots[i], i % 4 == 1 ? 3 : 0);
        _big.InitIcon(slots[0], 0);
        // Ten slots share 360 degrees, 36 each, so the wheel stands three slots on.
        LuckyWheelObj.Turned = 36 * 3;
        GemCostText.Ask(CurrencyID.Emblems, 100);
        GemCostText.Button.IsFocused = true;
        ADBtn.Say("UI/Wheel/Film", Paper);
    }

    void ClickCloseBtn() => UIManager.Instance.CloseUIPanel(this);

    void ClickRollBtn() { }

    void ClickADBtn() { }
}
