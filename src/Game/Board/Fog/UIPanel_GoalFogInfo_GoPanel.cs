/*
 * Offers three ways to more bramblings, each a row with a button. OnRefresh decides which rows are
 * open, and a row's setter turns that into its title and colour. A press on an open row goes
 * through Go, and one on a locked row only shows a hint.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Where bramblings come from: levels, the shop, and what the book knows. What the player doesn't know yet is locked.</summary>
[Panel(Path)]
public sealed class UIPanel_GoalFogInfo_GoPanel : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_GoalFogInfo_Go";

    const int WinsForLevels = 5;

    readonly Way Button_Level;
    readonly Way Button_Shop;
    readonly Way Button_ElfBook;

    public UIPanel_GoalFogInfo_GoPanel() => Window("UI/Pluck/More", 860, close: closePanel, content: Wide(Column(Gap,
        Wide(Button_Level = new("1f5fa-fe0f", "UI/Pluck/Levels", () => Go(static () => LevelManager.ShowLevelPanel(null)))),
        Wide(Button_Shop = new("1f6cd-fe0f", "UI/Pluck/Shop", () => Go(static () => UIManager.Show(Doors.Shop, Doors.Eggs)))),
        Wide(Button_ElfBook = new("1f423", "UI/Pluck/Book", () => Go(Component_UIButtonEventHandler.DragonBookButton_Pressed))))));

    public override void OnRefresh()
    {
        // Either is enough: with 4 wins the row is still open if the home screen's level button is
        // active.
        Button_Level.IsOpen = LevelDataManager.GetNumLevelsWon() >= WinsForLevels || CommonUISystem.Instance.mainPanel.btn_Home_ChooseLevel.SceneObject.Active;
        Button_Shop.IsOpen = !UI_TutorManager.IsPending(TutorStep.Tip_ItemStore);
        Button_ElfBook.IsOpen = !UI_TutorManager.IsPending(TutorStep.Tip_DragonBook);
    }

    void closePanel() => UIManager.Instance.CloseUIPanel(this);

    void Go(Action there)
    {
        // The panel is closed first, so whatever the way opens comes after it.
        closePanel();
        there();
    }

    /// <summary>One of them.</summary>
    sealed class Way : UIAssembly
    {
        readonly Action _go;
        readonly string _term;
        readonly UIEntry _entry;
        readonly UIButton _button;

        public Way(string picture, string term, Action go)
        {
            (_go, _term) = (go, term);
            Whole = _entry = new(Icon(picture, 100, 4), below: null, _button = Button(Green, "UI/ScoreGuide/Goto", Press, 200));
        }

        public bool IsOpen
        {
            get;
            set
            {
                field = value;
                // The constructor sets no title, so a row gets its words only here, looked up anew
                // at each assignment, even of the same value.
                _entry.Title.Text = Terms.Find(_term);
                _button.Tone = value ? Green : Grey;
            }
        }

        void Press()
        {
            // Grey is only a colour: the button still takes presses, so the lock is checked here.
            if (IsOpen) _go();
            else UIManager.ShowUIFloatingText(Terms.Find("UIGoalFogInfo/Tip_FunctionUnlock"));
        }
    }
}
