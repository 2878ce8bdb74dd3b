using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A castle has grown: a feast for one more star. A tap anywhere goes on, though not in the first second.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/DemonIslandUI/UIPanel_CastleNewLevel")]
public sealed class UIPanel_CastleNewLevel : PopupUIBase
{
    readonly Component_Plume_DrawnObjectIcon CommonIconItem = new(420);
    readonly UIStarRow _stars = new(130, isFeast: true);
    readonly UILabel _news = Label("", Lead, White, Night);

    public UIPanel_CastleNewLevel()
    {
        Pin(mainContainer, .5f, .46f, new UIFeast());
        Pin(mainContainer, .5f, .46f, Column(Gap,
            _stars, CommonIconItem, Ribbon("UI/Castle/Grown", Red, 760, size: Hero), _news, Label("UI/Win/GoOn", Body, Tints.Rgb(0xFFEFB8), Night)));
        Pin(mainContainer, .5f, .5f, new UIConfetti());
        bgMaskBtn.Tapped = Event_OnClose;
    }

    public override void GoBack() => Event_OnClose();

    void Event_OnClose() => UIManager.Instance.CloseUIPanel(this);

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        CommonIconItem.Show("MonsterHouse_7");
        _stars.Filled = 3;
        _news.Text = Terms.Find("UI/Castle/Sample");
    }
}
