/*
 * Builds the quiz page once and refills it from FunQAManager's static state whenever
 * RefreshFunQAPanel runs, which has to happen before anything can be chosen. A tap on an answer
 * goes to Choose, which marks it and enables the submit button. Event_SubmitAnswer then hands the
 * result to Answer, which pays and saves, and refreshes the page from what was saved. A right
 * answer also starts a routine that fades the streak tip in and out.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.FunQAManager;

namespace Corvalis.Brambleton;

/// <summary>The question of the week. Whoever answers well several weeks in a row gets something besides.</summary>
public sealed class FriendQuizPage : UIAssembly
{
    const float TrackWidth = 560, SecondsOfTip = 3, TimeToFade = .5f;
    const string Fading = "Fade";

    readonly UISpeech questionText = new(new UIPortrait(150) { Face = "1f438" }, 1130);
    readonly Grid answerGrid = Grid(2, Gap);
    readonly List<UI_FunQA_Item> FunQaItems = [];
    readonly UIButton SubmitBtn;
    readonly Surface rewardContainer;
    readonly Column _streak = Column(0);
    readonly Widget rewardMask = UIPrize.TickMark(44);

    /// <summary>Stands over the end of the bar.</summary>
    Widget? ComboIndexTip;
    Routine? comboCo;

    public FriendQuizPage(float height)
    {
        SubmitBtn = Button(Green, "UI/Quiz/Submit", Event_SubmitAnswer, 300, height: 104);
        var share = Round(Blue, Icon("1f465", 34, 0), static () => Links.TryOpenPage(PublisherSettings.GroupPage), 56);
        share.SceneObject.Active = PublisherSettings.GroupPage != "";
        var answer = Column(Near, new UICountdown(static () => SecondsLeft), Row(Near, SubmitBtn, Round(Blue, "?", Event_FunQARuleClick, 56), share));
        rewardContainer = Wide(Plate(Row(Far, Sized(Text("UI/Quiz/Streak"), 190), _streak, Over(Round(Yellow, Icon("1f381", 60, 3), Event_ChestOpenClick, 96), .9f, .9f, rewardMask), answer)));
        questionText.Words.Style = questionText.Words.Style with { Size = Lead };
        Whole = Sized(Column(0, questionText, Fill(Space(0)), Wide(answerGrid), Fill(Space(0)), rewardContainer), height: height);
    }

    public void RefreshFunQAPanel()
    {
        UpdateNewQA();
        // The clock flag comes first because UpdateNewQA returns early without server time and
        // leaves openNow from an earlier call. openNow is true only with a question, so TodayQA is
        // not null below.
        bool isAsked = serTimeUpdate && openNow && !finishedThisWeek;
        questionText.Words.Text = isAsked ? TodayQA!.Question : !serTimeUpdate ? Terms.Find("UI/Quiz/NoNet") : finishedThisWeek ? Thanks() : Terms.Find("UI/Quiz/Missed");
        answerGrid.Clear();
        FunQaItems.Clear();
        if (isAsked)
        {
            for (int i = 0; i < TodayQA!.AlternativesCount; i++) FunQaItems.Add(new(TodayQA, i, Choose));
            // OrderSort gives each answer its place: with 2;0;1 the right answer, index 0, stands
            // third, and the grid shows answers 1, 2, 0. FunQaItems itself stays in the question's
            // order.
            foreach (var answer in FunQaItems.OrderBy(static it => OrderSort[it.answerIndex])) answerGrid.Add(answer);
        }
        (SubmitBtn.SceneObject.Active, SubmitBtn.IsEnabled) = (isAsked, false);
        rewardContainer.SceneObject.Active = serTimeUpdate;
        rewardMask.SceneObject.Active = getRewardThisWeek;
        // Built anew each time, since the stops change with the saved flags: at a row of 5, the
        // prizes at 3 and 5 are taken and the one at 10 is still coming.
        var track = new UITrack(Yellow, TrackWidth, Stop(3, ComboReward1, GetComboReward1), Stop(5, ComboReward2, GetComboReward2), Stop(10, ComboReward3, GetComboReward3)) { Value = comboIndex };
        var tip = Label("", Small);
        tip.Text = Terms.Say("UI/Friend_QuizRule_StreakTip", comboIndex);
        ComboIndexTip = Shells.Tooltip(tip);
        ComboIndexTip.Alpha = 0;
        _streak.Clear();
        _streak.Add(Over(track, track.Filled, 0, ComboIndexTip, dy: -20));

        static (int, UIPrize) Stop(int weeks, string reward, bool isTaken) => (weeks, new UIPrize(104).Show(reward, 1, isTaken ? PrizeState.Taken : PrizeState.Coming));
    }

    /// <summary>Also tells those who have missed the notice whether they were right.</summary>
    static string Thanks() => TodayQA is { Type: FunQAType.Single, Answers: [var right, ..] } ? Terms.Say(getRewardThisWeek ? "UI/Quiz/Right" : "UI/Quiz/Answer", Terms.Find(right)) : Terms.Find("UI/Quiz/Done");

    void Choose(UI_FunQA_Item chosen)
    {
        foreach (var answer in FunQaItems) answer.isSelected = answer == chosen;
        SubmitBtn.IsEnabled = true;
    }

    void Event_SubmitAnswer()
    {
        var chosen = FunQaItems.Find(static it => it.isSelected);
        if (!chosen || TodayQA is not { Type: not FunQAType.None } question) return;
        // A Custom question has no wrong answer, so whatever is sent counts as right; otherwise
        // only the question's first answer does.
        bool isOwn = question.Type == FunQAType.Custom, isRight = isOwn || chosen.isCorrectAnswer;
        // Null means that nothing was due, say because the week closed while the page stood open.
        // Then nothing is tracked or announced, and the refresh below shows how things stand.
        if (Answer(isRight) is { } prizes)
        {
            QVAnalyticsHelper.TrackItems("trivia", isRight ? "player_true" : "player_false", 1);
            UIManager.ShowUIFloatingText(isRight ? Terms.Say("UI/Friend_CorrectAnswerTip", NamesOf(prizes)) : Terms.Find("UI/Friend_WrongAnswerTip"));
        }
        RefreshFunQAPanel();
        if (isRight) Event_ShowComboTip();
    }

    static string NamesOf(IEnumerable<RewardItemSystem.RewardID> prizes) =>
        string.Join(", ", prizes.Select(static it => MatchObjectDefinition.GetDefinition(it.name)?.Name).OfType<string>());

    /// <summary>Says for a moment how many weeks it has been.</summary>
    void Event_ShowComboTip()
    {
        // After a tenth right answer in a row the count is already back at 0, so no tip appears.
        if (comboIndex < 1) return;
        // Otherwise the earlier routine would fade out the new tip before its three seconds are
        // over.
        StopRoutine(comboCo);
        comboCo = StartRoutine(ShowComboTip());
    }

    IEnumerator<Wait?> ShowComboTip()
    {
        Fade(to: 1);
        yield return Wait.Seconds(SecondsOfTip);
        Fade(to: 0);
    }

    void Fade(float to)
    {
        // Held in a local, because a refresh replaces ComboIndexTip while the tween may still be
        // running on the old one.
        var tip = ComboIndexTip;
        if (!tip) return;
        float from = tip.Alpha;
        Tween.Value(tip.SceneObject, Fading, TimeToFade, share => tip.Alpha = float.Lerp(from, to, share));
    }

    /// <summary>Shows what a right answer may bring.</summary>
    static void Event_ChestOpenClick()
    {
        if (RewardGroup is { } prizes && UIManager.Instance.OpenUIPanel(UIPanel_ChestOpen_Common.Path, UILayer.Popup, hideOpenUI: false) is UIPanel_ChestOpen_Common preview)
            preview.UpdatePool(prizes, allowRepeat: false);
    }

    static void Event_FunQARuleClick() => UIManager.Instance.OpenUIPanel(UIPanel_Friend_QuizRules.Path, UILayer.Tip, hideOpenUI: false);
}
