using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A floor of the tall tree: four suitcases, of which one is picked. Left is what is to come, right what is in the bag and can be lost.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/Forest/UIPanel_Forest_Activity")]
public sealed class UIPanel_Forest_Activity : PopupUIBase
{
    readonly Row grid_LevelNums = Row(Gap);
    readonly Column grid_goalItems = Column(Near);
    readonly Grid grid_rewardItems = Grid(2, Near);
    readonly ForestBoxItem[] boxItemList = [new(0, Nothing), new(150, Nothing), new(60, Nothing), new(230, Nothing)];
    readonly UITally lab_safeCount = new("1f6e1-fe0f", 130, 64);
    readonly Widget _light = MakeLanding(isCottage: true);
    readonly UIRibbon _pick = Ribbon("UI/Forest/Pick", Violet, 520);

    /// <summary>Asks whether the player stays awake.</summary>
    readonly UISpeech obj_monster;
    readonly UIPrice lab_reviveCost;
    readonly UIPrice obj_btnVideo;

    /// <summary>Asks whether one suitcase is enough.</summary>
    readonly UISpeech obj_openAgain;

    public UIPanel_Forest_Activity()
    {
        lab_reviveCost = new(Click_Revive, 170);
        obj_btnVideo = new(Click_VideoRevive, 260);
        obj_monster = new(Icon("1f971~265", 130, 8), 1130, "UI/Forest/Yawn", beside: Row(Gap, obj_btnVideo, lab_reviveCost));
        obj_openAgain = new(Icon("1f989", 130, 8), 1000, beside: Button(Green, "UI/Forest/GoUp", Click_Continue, 280));
        Pin(mainContainer, .5f, .5f, new Backdrop(1, TallTree.Paint));
        var landing = Over(MakeLanding(isCottage: false), .5f, .5f, _light);
        Pin(mainContainer, .5f, .52f, Over(landing, .5f, TallTree.Floor / TallTree.Landing.Y, Row(0, boxItemList), dy: -145));
        Pin(mainContainer, .5f, 0, Row(Far, lab_safeCount, grid_LevelNums, Round(Blue, "?", Click_Rule, 64)));
        Pin(mainContainer, 0, .5f, Side("UI/Forest/Above", Scroll(grid_goalItems, 500)));
        Pin(mainContainer, 1, .5f, Side("UI/Forest/Bag", Column(Gap, grid_rewardItems, Button(Paper, "UI/Forest/Leave", Click_Close, 236, height: 76))));
        Pin(mainContainer, .5f, .97f, Column(0, _pick, obj_monster, obj_openAgain));
    }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        (obj_monster.SceneObject.Active, obj_openAgain.SceneObject.Active, _light.SceneObject.Active) = (false, false, false);
        lab_safeCount.Text = "2";
        ShowFloors(7);
        string[] best = ["Dragon_Owl_Nest", "Premium_4_Root", "Dragon_Owl_0", "Magic_Coin_5_Root", "Premium_2_Root"];
        for (int i = 0; i < best.Length; i++)
            grid_goalItems.Add(new ForestGoalItem(25 - 5 * i, best[i], i == best.Length - 1 ? PrizeState.Taken : PrizeState.Coming));
        (string Name, int Count)[] bag = [("Dragon_Green_0", 2), ("Premium_1_Root", 3), ("Magic_Coin_2_Root", 4), ("Vuzozuzazed_3", 1)];
        foreach (var (name, count) in bag) grid_rewardItems.Add(new UIPrize(112).Show(name, count));
    }

    /// <summary>A Yawn sat in the suitcase. Whoever stays awake picks once more.</summary>
    public void ShowYawn()
    {
        (_pick.SceneObject.Active, obj_monster.SceneObject.Active) = (false, true);
        obj_monster.Words.Text = Terms.Find("UI/Forest/YawnWords");
        boxItemList[1].ShowFound("Devodav_2_Root", 0);
        lab_reviveCost.Ask(CurrencyID.Premium, 10);
        lab_reviveCost.Button.IsFocused = true;
        obj_btnVideo.Say("UI/Forest/Film", Paper);
    }

    /// <summary>In a cottage nothing is lost, and there may be a second suitcase.</summary>
    public void ShowCottage()
    {
        (_pick.SceneObject.Active, obj_openAgain.SceneObject.Active, _light.SceneObject.Active) = (false, true, true);
        obj_openAgain.Words.Text = Terms.Find("UI/Forest/Again");
        ShowFloors(10);
        for (int i = 0; i < boxItemList.Length; i++)
            if (i == 2) boxItemList[i].ShowFound("Dragon_Owl_0", 2);
            else boxItemList[i].Ask(4);
    }

    void ShowFloors(int first)
    {
        grid_LevelNums.Clear();
        for (int floor = first; floor < first + 6; floor++) grid_LevelNums.Add(new ForestLevelNumItem(floor, select: floor == first, lucky: floor % 5 == 0));
    }

    static Drawing MakeLanding(bool isCottage) => new(TallTree.Landing.X, TallTree.Landing.Y, (canvas, place) => TallTree.PaintLanding(canvas, place, isCottage));

    static Surface Side(string title, Widget content) =>
        new(static (canvas, place) => canvas.Glass(place, 40), new(24, 18, 24, 26), Column(Near, Label(title, Lead, White, Night), content)) { Width = 284 };

    void Click_Close() => UIManager.Instance.CloseUIPanel(this);

    void Click_Rule() { }

    void Click_Revive() { }

    void Click_VideoRevive() { }

    void Click_Continue() { }

    static void Nothing() { }
}
