/*
 * Plays a merge in a loop: three equal things slide together and vanish, and their result stands
 * in the middle. InitFromDefinition has to come before OnRefresh, because it brings the name by
 * which the icons are chosen. OnRefresh starts the tween that calls Play, and OnRemove lets the
 * waiting lesson go on.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>Shows without words how something goes: things come together, and become another.</summary>
[Panel(Path)]
public sealed class UIPanel_BaseGuideAnim : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_BaseGuideAnim";

    /// <summary>
    /// Of the 2.6 seconds of a round the first is spent coming together; the result is seen for the
    /// other 1.6.
    /// </summary>
    const float Round = 2.6f, Together = 1, Size = 170, Way = 210;

    readonly UICommonIconItem[] _things = [new(Size), new(Size), new(Size)];
    readonly UICommonIconItem _result = new(Size * 1.3f, isBest: true);
    string animName = "";

    /// <summary>Goes on with the step that has opened it, if one has.</summary>
    Action? _next;

    public UIPanel_BaseGuideAnim()
    {
        Window("UI/GuideAnim/Title", 860, Column(Tokens.Far, new Stage([.. _things, _result]), Button(Tokens.Green, "Script/Button_GotIt", Event_OnBtnCloseClicked, 340)), Event_OnBtnCloseClicked);
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        _next = UI_TutorManager.NextFromHere();
        // With any other definition animName stays as it was, at first empty, and OnRefresh then
        // shows the simple merge.
        if (definition is UIPanelData_BaseGuideAnim data) animName = data.animName;
        else EngineLog.Error("vok> -,- UIPanelData_BaseGuideAnim data <as> error");
    }

    public override void OnRefresh()
    {
        var (thing, result) = animName == "MergeHeal" ? ("Vuzozuzazed_1", "Life_Essence_Root") : ("PlainGrass", "Vuzozuzazed_1");
        foreach (var it in _things) it.InitIcon(thing, 0);
        _result.InitIcon(result, 0);
        Tween.Value(_result.SceneObject, nameof(Play), Round, Play).Loops = true;
    }

    public override void OnShowBegin() => Sounds.Play("Horn_appear");

    /// <summary>A lesson that has shown it goes on.</summary>
    public override void OnRemove()
    {
        _next?.Invoke();
        Feature.Tell(static it => it.OnTipRead(Path));
    }

    void Play(float share)
    {
        // The share of the round becomes seconds, then progress: .25 gives .65, while .5 gives 1.3
        // and is cut to 1, which counts as merged.
        float together = Math.Clamp(share * Round / Together, 0, 1);
        bool isMerged = together >= 1;
        for (int i = 0; i < _things.Length; i++)
        {
            // The index sets the side: the things start at -210, 0 and 210, and all reach 0 as the
            // progress reaches 1.
            _things[i].SceneObject.LocalPosition = new((i - 1) * Way * (1 - Ease.InOut(together, Ease.InQuad)), 0, 0);
            _things[i].Alpha = isMerged ? 0 : 1;
        }
        _result.Alpha = isMerged ? 1 : 0;
    }

    void Event_OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this);

    /// <summary>All stand in its middle, until they are moved.</summary>
    sealed class Stage : Widget
    {
        readonly Widget[] _all;

        public Stage(Widget[] all) => _all = [.. all.Select(Hold)];

        /// <summary>
        /// 590 by 238: the outer things reach 210 + 85 to either side, and the result, 221 in size,
        /// fits the height.
        /// </summary>
        protected override Vector2 Measure(float room) => new(Way * 2 + UIPanel_BaseGuideAnim.Size, UIPanel_BaseGuideAnim.Size * 1.4f);

        protected override void Arrange(Vector2 size)
        {
            foreach (var it in _all) PutAround(it, size.X / 2, size.Y / 2);
        }
    }
}

/// <param name="animName">What it shows: "MergeHeal", or a simple merge.</param>
public sealed class UIPanelData_BaseGuideAnim(string animName) : ModalDialogDefinition(UIPanel_BaseGuideAnim.Path)
{
    public string animName { get; } = animName;
}
