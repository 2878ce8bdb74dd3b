using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The way up the hill, from level to level.</summary>
[Panel("Prefabs/Plume/GameUI/UIPanel_ChooseLevel_2021"), NotBuilt]
public sealed class UIPanel_ChooseLevel : PopupUIBase
{
    readonly ChooseLevelPageContainer _page = new(4, [3, 3, 2, 3], static _ => { });
    readonly UITally LevelStarCount = new("2b50", 190, 64);
    readonly UIButton _missingStars;
    readonly Component_CurrencyBar Obj_ChalicesEnergy = new(CurrencyID.Energy, "2615", 190) { isLevelUI = true };
    readonly UIHudButton victoryChestsInventory;
    readonly UIButton closeBtn;

    public UIPanel_ChooseLevel()
    {
        new Pinned(.5f, .5f, _page, border: 0).SceneObject.Parent = mainContainer;
        Pin(mainContainer, 0, 0, Row(Gap,
            LevelStarCount, _missingStars = Round(Blue, Sign.Next, Event_JumpTpEmptyStarLevel, 64), Obj_ChalicesEnergy));
        Pin(mainContainer, 1, 0, closeBtn = Round(Red, Sign.Cross, ClosePanel, 88));
        Pin(mainContainer, 0, 1, victoryChestsInventory = new("1f9f3", "UI/Shop/Cases", static () => { }, 132));
    }

    public void ClosePanel() => UIManager.Instance.CloseUIPanel(this);

    void Event_JumpTpEmptyStarLevel() { }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        LevelStarCount.Text = "11/24";
        victoryChestsInventory.News = 1;
        victoryChestsInventory.TimeLeft = "2h 10m";
    }
}
