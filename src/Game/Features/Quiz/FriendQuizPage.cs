/*
 * Lays out the quiz page: a spoken question, a grid of answers, and a plate with the streak, a
 * countdown and the submit button. The constructor builds the frame once; RefreshFunQAPanel fills
 * in question, answers and streak, and empties both containers first so that repeated calls don't
 * pile up entries.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The question of the week. Whoever answers well several weeks in a row gets something besides.</summary>
public sealed class FriendQuizPage : UIAssembly
{
    readonly UISpeech questionText = new(new UIPortrait(150) { Face = "1f438" }, 1130);
    readonly Grid answerGrid = Grid(2, Gap);
    readonly UIButton SubmitBtn;
    readonly Column _streak = Column(0);

    public FriendQuizPage(float height)
    {
        SubmitBtn = Button(Green, "UI/Quiz/Submit", Event_SubmitAnswer, 300, height: 104);
        var answer = Column(Near, new UICountdown(SampleEvent.SecondsLeft), Row(Near, SubmitBtn, Round(Blue, "?", Event_FunQARuleClick, 56)));
        var weeks = Wide(Plate(Row(Far, Sized(Text("UI/Quiz/Streak"), 230), _streak, answer)));
        // The style is copied with only its size changed, so the speech keeps its other text
        // settings.
        questionText.Words.Style = questionText.Words.Style with { Size = Lead };
        // The two filling spaces share the spare height, which keeps the answers between the
        // question above and the plate below.
        Whole = Sized(Column(0, questionText, Fill(Space(0)), Wide(answerGrid), Fill(Space(0)), weeks), height: height);
    }

    // A sample, until the rules fill it.
    public void RefreshFunQAPanel()
    {
        questionText.Words.Text = Terms.Find("Quiz/7/Question");
        answerGrid.Clear();
        // The answers appear in the order 2, 1, 3, and answer 1, in the middle, is the one shown
        // as chosen.
        foreach (int answer in (int[])[2, 1, 3]) answerGrid.Add(new UI_FunQA_Item($"Quiz/7/Answer{answer}", static () => { }) { isSelected = answer == 1 });
        _streak.Clear();
        // The value 4 lies past the mark at 3 and short of 5 and 10, so only the first prize is
        // shown as taken.
        _streak.Add(new UITrack(Yellow, 560,
            (3, new UIPrize(104).Show("Mystery_Egg_1_Nest", 1, PrizeState.Taken)), (5, new UIPrize(104).Show("Premium_4_Root", 1)),
            (10, new UIPrize(104).Show("Element_SoulEgg_6", 1))) { Value = 4 });
    }

    void Event_SubmitAnswer() { }

    void Event_FunQARuleClick() { }
}
