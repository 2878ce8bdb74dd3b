using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells of the island's next pass.</summary>
[Panel(Path)]
public sealed class UIPanel_IslandBattlePass_Notice : PopupUIBase
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_DI_MergeChallenge_Notice";

    readonly UIIcon _target = Icon("1f338", 190, 8);
    readonly UILabel _title = Text(size: Lead), Tips = Text(color: Soft);
    readonly UICountdown TimeLeft;

    public UIPanel_IslandBattlePass_Notice()
    {
        TimeLeft = new(static () => (long)Pass.TimeLeft().TotalSeconds, "UI/Pass/Begins") { Ended = Event_OkayClicked };
        Window("HUD/BeachBag", 820, close: Event_OkayClicked, content: Column(Gap, Over(new UISun(260), .5f, .5f, _target), _title, Tips, TimeLeft));
    }

    static IslandBattlePassSystem Pass => IslandBattlePassSystem.Instance;

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>If the last one is over and owes nothing, it gives way at once.</summary>
    public override void OnRefresh()
    {
        if (Prefs.HasKey(Consts.IBP_Reclaim)) Pass.CheckReclaim();
        else Pass.BeginNext(); // nobody has looked at the last one
        if (Pass.BattlePassDataGroup is not { } next) return;
        (_target.Picture, string tip) = PassTargets.Of(next);
        (_title.Text, Tips.Text) = (Terms.Find(next.Key_Title), Terms.Find(tip));
    }

    /// <summary>What the last one owes comes first.</summary>
    public override void OnShowEnd()
    {
        if (Pass.CheckReclaim()) UIManager.Instance.OpenUIPanel(UIPanel_IslandBattlePass.Path, UILayer.Normal);
    }

    void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
