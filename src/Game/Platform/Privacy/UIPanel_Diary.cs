/*
 * Shows the diary that VantorSdk returns, below the text of DataPolicy.TruthNow. The constructor
 * only lays out the labels; OnRefresh reads both texts afresh, and closing leads on to
 * DataPolicy.Open.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What was written down of the player's game, the latest first.</summary>
[Panel(Path)]
public sealed class UIPanel_Diary : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_Diary";

    readonly UIScroll _pages;
    readonly UILabel _truth = Text(left: true);
    readonly UILabel _lines = Text(size: Small, left: true);
    readonly UILabel _words = Text("Privacy/Words", Small, Soft, left: true), _file = Text("Privacy/File", Small, Soft, left: true);

    public UIPanel_Diary() => Window("PrivacySettings_Diary", 1240, close: Event_Close, content: Column(Gap,
        _truth, _words, Wide(Plate(_pages = Wide(Scroll(Wide(_lines), 500)))), _file));

    public override void OnRefresh()
    {
        _truth.Text = DataPolicy.TruthNow;
        string diary = VantorSdk.ReadDiary();
        // With an empty diary both notes go, and the page holds a single term instead of staying
        // blank.
        _words.SceneObject.Active = _file.SceneObject.Active = diary != "";
        _lines.Text = diary == "" ? Terms.Find("Privacy/Empty") : diary;
        // A page scrolled down earlier would otherwise hide the start of the new text.
        _pages.Offset = 0;
    }

    void Event_Close()
    {
        UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
        DataPolicy.Open();
    }
}
