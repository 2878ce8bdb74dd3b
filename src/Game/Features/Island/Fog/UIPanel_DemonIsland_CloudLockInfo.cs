/*
 * Tells the player which thing must be found before a fog can be cleared, and what clearing it
 * then costs. Open wraps both in a Data, which UIManager.Show takes, and InitFromDefinition
 * unpacks it to fill the window. Both buttons end in Event_Close, which can also move a lesson on.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Fog of the island waits for a thing that the player hasn't made yet.</summary>
[Panel(Path)]
public sealed class UIPanel_DemonIsland_CloudLockInfo : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_DemonIsland_CloudLockInfo";

    readonly UICommonIconItem CommonIconItem = new(210, isBest: true);
    readonly UILabel _words = Text(left: true);
    readonly UILabel _horns = Text(size: Lead, left: true);
    readonly Widget _price;
    readonly UIButton btn_discovery;

    /// <summary>
    /// Kept from InitFromDefinition so that the discovery button still knows the thing when it is
    /// pressed.
    /// </summary>
    MatchObjectDefinition? _piece;

    public UIPanel_DemonIsland_CloudLockInfo() => Window("UI/CloudLockInfo/Title", 860, close: Event_Close, content: Column(Far,
        Wide(Row(Far, CommonIconItem, Fill(Column(Gap, _words, _price = Wide(Row(Near, Icon("1f4ef", 70, 4), Fill(_horns))))))), btn_discovery = Button(Green, "UI/CloudLockInfo/Check", Event_CheckDiscovery, 300)));

    /// <param name="horns">What it costs when the thing has been found.</param>
    public static void Open(MatchObjectDefinition piece, int horns) => UIManager.Show(new Data(piece, horns));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>
    /// Expects the Data that Open made; any other definition fails at the cast. With 0 horns the
    /// whole price row is hidden.
    /// </summary>
    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        (_piece, int horns) = (Data)definition;
        CommonIconItem.InitIcon(_piece.PrefabName, 0);
        _words.Text = Terms.Say("UI/DemonIsland/FogUnlockTip", _piece.Name);
        (_horns.Text, _price.SceneObject.Active) = ($"{horns}", horns > 0);
        // Hidden during lessons, so the player can't leave for another page, and when the thing
        // has no page to show.
        btn_discovery.SceneObject.Active = !UI_TutorManager.IsTutoring && Feature.FindPage(_piece) is not null;
    }

    void Event_CheckDiscovery()
    {
        Event_Close();
        if (_piece is not null) Feature.FindPage(_piece)?.Invoke();
    }

    void Event_Close()
    {
        UIManager.Instance.CloseUIPanel(this);
        // In this lesson, closing the window is what takes the player to the next step.
        if (UI_TutorManager.currentTutorStep == TutorStep.Tip_DemonIsland_EvilFog) UI_TutorManager.GoNextTutor();
    }

    public sealed class Data(MatchObjectDefinition piece, int horns) : ModalDialogDefinition(Path)
    {
        public void Deconstruct(out MatchObjectDefinition wanted, out int price) => (wanted, price) = (piece, horns);
    }
}
