/*
 * Counts 3, 2, 1 at a second each, under stars that show which win is at stake. InitFromDefinition
 * sets the stars, OnShowBegin starts the count, and OnUpdate takes the frame time off until Show
 * is due with the next number. At 0 the word for go appears and the panel begins to close.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Three, two, one, go. Whoever reads a tip meanwhile misses nothing.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalChallengeCountdown : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ChallengeCountdown";

    const int From = 3;

    readonly UIStars _stars = new(120);
    readonly UILabel CountdownText = Label("", 260, White, Night);
    float _secondsLeft;
    /// <summary>
    /// 0 before the first Show and after the last; OnUpdate rests then, so closing is asked for
    /// once.
    /// </summary>
    int m_count;

    public Component_Plume_ModalChallengeCountdown()
    {
        Pin(mainContainer, .5f, .46f, new UIFeast());
        Pin(mainContainer, .5f, .46f, Column(Gap, _stars, CountdownText));
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    public void InitFromDefinition(ModalDialogDefinition definition) => _stars.Won = ((ModalDialogDefinition_ChallengeCountDown)definition).ChallengeIndex;

    public override void OnShowBegin() => Show(From);

    /// <summary>
    /// Empty on purpose of the count: going back can't skip it.
    /// </summary>
    public override void GoBack() { }

    protected override void OnUpdate()
    {
        // While a tip is showing no time is taken off, and the second goes on from where it stood.
        if (m_count == 0 || TomeTip.AnyTutorialShowing) return;
        _secondsLeft -= Clock.FrameTime;
        if (_secondsLeft > 0) return;
        // Show gives the new number a full second: 2 comes after one second, 1 after two, and 0
        // after three.
        Show(m_count - 1);
        if (m_count == 0) UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
    }

    void Show(int count)
    {
        (m_count, _secondsLeft) = (count, 1);
        CountdownText.Text = count > 0 ? $"{count}" : Terms.Find("Script/Challenge_Start_Go");
        OrrinTween.PunchScale(CountdownText.SceneObject, "Count", .3f, .3f);
    }
}

/// <summary>Counts down to the start of a challenge.</summary>
/// <param name="challengeIndex">From 1: the star that is at stake.</param>
public sealed class ModalDialogDefinition_ChallengeCountDown(int challengeIndex) : ModalDialogDefinition(Component_Plume_ModalChallengeCountdown.Path)
{
    public int ChallengeIndex => challengeIndex;
}
