/*
 * Shows the trader's request on the left and the rewards of his voyages on the right. The
 * constructor builds the fixed frame: the speech, the wanted item with its bar, the countdown, the
 * scrolling list and the purchase button. OnRefresh fills that frame with sample values and adds a
 * UI_DailyQuest_Item for each voyage. It does so once for each panel object, as the rows in UiGrid
 * mark it as filled.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The trader's ship: what he asks for, and what each voyage pays.</summary>
[Panel("Gallery/Trader"), NotBuilt]
public sealed class UIPanel_DailyQuest_new : PopupUIBase
{
    readonly UISpeech questTextLabel = new(Icon("1f9a6", 270, 8), 520, "UI/Trader/Name");
    readonly UICommonIconItem neededIconItem = new(210);
    readonly UILabel _wish = Text(size: Lead, left: true);
    readonly UIProgress requestedItemProgressBarImage = Wide(Progress(Green, 300, 44));
    readonly UIButton giveNowButton;
    /// <summary>
    /// A constant 532800 seconds, which is 6 days and 4 hours.
    /// </summary>
    readonly UICountdown timeRemainingLabel = new(static () => 6 * 86400 + 4 * 3600);
    readonly Column UiGrid = Column(Near);
    /// <summary>
    /// Created inside the constructor's Window call, at its place in the column; OnRefresh gives it
    /// the price.
    /// </summary>
    readonly UIPrice BuyVipButton;

    public UIPanel_DailyQuest_new()
    {
        var wish = Plate(Column(Far,
            Wide(Row(Far, neededIconItem, Fill(Column(Gap, _wish, requestedItemProgressBarImage)))),
            giveNowButton = Button(Green, "", Event_Give, 420, "26f5", 100)));
        Window("UI/Trader/Title", 1500, close: Event_Close, content: Row(Far,
            Fill(Column(Far * 2, questTextLabel, Wide(wish))),
            new Surface(static (_, _) => { }, default, Column(Gap,
                Wide(Row(Near, timeRemainingLabel, Round(Blue, "?", Click_ShowRule, 56), Fill(Space(0)), Label("UI/Trader/First", Body, Yellow.Edge), Space(46))),
                Scroll(UiGrid, 586), BuyVipButton = new(Event_BuyVip, 440, 80))) { Width = 560 }));
    }

    void Event_Close() => UIManager.Instance.CloseUIPanel(this);

    void Event_Give() { }

    void Click_ShowRule() { }

    void Event_BuyVip() { }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        // Rows are added and not replaced, so without this check a second refresh would list the
        // six voyages twice.
        if (UiGrid.SceneObject.Children.Count > 0) return;
        questTextLabel.Words.Text = Terms.Find("UI/Trader/Line");
        neededIconItem.InitIcon("Bramble_4", 0);
        // The item must be among the definitions, as its name is read without a null check.
        _wish.Text = $"{MatchObjectDefinition.Definitions["Bramble_4"]!.Name}";
        (requestedItemProgressBarImage.Value, requestedItemProgressBarImage.Text) = (3 / 8f, "3/8");
        giveNowButton.Text = Terms.Find("UI/Trader/Give").Replace("{0}", "2");
        BuyVipButton.AskMoney("$4.99", "UI/Trader/First").Button.Tone = Paper; // the jam comes first
        string[] free = ["Magic_Coin_2_Root", "Vuzozuzazed_4", "Premium_1_Root", "Life_Orb_3_Root", "Green_Tree_4", "Magic_Coin_4_Root"];
        string[] vip = ["Premium_2_Root", "Dragon_Sharp_0", "Clock_3", "Premium_3_Root", "Dream_4", "Dragon_Sharp_Nest"];
        // The length of free rules the loop and vip is read at the same index, so the two lists
        // must stay equally long.
        for (int i = 0; i < free.Length; i++)
        {
            var item = new UI_DailyQuest_Item(i + 1, static () => { }, static () => { });
            // The free counts rise from 1 to 6, while the paid ones repeat 1, 2, 3. Voyage 1 is
            // Taken, 2 is Ready and the rest are Coming; the paid side is Locked throughout.
            item.Show((free[i], i + 1, i == 0 ? PrizeState.Taken : i == 1 ? PrizeState.Ready : PrizeState.Coming), (vip[i], i % 3 + 1, PrizeState.Locked));
            UiGrid.Add(Wide(item));
        }
    }
}
