/*
 * Builds one level's stone from the inside out: the round button, a clock or a goal at its rim,
 * the stars below, the player's picture above, and a label if the level is in progress. The
 * constructor settles all this from the state of the level at that moment, so another state of the
 * level takes another stone. Afterwards SetAvatar lets the player's picture come or go, and
 * starContainer is open to callers.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>How a level looks on its way up the hill.</summary>
sealed class LevelStone : UIAssembly
{
    const float UsualSize = 108, NextSize = 140, GoalSize = 66;
    /// <summary>
    /// SetAvatar stops and starts its tween under this one name, so a new walk replaces one that
    /// still runs.
    /// </summary>
    const string Walking = "Walk";

    public readonly UIStars starContainer = new(42);

    readonly UILabel levelLabel;
    readonly UIButton levelBtn;
    readonly Drawing avatarContainer;
    /// <summary>
    /// The goal is 52.8 wide and leaves a rim on its disc of 66.
    /// </summary>
    readonly Component_Plume_DrawnObjectIcon LevelWinGoal = new(GoalSize * .8f);

    /// <param name="level">Null while it sleeps.</param>
    /// <param name="isSoon">Nobody has come farther than this.</param>
    public LevelStone(int number, Action tapped, LevelData? level, int stars, bool isNext, bool isSoon)
    {
        levelLabel = Label("", isNext ? Hero : Title, White, isNext ? Green.Edge : Tokens.Ink);
        levelLabel.Text = isSoon ? "…" : $"{number}";
        float size = isNext ? NextSize : UsualSize;
        // The first match wins: a challenge that is also next is green, not violet, and grey is
        // left for a sleeping level that isn't next.
        levelBtn = new(isNext ? Green : level is { IsChallenge: true } ? Violet : level is null ? Grey : Yellow, levelLabel, tapped)
        {
            IsRound = true,
            Words = levelLabel,
            Width = size,
            Height = size,
            IsFocused = isNext,
            Name = $"Level{number}",
        };
        starContainer.Won = stars;
        // The pattern fails on null, so the stars of a sleeping level are never asked for. The
        // count shown comes from the caller but the row's visibility from the level, so a row may
        // stand there with 0 stars won.
        starContainer.SceneObject.Active = level is { EverCompleted: true } or { IsChallenge: true } && LevelManager.GetDisplayStarsNum(level) > 0;
        // Read once and kept by the drawing below, with a fixed picture while there is no
        // CommonUISystem.
        string picture = CommonUISystem.Exists ? CommonUISystem.Instance.mainPanel.plume_profile.Picture : "1f98a";
        avatarContainer = new Drawing(124, 146, (canvas, place) => PaintPin(canvas, place, picture));
        avatarContainer.SceneObject.Active = isNext;
        Widget face = level is { IsChallenge: true } ? Over(levelBtn, .9f, .1f, Icon("23f0", 56, 4)) : levelBtn;
        // A challenge is left out because it already wears the clock.
        if (level is { HasWinCondition: true, IsChallenge: false })
        {
            LevelWinGoal.Show(level.LevelCompletion_PrefabName, anchorToBottomOfBounds: false);
            face = Over(face, 1.04f, -.02f, new Surface(static (canvas, place) => canvas.Candy(place, place.Width / 2, Paper), default, LevelWinGoal) { Width = GoalSize, Height = GoalSize });
        }
        // The stars are wider than the stone.
        var stone = new Surface(static (_, _) => { }, default, Row(0, face)) { Width = 180 };
        // A twin counts only once it has been completed; until then the stone keeps a single row
        // of stars.
        var twin = level?.Twin is { EverCompleted: true } won ? won : null;
        Whole = Over(Over(stone, .5f, 1, twin is null ? starContainer : BothKinds(level!, twin), dy: twin is null ? 16 : 40), .5f, 0, avatarContainer, dy: -74);
        // The label has to clear whatever hangs below: 112 under two rows of stars, 62 under one,
        // 18 under none. It asks whether the stars are active, so that must have been set before.
        if (level is not null && IsInProgress(level)) Whole = Over(Whole, .5f, 1, Shells.TimeLeft(Terms.Find("Script/Level_InProgressLabel")), dy: twin is not null ? 112 : starContainer.SceneObject.Active ? 62 : 18);
    }

    /// <summary>
    /// Stays true while the picture shrinks away, until the tween of SetAvatar is done.
    /// </summary>
    public bool HasAvatar => avatarContainer.SceneObject.Active;

    public void SetAvatar(bool isHere)
    {
        const float Seconds = .3f;

        var avatar = avatarContainer.SceneObject;
        Tween.Stop(avatar, Walking);
        // It has to be active to be seen shrinking too; only the end of the tween hides it. The
        // starting scale is set outright, so a picture that is already here shrinks to nothing and
        // grows again when it is called here once more.
        avatar.Active = true;
        avatar.Scale = isHere ? Vector2.Zero : Vector2.One;
        Tween.Scale(avatar, Walking, Seconds, isHere ? Vector2.One : Vector2.Zero, isHere ? Ease.OutBack : Ease.InQuad).Done = () => avatar.Active = isHere;
    }

    /// <summary>What was won against the clock stands below the level's own stars.</summary>
    Column BothKinds(LevelData level, LevelData twin)
    {
        // starContainer keeps the stars of the level itself and the new row those of the twin. The
        // clock goes to whichever of the two is the challenge, and that row is the lower one.
        var others = new UIStars(42) { Won = twin.DisplayStars };
        Widget clock = Icon("23f0", 36, 3);
        return level.IsChallenge ? Column(0, others, Row(4, clock, starContainer)) : Column(0, starContainer, Row(4, clock, others));
    }

    static bool IsInProgress(LevelData level) => Level.LevelSaveFileExists(level.LevelID) || OwnedMonsterManager.HaveMonstersInCurrentLevel(level.LevelID);

    /// <summary>The player's picture in a pebble whose tip points down.</summary>
    static void PaintPin(SKCanvas canvas, SKRect place, string picture)
    {
        // In a place of 124 by 146 the round part is 124 high. The tip starts 16 above its lower
        // end and is drawn first, so the pebble covers its base and 22 of it show.
        var round = new SKRect(place.Left, place.Top, place.Right, place.Top + place.Width);
        canvas.Polygon(HoneyLow, new(place.MidX - 30, round.Bottom - 16), new(place.MidX, place.Bottom), new(place.MidX + 30, round.Bottom - 16));
        canvas.Shadow(round, round.Width / 2, 5, 90);
        canvas.Box(round, round.Width / 2, Honey, HoneyLow);
        // The radius shrinks by the same 8 as the box, from 62 to 54, so that it stays a circle.
        canvas.Box(round.Inset(8), round.Width / 2 - 8, White, PageLow);
        canvas.Picture(picture, round.Inset(20), 3);
    }
}
