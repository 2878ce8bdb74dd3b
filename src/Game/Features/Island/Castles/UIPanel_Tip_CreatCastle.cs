/*
 * Explains how the castle of a building site comes about, working backwards. InitFromDefinition
 * gets from the site to the castle it will become, then to the piece before it in the chain, and
 * then to the one before that. ShowHatchling adds the castle's first egg and what grows from it.
 * Parts of the picture for which the chain or the region has nothing are hidden.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>How a castle is made, and who may hatch in it.</summary>
[Panel(Path)]
public sealed class UIPanel_Tip_CreatCastle : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_Rules_CreatCastle";

    readonly UILabel label_title;
    /// <summary>What the houses of a castle are merged from.</summary>
    readonly UICommonIconItem[] leftPics = [new(78), new(78), new(78)];
    /// <summary>
    /// One picture for each source that a castle needs; all of them show the same piece.
    /// </summary>
    readonly UICommonIconItem[] middlePics = [.. Enumerable.Range(0, BuildObject.SourcesOfCastle).Select(static _ => new UICommonIconItem(128))];
    readonly Component_Plume_DrawnObjectIcon rightPic = new(240);
    readonly UICommonIconItem eggPic = new(120), monsterPic = new(140);
    /// <summary>
    /// Kept as fields so that each can be hidden as a whole, along with its arrow.
    /// </summary>
    readonly Row _hatchling, _merged;

    /// <summary>
    /// Null until InitFromDefinition finds the castle; the book button does nothing without it.
    /// </summary>
    MatchObjectDefinition? _castle;

    public UIPanel_Tip_CreatCastle()
    {
        // Both rows must exist before Window is called, since its content takes them in.
        _hatchling = Row(Gap, eggPic, Arrow(), monsterPic);
        _merged = Row(Gap, Column(Near, leftPics), Arrow());
        label_title = Window("", 1080, close: OnBtnCloseClicked, content: Column(Far,
            Text("UI/Castle/Recipe"),
            Wide(Plate(Row(Gap, _merged, Grid(2, Near, middlePics), Arrow(), Over(new UISun(270), .5f, .5f, rightPic)))),
            Row(Far, _hatchling, Button(Green, "UI/Castle/Book", OnBtnInfoClicked, 300))));
    }

    public static void Open(BuildObject site) => Open(site.Definition);

    public static void Open(MatchObjectDefinition site) => UIManager.Show(new CreateCastleTipModalDefinition(site), uiLayer: UILayer.PopupNear);

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // The definition passed in is that of the site; its DelayFinishTo names the castle that it
        // turns into.
        _castle = MatchObjectDefinition.GetDefinition(((CreateCastleTipModalDefinition)definition).def.DelayFinishTo);
        if (_castle is null) return;
        label_title.Text = _castle.Name;
        rightPic.Show(_castle.PrefabName);
        var piece = Show(middlePics, _castle);
        // In a chain A, B, castle, the middle pictures show B and the left ones A. If B is
        // missing, A isn't looked for; if either is missing, the left part goes.
        _merged.SceneObject.Active = piece is not null && Show(leftPics, piece) is not null;
        ShowHatchling(_castle);
    }

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        // Moves the tutorial on only if it is waiting at this very step; opening the panel at
        // another time leaves it alone.
        if (UI_TutorManager.currentTutorStep == TutorStep.Tip_DemonIsland_Castle1) UI_TutorManager.GoNextTutor();
    }

    static Widget Arrow() => Label("→", Hero, Soft);

    /// <returns>What comes before it in its chain. That is shown.</returns>
    static MatchObjectDefinition? Show(UICommonIconItem[] pictures, MatchObjectDefinition next)
    {
        if (DiscoveryChain.GetPreNotNullBegin(next) is not { } piece) return null;
        foreach (var picture in pictures) picture.InitIcon(piece.PrefabName, 0);
        return piece;
    }

    void ShowHatchling(MatchObjectDefinition castle)
    {
        var egg = MatchObjectDefinition.GetDefinition(PiecesMakingDefinition.GetEggPrefabName(castle, CategoryID.DIEgg1));
        var grown = egg is null ? null : DiscoveryChain.GetChainSiblingAtIndex(egg, 3);
        // An egg without its grown form would leave the arrow pointing at nothing, so the row
        // needs both.
        _hatchling.SceneObject.Active = egg is not null && grown is not null;
        if (!_hatchling.SceneObject.Active) return;
        eggPic.InitIcon(egg!.PrefabName, 0);
        monsterPic.InitIcon(grown!.PrefabName, 0);
    }

    void OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);

    void OnBtnInfoClicked()
    {
        if (_castle is not null) Feature.FindPage(_castle)?.Invoke();
    }

    public sealed class CreateCastleTipModalDefinition(MatchObjectDefinition def) : ModalDialogDefinition(Path)
    {
        public MatchObjectDefinition def { get; } = def;
    }
}
