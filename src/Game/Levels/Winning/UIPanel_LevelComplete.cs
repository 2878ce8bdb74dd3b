/*
 * Lays out the win popup and offers one method for each step of its show; the caller sets the
 * pace. ShowBanner clears what the last win left, and PrepareStars has to come before ShowMissing,
 * which copies the visibility of the stars. ShowScore opens the score row, SetScore feeds it the
 * counted points, and the two stamps follow. LetGoOn fades in the hint, whose alpha is also the
 * gate: GoBack sets IsDone only while it is above zero. Nothing here closes the panel.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The win: its stars fall one after another, the score counts up, and then a tap goes on. The level says when.</summary>
[Panel(Path)]
public sealed class UIPanel_LevelComplete : PopupUIBase
{
    /// <summary>
    /// The attribute and the lookup in CommonUISystem both use this constant, so they can't drift
    /// apart.
    /// </summary>
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_LevelComplete";

    readonly UIStars Win_Star_Container;
    /// <summary>
    /// Goes with _missedCounts by index: the constructor zips the two into one column per star, so
    /// both need the same length.
    /// </summary>
    readonly Component_Plume_DrawnObjectIcon[] _missed = [new(76), new(76), new(76)];
    readonly UILabel[] _missedCounts = [Label("", Body, White, Night), Label("", Body, White, Night), Label("", Body, White, Night)];
    readonly UIRibbon Headline_LevelCompleteBanner;
    readonly UILabel _level = Label("", Headline, White, Night);
    readonly UILabel Win_Label_YourScore = Label("", Headline, White, Night);
    readonly UILabel Win_Label_HighScore = Label("", Headline, White, Night);
    readonly Row Win_AllScoreContainer;
    readonly UIBadge Win_NewHighScoreStamp = Badge("", 50);
    readonly UIBadge Win_PlayerScoreQualityStamp = Badge("", 50);
    readonly UILabel _starsLeft = Label("UI/Win/Stars", Body, White, Night);
    readonly UILabel tapToContinue = Label("UI/Win/GoOn", Lead, Tints.Rgb(0xFFEFB8), Night);
    readonly UIConfetti _confetti = new();

    public UIPanel_LevelComplete()
    {
        Pin(mainContainer, .5f, .46f, new UIFeast());
        // The fields are assigned inside the nested calls, so the order of the arguments is the
        // order from top to bottom.
        Pin(mainContainer, .5f, .46f, Column(Gap,
            Win_Star_Container = new(200, [.. _missed.Zip(_missedCounts, static (goal, count) => Column(0, goal, count))]), Headline_LevelCompleteBanner = Ribbon("UI/Win/Title", Red, 860, size: Hero), Space(4), _level,
            Win_AllScoreContainer = Row(Gap,
                Over(Score("UI/Win/Score", Win_Label_YourScore), .5f, 1, Win_PlayerScoreQualityStamp),
                Over(Score("UI/Win/Best", Win_Label_HighScore), .5f, 1, Win_NewHighScoreStamp)),
            Space(0), _starsLeft, tapToContinue));
        Pin(mainContainer, .5f, .5f, _confetti);
        bgMaskBtn.Tapped = GoBack;
    }

    /// <summary>Whether the player has seen enough.</summary>
    public bool IsDone { get; private set; }

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Cycle);

    public void ShowBanner(string level)
    {
        // GoBack can only turn this on, so without the reset a panel that is shown again would
        // start out done.
        IsDone = false;
        _level.Text = level;
        Win_Star_Container.Won = 0;
        foreach (var goal in _missed) goal.SceneObject.Active = false;
        foreach (var count in _missedCounts) count.Text = "";
        (Win_Star_Container.Alpha, Win_AllScoreContainer.Alpha, _starsLeft.Alpha, tapToContinue.Alpha) = (0, 0, 0, 0);
        Win_NewHighScoreStamp.Text = Win_PlayerScoreQualityStamp.Text = "";
        UIEffect.Play("ParticleRoot_LevelCompleteHeadline", Headline_LevelCompleteBanner.SceneObject);
    }

    public void PrepareStars(bool hasStars, bool isChallenge)
    {
        Win_Star_Container.Alpha = hasStars ? 1 : 0;
        _starsLeft.Text = Terms.Find(isChallenge ? "UI/Challenge/Stars" : "UI/Win/Stars");
        // For a challenge the line shows at once if there are stars; for other wins it stays
        // hidden until ShowMissing.
        _starsLeft.Alpha = isChallenge ? Win_Star_Container.Alpha : 0; // its other stars aren't missing yet
    }

    /// <summary>One that is missing says how far he has come, and the first of them where they come from.</summary>
    /// <param name="number">From 1.</param>
    /// <param name="isLand">The player has just seen all of it wake, but by itself.</param>
    public void ShowMissing(int number, string picture, string count, bool isLand)
    {
        // Replaces the text from PrepareStars and stays for the stars that follow, even if they
        // come with isLand false.
        if (isLand) _starsLeft.Text = Terms.Find("UI/Win/OwnLand");
        _starsLeft.Alpha = Win_Star_Container.Alpha;
        // An empty picture skips Show and hides the icon, and so does a Show that returns false. A
        // number outside 1 to 3 throws.
        _missed[number - 1].SceneObject.Active = picture != "" && _missed[number - 1].Show(picture, anchorToBottomOfBounds: false);
        _missedCounts[number - 1].Text = count;
    }

    /// <param name="number">From 1.</param>
    public void StarSlam(int number)
    {
        Win_Star_Container.Slam(number);
        _confetti.Throw();
    }

    public void ShowScore(int highScore)
    {
        // Both labels are filled before the row fades in, so the numbers of an earlier win don't
        // appear with it.
        SetScore(0);
        Win_Label_HighScore.Text = $"{highScore:n0}";
        Tween.Value(Win_AllScoreContainer.SceneObject, "Appear", .25f, share => Win_AllScoreContainer.Alpha = share);
    }

    /// <summary>
    /// Takes the total so far, not a step: 12345 reads 12,345 where the culture groups with commas.
    /// </summary>
    public void SetScore(int points) => Win_Label_YourScore.Text = $"{points:n0}";

    public void AttachQualityStamp(WinStampTierID tier)
    {
        // The name of the tier is part of the term's key, so a new or renamed tier needs a
        // matching term.
        Win_PlayerScoreQualityStamp.Text = Terms.Find($"UI/Win/{tier}");
        OrrinTween.PunchScale(Win_PlayerScoreQualityStamp.SceneObject, "Stamp", .3f, .3f);
    }

    public void ShowNewHighScore()
    {
        // Copies the text as it stands, so the last SetScore has to come first, or a half-counted
        // score would appear as the best.
        Win_Label_HighScore.Text = Win_Label_YourScore.Text;
        Win_NewHighScoreStamp.Text = Terms.Find("UI/Win/New");
        OrrinTween.PunchScale(Win_NewHighScoreStamp.SceneObject, "Stamp", .3f, .3f);
    }

    /// <summary>All is told: from now on a tap counts.</summary>
    public void LetGoOn() => Tween.Value(tapToContinue.SceneObject, "Appear", .25f, share => tapToContinue.Alpha = share);

    /// <summary>
    /// Counts from the first visible step of the fade, not from its end. Earlier taps are dropped
    /// rather than remembered, and later ones can't undo it.
    /// </summary>
    public override void GoBack() => IsDone |= tapToContinue.Alpha > 0;

    /// <summary>
    /// Each box passes its own tap to GoBack, as the mask behind the panel does, so a tap on a
    /// score obeys the same gate.
    /// </summary>
    Surface Score(string title, UILabel score) => new(
        static (canvas, place) => canvas.Glass(place, 30), new(30, 14, 30, 18), Column(0, Label(title, Small, Tints.Rgb(0xD9CBF2)), score))
        { Width = 290, Tapped = GoBack };
}

public sealed partial class CommonUISystem
{
    /// <summary>Shows a win, while there is one to be shown.</summary>
    public static UIPanel_LevelComplete? uiPanel_LevelComplete => UIManager.GetUIByPrefabName(UIPanel_LevelComplete.Path) as UIPanel_LevelComplete;
}
