/*
 * Tells the player which thing the fog is waiting for, and can lead him to it in the island's
 * discovery. Open wraps the piece in Data, whose Path names this panel, and InitFromDefinition
 * takes it out again and fills the widgets. Both buttons go through Event_Close, so the lesson on
 * fog moves on whichever of them is tapped.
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
    readonly UIButton btn_discovery;

    /// <summary>
    /// Null until InitFromDefinition has run, and kept after closing.
    /// </summary>
    MatchObjectDefinition? _piece;

    public UIPanel_DemonIsland_CloudLockInfo() => Window("UI/CloudLockInfo/Title", 860, close: Event_Close, content: Column(Far,
        Wide(Row(Far, CommonIconItem, Fill(_words))), btn_discovery = Button(Green, "UI/CloudLockInfo/Check", Event_CheckDiscovery, 300)));

    public static void Open(MatchObjectDefinition piece) => UIManager.Show(new Data(piece));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // The cast demands a Data; any other definition throws here.
        _piece = ((Data)definition).Piece;
        CommonIconItem.InitIcon(_piece.PrefabName, 0);
        _words.Text = Terms.Say("UI/DemonIsland/FogUnlockTip", _piece.Name);
        // During a lesson the button would lead the player away from it, and a piece that the
        // island's discovery doesn't display has nothing to be looked up.
        btn_discovery.SceneObject.Active = !UI_TutorManager.IsTutoring && UIPanel_Discovery_Island.ShouldDisplayInIslandDiscovery(_piece);
    }

    void Event_CheckDiscovery()
    {
        // Closes first, so that the lesson has moved on before the discovery opens.
        Event_Close();
        if (_piece is not null) UIManager.Show(new DiscoveryMenuNewIslandDefinition(_piece));
    }

    void Event_Close()
    {
        UIManager.Instance.CloseUIPanel(this);
        if (UI_TutorManager.currentTutorStep == TutorStep.Tip_DemonIsland_EvilFog) UI_TutorManager.GoNextTutor();
    }

    public sealed class Data(MatchObjectDefinition piece) : ModalDialogDefinition(Path)
    {
        public MatchObjectDefinition Piece { get; } = piece;
    }
}
