using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Shows what a prize may turn out to be. Whoever opens it says of which group.</summary>
[Panel(Path)]
public sealed class UIPanel_ChestOpen_Common : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_ChestOpen_Common";

    const float Length = 760;

    readonly Row mayDropGrid = Row(Gap);
    readonly UIScroll scrollView;

    RewardItemSystem.RewardGroup? rewardGroup;
    Routine? _peek;

    public UIPanel_ChestOpen_Common()
    {
        scrollView = Scroll(mayDropGrid, Length, across: true);
        Window("UI/RandomItem", 900, close: Event_ClosePanel, content: Column(Far, Messenger(), scrollView));
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    /// <param name="allowRepeat">Else the first of each category speaks for all.</param>
    public void UpdatePool(RewardItemSystem.RewardGroup RewardGroup, bool allowRepeat)
    {
        if (rewardGroup == RewardGroup) return;
        rewardGroup = RewardGroup;
        mayDropGrid.Clear();
        var things = RewardGroup.groupData.FindAll(static it => it.type == nameof(RewardItemSystem.RewardType.Item) && it.name != "");
        var shown = allowRepeat ? null : ChestPreview.WithoutLike(things.Select(static it => it.name));
        foreach (var thing in things)
        {
            if (shown is not null && !shown.Remove(thing.name)) continue;
            var icon = new UICommonIconItem();
            icon.InitIcon(thing.name, thing.count, removeParticleSystems: true);
            mayDropGrid.Add(icon);
        }
    }

    public override void OnRefresh() => _peek = StartRoutine(Peek());

    public override void OnHideEnd() => _peek?.Stop();

    public void Event_ClosePanel() => UIManager.Instance.CloseUIPanel(this);

    /// <summary>Runs to the end and back, so that one sees that there is more.</summary>
    IEnumerator<Wait?> Peek()
    {
        yield return Wait.Seconds(.2f);
        scrollView.GlideTo(1);
        yield return Wait.Seconds(.7f);
        scrollView.GlideTo(0);
    }
}
