/*
 * Lets the player turn one of six cards for island tea and shows which were turned before.
 * IslandLuck decides what is won and remembers the turned cards; the panel passes it the card's
 * index and shows the result. OnRefresh restores earlier draws, and Draw turns the new card and
 * then covers those that are left.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Six cards on their faces: four times a day, one of them may be turned.</summary>
[Panel(Path)]
public sealed class UIPanel_EnergyShop_LuckyDraw : PopupUIBase
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_EnergyShop_LuckyDraw";

    /// <summary>Sips from which on everybody cheers.</summary>
    public const int Much = 100;

    readonly UI_EnergyShop_LuckyDraw_Item[] EnergyShopLuckyDrawItems;
    readonly UILabel _news = Text();
    readonly UICountdown _next = new(static () => IslandLuck.SecondsLeft, "UI/Pot/Next");

    public UIPanel_EnergyShop_LuckyDraw()
    {
        EnergyShopLuckyDrawItems = [.. Enumerable.Range(0, 6).Select(card => new UI_EnergyShop_LuckyDraw_Item(() => Draw(card)))];
        Window("UI/Pot/Luck", 840, close: Event_OnBtnCloseClicked, content: Column(Far, _news, Grid(3, Gap, EnergyShopLuckyDrawItems), _next));
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    public override void OnRefresh()
    {
        _news.Text = Terms.Find("UI/Pot/Turn");
        _next.SceneObject.Active = false;
        // Each entry pairs a card's index with the uid of its row. An index beyond the six cards
        // is skipped, and a uid that isn't found counts as 0 sips.
        foreach (var (card, row) in IslandLuck.Turned)
            if (card >= 0 && card < EnergyShopLuckyDrawItems.Length) EnergyShopLuckyDrawItems[card].Show(LuckyDrawDefinition.TryGetDefinition(row)?.reward ?? 0);
    }

    void Draw(int card)
    {
        int won = IslandLuck.Draw(card);
        // With 0 sips the cards stay as they are: no sound, no turning, no covering.
        if (won == 0) return;
        var item = EnergyShopLuckyDrawItems[card];
        Sounds.Play(won >= Much ? "lotto_special" : "lotto_common");
        UIManager.ShowUIFloatingText(Terms.Say("UI/DemonIsland/Reward_Vigor", won));
        item.Turn(won);
        // Has to come after Turn, which sets the card's Reward at once. The loop covers whatever
        // still has 0, and would otherwise cover the winner too.
        DisableAllItemsWhenDraw();
        DemonIslandManager.GetIslandEnergyEffect(item.SceneObject, won, isDepth: false);
    }

    /// <summary>One was drawn: the others have to wait.</summary>
    void DisableAllItemsWhenDraw()
    {
        _news.Text = Terms.Find("UI/Pot/Drawn");
        _next.SceneObject.Active = true;
        foreach (var item in EnergyShopLuckyDrawItems)
            if (item.Reward == 0) item.Cover(true);
    }

    void Event_OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this);
}
