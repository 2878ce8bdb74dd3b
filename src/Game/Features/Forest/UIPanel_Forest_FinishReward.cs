using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Shows what a climb has brought. It is the player's already, and on its way home.</summary>
[Panel(Path)]
public sealed class UIPanel_Forest_FinishReward : PopupUIBase
{
    public const string Path = "Prefabs/Plume/Forest/UIPanel_Forest_FinishReward";

    readonly UILabel _title, _note = Text(size: Lead);
    readonly Grid grid_finishRewards = Grid(6, Gap);

    public UIPanel_Forest_FinishReward() => _title = Window("", 1180, close: Click_Close, tone: Yellow, isFeast: true, content: Column(Far,
        _note, Plate(Scroll(grid_finishRewards, 460)), Button(Green, "UI/Forest/Home", Click_Close, 360)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <param name="isReissue">It is about an earlier climb.</param>
    public static void Open(IReadOnlyDictionary<string, int> bag, bool isReissue)
    {
        if (bag.Count > 0 && UIManager.Instance.OpenUIPanel(Path, UILayer.Normal) is UIPanel_Forest_FinishReward panel) panel.Show(bag, isReissue);
    }

    /// <summary>It is about an earlier climb, whose forest has closed meanwhile.</summary>
    public void SetReissueRewards() => Show(ForestManager.ClaimLastRewards(), isReissue: true);

    void Show(IReadOnlyDictionary<string, int> bag, bool isReissue)
    {
        (_title.Text, _note.Text) = (Terms.Find(isReissue ? "UI/Forest/Left" : "UI/Forest/Arrived"), Terms.Find(isReissue ? "UI/Forest/LeftNote" : "UI/Forest/ArrivedNote"));
        grid_finishRewards.Clear();
        foreach (var (thing, count) in ForestBag.Sort(bag)) grid_finishRewards.Add(new UIPrize(140).Show(thing, count));
    }

    void Click_Close() => UIManager.Instance.CloseUIPanel(this);
}
