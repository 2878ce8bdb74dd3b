/*
 * Shows a won level with its stars, score and best score. The constructor builds the whole view
 * once and keeps the widgets that change as fields; OnRefresh later writes only into those, so it
 * can run again without building anything anew.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The win: its stars fall one after another, the score counts up, and then a tap goes on.</summary>
[Panel("Gallery/Win"), NotBuilt]
public sealed class LevelWinPanel : PopupUIBase
{
    readonly UIStars Win_Star_Container = new(200);
    readonly UILabel _level = Label("", Headline, White, Night);
    readonly UILabel Win_Label_YourScore = Label("", Headline, White, Night);
    readonly UILabel Win_Label_HighScore = Label("", Headline, White, Night);
    readonly UIBadge Win_NewHighScoreStamp = Badge("", 50);
    readonly UILabel tapToContinue = Label("UI/Win/GoOn", Lead, Tints.Rgb(0xFFEFB8), Night);

    public LevelWinPanel()
    {
        Pin(mainContainer, .5f, .46f, new UIFeast());
        // The stamp for a new best lies over the best score alone, which is why only that box is
        // wrapped.
        Pin(mainContainer, .5f, .46f, Column(Gap,
            Win_Star_Container, Ribbon("UI/Win/Title", Red, 860, size: Hero), Space(4), _level,
            Row(Gap, Score("UI/Win/Score", Win_Label_YourScore), Over(Score("UI/Win/Best", Win_Label_HighScore), .5f, 1, Win_NewHighScoreStamp)),
            Space(0), tapToContinue));
        Pin(mainContainer, .5f, .5f, new UIConfetti());
    }

    /// <summary>
    /// Builds both score boxes. The label comes from the caller, who keeps it to change its text
    /// later; the fixed width keeps the two boxes equal, however long their numbers are.
    /// </summary>
    static Surface Score(string title, UILabel score) => new(
        static (canvas, place) => canvas.Glass(place, 30), new(30, 14, 30, 18), Column(0, Label(title, Small, Tints.Rgb(0xD9CBF2)), score)) { Width = 290 };

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        Win_Star_Container.Won = 3;
        // Text takes the finished words, so the key is looked up here first.
        _level.Text = Terms.Find("UI/Win/Sample");
        (Win_Label_YourScore.Text, Win_Label_HighScore.Text, Win_NewHighScoreStamp.Text) = ("12,480", "12,480", Terms.Find("UI/Win/New"));
    }
}
