using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What waits at the top of the tree: shown to whoever sets out, and given to whoever arrives.</summary>
[Panel(Path)]
public sealed class UIPanel_Forest_50Reward : PopupUIBase
{
    public const string Path = "Prefabs/Plume/Forest/UIPanel_Forest_50Reward";

    const float SecondsToLook = 5.2f;

    /// <summary>On the way up one sees that there are many, and that it takes all day. More of them would rush past, and flicker.</summary>
    const int FloorsPassed = 3;
    const float SecondsAFloor = 1;

    readonly TreeView _tree;
    readonly Column _prizes = Column(Far);
    readonly Row finalRewards = Row(Gap);
    readonly UIRibbon _title = Ribbon("UI/Forest/Top", Yellow, 640);
    readonly UILabel lab_bigRewardName = Label("", Headline, White, Night), _hint = Label("", Lead, Tints.Rgb(0xFFEFB8), Night);
    readonly UIConfetti _confetti = new();

    bool isPreview, _canGo, _stands;

    public UIPanel_Forest_50Reward()
    {
        _tree = new(mainContainer, Space(0));
        Pin(mainContainer, .5f, .5f, new Backdrop(1, static (canvas, place) => canvas.DrawColor(Night.WithAlpha(150))) { Tapped = Take, IsSolid = true });
        Pin(mainContainer, .5f, .45f, new UIFeast());
        foreach (var widget in (Widget[])[_title, finalRewards, lab_bigRewardName, _hint]) _prizes.Add(widget);
        Pin(mainContainer, .5f, .5f, _prizes);
        Pin(mainContainer, .5f, .5f, _confetti);
    }

    /// <summary>From then on they stay: whoever has looked closer at one of them finds all where they were.</summary>
    bool AreShown => _prizes.SceneObject.ActiveInTree;

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>It goes on by itself, or with a tap.</summary>
    public override void GoBack() => Take();

    /// <summary>The player has only just set out.</summary>
    public void SetPreview()
    {
        isPreview = true;
        _tree.Show(floor: 1);
    }

    public override void OnRefresh()
    {
        if (!isPreview) _tree.Show(ForestRun.Top);
        ShowPrizes(isShown: false);
    }

    public override void OnShowEnd()
    {
        if (_stands) return;
        _stands = true;
        StartRoutine(isPreview ? WaitToEnterGame() : WaitToShowRewards());
    }

    protected override void OnDisabled() => _stands = false;

    IEnumerator<Wait?> WaitToEnterGame()
    {
        var way = Climb();
        while (!AreShown && way.MoveNext()) yield return way.Current;
        for (float left = SecondsToLook; left > 0; left -= Clock.FrameTime)
        {
            yield return null;
            if (UIManager.GetLastShowingUI() != this) left = SecondsToLook; // he reads about one of them, and then looks at the others
        }
        UIManager.Instance.OpenUIPanel(UIPanel_Forest_Activity.Path, UILayer.Normal, ShowUIType.ReplaceFirst);
    }

    /// <summary>Up the whole tree, and in at the last door.</summary>
    IEnumerator<Wait?> Climb()
    {
        yield return Wait.Seconds(.5f);
        for (int floor = 1; floor <= FloorsPassed; floor++)
        {
            _tree.Climb(SecondsAFloor, floor * ForestRun.Top / FloorsPassed);
            yield return Wait.Seconds(SecondsAFloor);
        }
        _tree.Enter(2.5f);
        yield return Wait.Seconds(2.5f);
        _tree.Arrive(.6f);
        yield return Wait.Seconds(.6f);
        Show();
    }

    IEnumerator<Wait?> WaitToShowRewards()
    {
        if (!AreShown)
        {
            yield return Wait.Seconds(.5f);
            Sounds.Play("popup_new_level");
            Show();
            yield return Wait.Seconds(1.4f);
        }
        _canGo = true;
    }

    void Show()
    {
        if (ForestManager.Run is not { } run) return;
        finalRewards.Clear();
        foreach (string prize in ForestRun.TopPrizes)
        {
            string name = ForestPrefabConfig.GetForestObjPrefabName(run.Forest.type, prize);
            bool isGreat = prize == ForestRun.GreatPrize;
            finalRewards.Add(isGreat ? Over(new UISun(300), .5f, .5f, new UIPrize(220).Show(name, 1)) : new UIPrize(160).Show(name, 1));
            if (isGreat) lab_bigRewardName.Text = MatchObjectDefinition.Definitions.GetValueOrDefault(name)?.Name ?? "";
        }
        _hint.Text = Terms.Find(isPreview ? "UI/Forest/TopNote" : "UI/Forest/TopTap");
        ShowPrizes(isShown: true);
        _prizes.SceneObject.Scale = new(.3f);
        Tween.Scale(_prizes.SceneObject, "Pop", .4f, Vector2.One, Ease.OutBack);
    }

    /// <summary>Until then, the tree is all there is.</summary>
    void ShowPrizes(bool isShown)
    {
        foreach (var part in mainContainer.Children.Skip(2)) part.Active = isShown;
        _confetti.SceneObject.Active = isShown && !isPreview;
    }

    /// <summary>All of it is his, together with his bag.</summary>
    void Take()
    {
        if (!_canGo) return;
        _canGo = false;
        var bag = ForestManager.Finish();
        UIManager.Instance.CloseAllUI(progressCB: false);
        UIPanel_Forest_FinishReward.Open(bag, isReissue: false);
    }
}
