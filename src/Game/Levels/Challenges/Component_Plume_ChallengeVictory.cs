/*
 * Shows the prize of a challenge just won and takes the player's answer: one copy, or two for
 * premium currency. OnRefresh fills the panel from the current level and clears _isAnswered; the
 * two buttons test that flag and _reward before a deal is made. Both answers count the win through
 * Give, inside a Deal, and end in Leave, which closes the panel after a delay and then tells the
 * level. Without a prize OnRefresh goes straight to Leave, and no win is counted here.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A challenge is won: its prize, which can be had twice for dew.</summary>
[Panel(Path)]
public sealed class Component_Plume_ChallengeVictory : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ChallengeVictory";
    /// <summary>
    /// Doubling waits longer, so that the slide of .2 seconds and the burst can be seen before the
    /// panel goes.
    /// </summary>
    const float SecondsAfterContinue = .5f, SecondsAfterDouble = 2;

    readonly UIStars _stars = new(90);
    readonly UIPrize DrawnObjectIcon = new(220);
    readonly UIPrize DoubledDrawnObjectIcon = new(220);
    readonly UILabel RewardDescription = Label("", Lead);
    readonly UILabel RewardSubdescription = Label("", Body, Soft);
    readonly UILabel TimeElapsedLabel = Label("", Body);

    /// <summary>Its other prizes are still to be won.</summary>
    readonly UILabel _again = Text(size: Body, color: Soft);
    readonly UIPrice DoubleBtn;
    readonly UIButton ContinueBtn;
    readonly Widget _answers;
    MatchObjectDefinition? _reward;
    /// <summary>
    /// Set in Leave and not by the tap itself: a deal that fails leaves the question open for
    /// another try.
    /// </summary>
    bool _isAnswered;

    public Component_Plume_ChallengeVictory()
    {
        DoubleBtn = new(OnDoubleRewardsClicked, 320);
        Window("UI/Challenge/Won", 860, isFeast: true, tone: Red, content: Column(Gap,
            _stars, Row(Near, Icon("23f0", 50, 3), TimeElapsedLabel), _again,
            Over(Over(new UISun(330), .5f, .5f, DoubledDrawnObjectIcon), .5f, .5f, DrawnObjectIcon),
            RewardDescription, RewardSubdescription,
            _answers = Row(Gap, ContinueBtn = Button(Paper, "UI/Challenge/One", OnOKClicked, 320), DoubleBtn)));
    }

    static Level? Here => Game.CurrentLevel;

    /// <summary>
    /// While this holds, Price is 0 and the second copy costs nothing.
    /// </summary>
    static bool IsFirst => Here is { } level && BringHomeOffer.IsDoubled(level.Data);

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        _isAnswered = false;
        if (Here?.Data.GetChallengeV2Data()?.Reward is not { } reward)
        {
            // With nothing to give there is nothing to ask: this marks the panel as answered,
            // hides the buttons and closes it.
            Leave(SecondsAfterContinue);
            return;
        }
        _reward = reward;
        Sounds.Play(static it => it.SFX_ShowChallengeRewards);
        DrawnObjectIcon.Show(reward.PrefabName, 1);
        DoubledDrawnObjectIcon.Show(reward.PrefabName, 1);
        // Both pictures lie on the same spot; the second stays invisible until ShowBoth moves them
        // apart.
        DoubledDrawnObjectIcon.Alpha = 0;
        RewardDescription.Text = reward.Name;
        RewardSubdescription.Text = reward is MonsterDefinition ? Terms.Join("{0} {1}", reward.DragonPower, Terms.Find("Script/DragonPower")) : "";
        RewardSubdescription.SceneObject.Active = reward is MonsterDefinition;
        TimeElapsedLabel.Text = Component_Plume_LevelTimer.FormatTimeSpan(MathF.Max(0, ChallengeLevelController.TotalTimeTaken));
        _stars.Won = Here!.Data.StarsOfThisWin;
        // Stars that remain after this win: with 3 to show and 1 won, left is 2 and the line
        // appears; with 3 won it is 0 and the line is hidden.
        int left = LevelManager.GetDisplayStarsNum(Here.Data) - _stars.Won;
        _again.SceneObject.Active = left > 0;
        _again.Text = Terms.Say("UI/Challenge/Again", left);
        RefreshGemCost();
        if (IsFirst) UI_TutorManager.Teach("prize");
    }

    /// <summary>
    /// The premium button of the main panel comes to the front for as long as this panel is open;
    /// OnHideBegin puts it back.
    /// </summary>
    public override void OnShowBegin() => CommonUISystem.Instance.mainPanel.SetPremiumBtnDepth(showFront: true, enableBtn: true);

    public override void OnHideBegin() => CommonUISystem.Instance.mainPanel.SetPremiumBtnDepth(showFront: false, enableBtn: true);

    /// <summary>
    /// Going back takes the single prize, so the win is counted on this way too.
    /// </summary>
    public override void GoBack() => OnOKClicked();

    /// <summary>Call it again when the purse has changed.</summary>
    public void RefreshGemCost()
    {
        if (Price == 0) DoubleBtn.Say("UI/Challenge/TwoFree", Green);
        else DoubleBtn.Ask(CurrencyID.Premium, Price, "UI/Challenge/OneMore");
    }

    /// <summary>
    /// 0 while the first doubling is free, but also without a level, without challenge data or with
    /// a cost of 0 there. In each case the second copy is given without the question of AskToBuy.
    /// </summary>
    static int Price => IsFirst ? 0 : Here?.Data.GetChallengeV2Data()?.RewardDupeCostGems ?? 0;

    /// <summary>One choice counts for each win, however often it is made while the panel closes.</summary>
    void OnOKClicked()
    {
        // The deal comes last in the condition, so it isn't tried once an answer stands. If it
        // returns false, Leave is skipped and the buttons keep working.
        if (_isAnswered || _reward is null || !Deal.Close(() => Give(1))) return;
        Leave(SecondsAfterContinue);
    }

    void OnDoubleRewardsClicked()
    {
        if (_isAnswered || _reward is null) return;
        if (Price == 0) TakeBoth();
        else UI_BringHomeReward_Item.AskToBuy(_reward, Price, TakeBoth);
    }

    void TakeBoth()
    {
        // Tested again, because AskToBuy gets this method as a callback, and the player may have
        // answered otherwise by then.
        if (_isAnswered || _reward is null) return;
        // Price and IsFirst are read before the deal, since Give counts the win and may change
        // what they rest on. So the sum that is paid is also the one that is recorded and tracked.
        int price = Price;
        bool isFirst = IsFirst;
        if (!Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.DOUBLE_REWARD, () => Give(2), _reward))
        {
            Currencies.ShowNotEnoughPremiumCurrency();
            return;
        }
        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.LevelDoubleReward, price);
        // Notes the level whose free doubling was used; a doubling that was paid for leaves the
        // note as it was.
        if (isFirst) Prefs.SetInt(BringHomeOffer.TakenReward, Here!.Data.LevelIndex);
        ShowBoth();
        QVAnalyticsHelper.BackEndTrackEventChallengeFinishDiamondSpend(Here!.Data.trackEventLevelID, price);
        Leave(SecondsAfterDouble);
    }

    void Give(int count) => Here!.CountWin(Enumerable.Repeat(_reward!.PrefabName, count));

    /// <summary>
    /// Each picture moves 130 to its own side, which puts their centres 260 apart; at a size of 220
    /// that leaves 40 between them.
    /// </summary>
    void ShowBoth()
    {
        const float Seconds = .2f, Way = 130;

        DoubledDrawnObjectIcon.Alpha = 1;
        Tween.Move(DoubledDrawnObjectIcon.SceneObject, "Part", Seconds, DoubledDrawnObjectIcon.SceneObject.LocalPosition + new Vector3(Way, 0, 0), Ease.InQuad);
        Tween.Move(DrawnObjectIcon.SceneObject, "Part", Seconds, DrawnObjectIcon.SceneObject.LocalPosition - new Vector3(Way, 0, 0), Ease.InQuad);
        Sounds.Play(static it => it.SFX_Challenge_DoubleReward);
        OrrinTween.ShakeCamera(2);
        UIEffect.Play("ParticleRoot_StarSlam", DrawnObjectIcon.SceneObject);
    }

    void Leave(float seconds)
    {
        _isAnswered = true;
        // This just makes the buttons invisible; it is _isAnswered that turns further taps away.
        _answers.Alpha = 0;
        // Kept now, because Here would be read anew when the delay is over and could be another
        // level or none.
        var level = Here;
        DelayInvoke.DelayDo(() =>
        {
            UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
            level?.BringHomeMenuDone();
        }, seconds);
    }
}
