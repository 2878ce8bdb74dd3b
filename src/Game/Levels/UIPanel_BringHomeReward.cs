/*
 * Offers three free and three priced things after a won level, beside its stars and chest. Each
 * item keeps for itself whether it was picked and calls ShowWhatIsNext when that happens; this
 * then colours the button that closes the panel. OnRefresh fills the items and calls it once more.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>After a won level: what the player takes home from it.</summary>
[Panel("Prefabs/Plume/GameUI/UIPanel_BringHomeReward"), NotBuilt]
public sealed class UIPanel_BringHomeReward : PopupUIBase
{
    readonly UIStars starContainer = new(64);
    readonly UIPrize _chest = new(190);
    readonly UILabel _chestName = Label("", Lead);
    readonly UICountdown victoryChestTimedUnlock = new(static () => 3 * 3600);
    readonly UI_BringHomeReward_Item[] _free;
    readonly UI_BringHomeReward_Item[] _priced;
    readonly UIButton closeBtn;

    public UIPanel_BringHomeReward()
    {
        // Filled before the window is built, because its rows take these arrays. The priced items
        // report a pick too, but only the free ones decide the colour.
        _free = [new(ShowWhatIsNext), new(ShowWhatIsNext), new(ShowWhatIsNext)];
        _priced = [new(ShowWhatIsNext), new(ShowWhatIsNext), new(ShowWhatIsNext)];
        Window("UI/BringHome/Title", 1200, content: Column(Far,
            Row(Far,
                Wide(Plate(Column(Gap, starContainer, _chest, _chestName, victoryChestTimedUnlock))),
                Column(Far, Row(Near, _free), Row(Near, _priced))),
            closeBtn = Button(Paper, "UI/BringHome/Go", Event_CloseBtnClick, 360)));
    }

    /// <summary>When nothing free is left, the way home is the next thing to do.</summary>
    void ShowWhatIsNext() => closeBtn.Tone = Array.TrueForAll(_free, static item => item.IsPicked) ? Green : Paper;

    void Event_CloseBtnClick() => UIManager.Instance.CloseUIPanel(this);

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        starContainer.Won = 2;
        _chest.Show("Treasure_Chest", 0, PrizeState.Taken);
        // The name has to be among the definitions, as nothing here handles a missing one.
        _chestName.Text = MatchObjectDefinition.Definitions["Treasure_Chest"]!.Name;
        _free[0].SetInfo("Dragon_Crimson_0", 3, 0, isPicked: true);
        _free[1].SetInfo("Magic_Coin_3_Root", 2, 0);
        _free[2].SetInfo("Vuzozuzazed_4", 1, 0);
        _priced[0].SetInfo("Dragon_Crimson_Nest", 1, 25);
        _priced[1].SetInfo("Dragon_Sharp_2_Root", 1, 12);
        _priced[2].SetInfo("Green_Tree_5", 1, 900);
        // SetInfo does not report a pick, so the colour is set here. With one of three free things
        // picked the button is Paper; after the other two it turns Green.
        ShowWhatIsNext();
    }
}
