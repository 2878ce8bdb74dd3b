/*
 * Lets the player pick rewards from a pool, up to a limit, and hands the picks back when he closes
 * the panel. Open is the way in: it opens the panel at the given path and passes on the pool, the
 * former choice, the limit and the callback. Taps change only _chosen, and Refresh then redraws
 * the places above, the ticks and the button from it. The button and the window's own close both
 * end in Event_OnConfirm, so an unfinished choice is handed back too.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Here the player chooses what his pack will hold: above what he has, below what there is.</summary>
[Panel(Path), Panel(ChestPath)]
public sealed class UIPanel_BoosterPack_SelectPool : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_BoosterPack_SelectPool";
    public const string ChestPath = "Prefabs/Plume/PremiumShop/UIPanel_DeluxeOptionalChest_SelectPool";

    /// <summary>
    /// Only so many places are built above; a limit beyond 5 would leave choices with no place to
    /// show them.
    /// </summary>
    const int MostChoices = 5, InARow = 6;
    const float HeightOfPool = 470;

    /// <summary>
    /// These only show: Refresh passes canAdd: false, which hides their plus button, so their
    /// action is empty.
    /// </summary>
    readonly UI_BoosterPack_Item[] TopIconItems = [.. Enumerable.Range(0, MostChoices).Select(static _ => new UI_BoosterPack_Item(static () => { }, 120))];
    readonly Grid _pool = Grid(InARow, Gap);
    readonly UIScroll ScrollView;
    readonly UIButton _done;
    List<UI_BoosterPack_SelectPool_Item> SelectPoolItems = [];
    List<RewardItemSystem.RewardID> _chosen = [];
    Action<List<RewardItemSystem.RewardID>>? _confirmed;
    int _most;

    public UIPanel_BoosterPack_SelectPool() => Window("UI/Booster/Choose", 1080, close: Event_OnConfirm, content: Column(Far,
        Row(Gap, TopIconItems),
        ScrollView = Scroll(Column(0, Space(Near), _pool, Space(Near)), HeightOfPool),
        Row(Gap, Button(Paper, "UI/Booster/Again", Event_ResetBtnClicked, 260), _done = Button(Green, "Script/Button_Okay", Event_OnConfirm, 260))));

    /// <param name="confirmed">Called when he closes it, with what he has chosen by then.</param>
    public static void Open(
        string path, List<RewardItemSystem.RewardID> pool, List<RewardItemSystem.RewardID> chosen, int most, Action<List<RewardItemSystem.RewardID>> confirmed)
    {
        // With nothing to choose from, no panel opens and the callback isn't called; the caller's
        // choice stays as it was.
        if (pool.Count == 0) EngineLog.Error("UpdateSelectItemPool rewardGroupPool Data Error !");
        else if (UIManager.Instance.OpenUIPanel(path, UILayer.Tip, hideOpenUI: false) is UIPanel_BoosterPack_SelectPool panel)
            panel.UpdateSelectItemPool(pool, chosen, most, confirmed);
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    /// <summary>
    /// Of the former choice only what the pool still holds is kept. It is copied, so that taps
    /// don't change the caller's list before the panel closes.
    /// </summary>
    void UpdateSelectItemPool(
        List<RewardItemSystem.RewardID> pool, List<RewardItemSystem.RewardID> chosen, int most, Action<List<RewardItemSystem.RewardID>> confirmed)
    {
        (_most, _confirmed, _chosen) = (most, confirmed, [.. chosen.Where(pool.Contains)]);
        _pool.Clear();
        SelectPoolItems = [.. pool.Select(reward => new UI_BoosterPack_SelectPool_Item(reward, () => Event_ItemClicked(reward)))];
        foreach (var item in SelectPoolItems) _pool.Add(item);
        ScrollView.Offset = 0;
        Refresh();
    }

    /// <summary>What is chosen is put back; else it is taken, as long as there is a place for it.</summary>
    void Event_ItemClicked(RewardItemSystem.RewardID reward)
    {
        // Remove tells whether the reward was there, so one just put back isn't added again. With
        // a limit of 3 and three chosen, a tap on a fourth changes nothing; one of the three has
        // to go first.
        if (!_chosen.Remove(reward) && _chosen.Count < _most) _chosen.Add(reward);
        Refresh();
    }

    void Event_ResetBtnClicked()
    {
        _chosen.Clear();
        Refresh();
    }

    void Event_OnConfirm()
    {
        UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
        // The list itself is handed over, not a copy. The next opening starts a new one, so the
        // receiver's isn't changed by it.
        _confirmed?.Invoke(_chosen);
        // Dropped after the call, so that a second confirm can't report again.
        _confirmed = null;
    }

    void Refresh()
    {
        // With 2 chosen of 3, the first two places are filled, the third is empty and the last two
        // are hidden.
        for (int i = 0; i < MostChoices; i++)
        {
            TopIconItems[i].SceneObject.Active = i < _most;
            TopIconItems[i].Show(_chosen.ElementAtOrDefault(i), canAdd: false);
        }
        foreach (var item in SelectPoolItems) item.IsSelected = _chosen.Contains(item.Reward);
        // The colour only tells that the choice is complete; the button closes the panel either
        // way.
        _done.Tone = _chosen.Count == _most ? Green : Paper;
    }
}

/// <summary>Something to choose from: a tap takes it or puts it back, one on the question mark tells about it.</summary>
public sealed class UI_BoosterPack_SelectPool_Item : UIAssembly
{
    const float ThingSize = 136;

    readonly Widget Selected = UIPrize.TickMark(56);

    public UI_BoosterPack_SelectPool_Item(RewardItemSystem.RewardID reward, Action clicked)
    {
        Reward = reward;
        var thing = new UICommonIconItem(ThingSize);
        Whole = Over(Over(thing, .94f, .08f, Selected), .08f, .1f, Round(Blue, "?", thing.OnInfo, 44));
        // A number is passed on only for more than one: 5 stays 5, while 1 becomes 0.
        thing.InitIcon(reward.name, reward.count > 1 ? reward.count : 0);
        thing.Tapped = clicked;
    }

    public RewardItemSystem.RewardID Reward { get; }

    /// <summary>
    /// Only sets the tick; what is chosen is kept in the panel's _chosen.
    /// </summary>
    public bool IsSelected { set => Selected.SceneObject.Active = value; }
}
