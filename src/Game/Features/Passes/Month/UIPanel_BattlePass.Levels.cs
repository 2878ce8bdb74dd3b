using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <remarks>New levels open one after the other, and what comes next looks in from the right until its level comes into view: the one in progress, else the next great prize.</remarks>
public sealed partial class UIPanel_BattlePass
{
    const float SecondsALevel = .45f, SecondsUntilClosed = 1.6f;

    /// <summary>However many levels open: nobody can leave meanwhile.</summary>
    const float MostSecondsOfLevels = 2.5f;

    const int LevelsBetweenGreatPrizes = 10;

    /// <summary>Beside them is room for what comes next.</summary>
    const int SeenCards = 6;

    readonly Component_Plume_DrawnObjectIcon RightLevelTagIcon = new(110);
    readonly UILabel RightTagLabel = Label(size: Lead);
    readonly UILabel LeftTagLabel = Label("", Lead, White, Yellow.Edge);
    Surface RightLevelTag = null!;
    UIButton LeftTag = null!;

    /// <summary>Up to this one, the player has seen the levels open.</summary>
    int _shownLevel;

    int _taggedLevel = -1;
    bool _isSettling;
    Routine? itemsAnimationUpgradingCoroutine;

    bool IsUnlocking => itemsAnimationUpgradingCoroutine is { IsDone: false };

    /// <summary>Opens the levels that were reached since he looked here last.</summary>
    public void PlayItemLevelUpgrade()
    {
        if (!IsUnlocking && _shownLevel < BattlePassActivity.GetCurrentLevel()) itemsAnimationUpgradingCoroutine = StartRoutine(ItemsAnimationUpgrading());
    }

    public override void OnHideBegin()
    {
        itemsAnimationUpgradingCoroutine?.Stop();
        itemsAnimationUpgradingCoroutine = null;
    }

    void SkipUnlocking()
    {
        OnHideBegin();
        _shownLevel = BattlePassActivity.GetCurrentLevel();
        RefreshData();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        ShowTags();
    }

    IEnumerator<Wait?> ItemsAnimationUpgrading()
    {
        Prefs.SetInt(Consts.BP_LastOpenLevel, BattlePassActivity.GetCurrentLevel());
        float pace = MathF.Min(SecondsALevel, MostSecondsOfLevels / (BattlePassActivity.GetCurrentLevel() - _shownLevel));
        yield return Wait.Seconds(pace);
        while (_shownLevel < BattlePassActivity.GetCurrentLevel())
        {
            _shownLevel++;
            scrollView.GlideTo(PlaceOf(_shownLevel), pace);
            RefreshItems();
            UIEffect.Play("ParticleRoot_ShopBuyImpact", Items[_shownLevel - 1].SceneObject);
            Sounds.Play("BpBook_RewardUpgrade");
            yield return Wait.Seconds(pace);
        }
        itemsAnimationUpgradingCoroutine = null;
        scrollView.GlideTo(PlaceOf(FirstSeenLevel));
        RefreshData();
    }

    /// <summary>The month is over: what is left comes now, and the next season begins. Who could have the golden prizes, too, is asked first.</summary>
    void Settle()
    {
        if (BattlePassActivity.IsGoldenRowLeft && BattlePassActivity.CanReceiveCount(countVIP: false) > 0)
        {
            UIPanel_BuyBP_Tips.Open();
            return;
        }
        EndSeason();
    }

    /// <summary>Gives what is due, and closes when it has flown to the boat.</summary>
    public override void EndSeason()
    {
        if (_isSettling) return;
        _isSettling = true;
        ReceiveAllUnlockedReward();
        CompetitionSeason.BeginNext();
        DelayInvoke.DelayDo(() =>
        {
            if (this && isShowUI) UIManager.Instance.CloseUIPanel(this);
            Turns.Ask(BattlePassSystem.Introduction);
        }, SecondsUntilClosed, ignoreTimeScale: true);
    }

    Widget TagsOver(Widget lanes)
    {
        RightLevelTag = new(static (canvas, place) => canvas.Frame(place, 34, 8), new(8, 14, 8, 12), Column(0, RightLevelTagIcon, RightTagLabel))
        {
            IsSolid = true,
            Tapped = () => scrollView.GlideTo(PlaceOf(_taggedLevel)),
        };
        LeftTag = Round(Yellow, LeftTagLabel, () => scrollView.GlideTo(PlaceOf(NextLevel)), 76);
        var withRoom = Row(0, lanes, Space(Room - SeenLength));
        return Over(Over(withRoom, 1, .24f, RightLevelTag, dx: -48), 0, .47f, LeftTag);
    }

    void ShowTags()
    {
        float first = scrollView.Offset / UI_BattlePassItem.Width, last = first + SeenLength / UI_BattlePassItem.Width;
        LeftTag.SceneObject.Active = first > NextLevel;
        int next = NextLevel > last ? NextLevel : ((int)last / LevelsBetweenGreatPrizes + 1) * LevelsBetweenGreatPrizes;
        if (next == _taggedLevel) return;
        _taggedLevel = next;
        RightLevelTag.SceneObject.Active = next <= BattlePassData.LEVEL_MAX;
        if (next > BattlePassData.LEVEL_MAX) return;
        RightLevelTagIcon.Show(BattlePassActivity.GetRewardPay(next)!.PrefabName);
        RightTagLabel.Text = $"{next}";
    }
}
