/*
 * Plays the opening story page by page, each with a drawing and words written letter by letter.
 * OnStarted shows the first page, and OnUpdate turns to the next once the words have been written
 * and read. The last page and the skip button both lead to End, which marks the guide step as
 * finished, asks for home and destroys the object.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>How the town fell asleep, told in pictures. Newcomers begin without it, since they want to play; whoever comes from it goes home.</summary>
public sealed class ChangeAnimation : Component
{
    public enum ChangePlayerType { Normal, Film }

    const float delayTime = .5f, SecondsALetter = .05f, SecondsOfFirst = 2.5f, SecondsOfOthers = 3;
    const int Depth = 70;

    /// <summary>The pictures of each page, with their places from the middle and their sizes, and its words.</summary>
    static readonly (string Words, (string Name, Vector2 Place, float Size)[] Pictures)[] Pages =
    [
        ("Story/Town", [("1f3e1", new(-330, 40), 300), ("1f3d8-fe0f", new(60, 0), 420), ("1f333", new(390, 60), 280), ("1f31e", new(420, -260), 190)]),
        ("Story/Yawn", [("26f0-fe0f", new(0, 0), 560), ("1f971", new(0, 40), 230), ("2601-fe0f", new(-190, 220), 380), ("2601-fe0f", new(180, 230), 420), ("1f319", new(430, -260), 170)]),
        ("Story/Asleep", [("1f3d8-fe0f", new(-40, 20), 420), ("1f4a4", new(220, -170), 190), ("2601-fe0f", new(-300, 110), 400), ("2601-fe0f", new(240, 130), 430)]),
        ("Story/You", [("1f31e", new(0, -90), 400), ("2601-fe0f", new(-260, 90), 380), ("2601-fe0f", new(250, 100), 400), ("1f95a", new(-130, 190), 150), ("1f95a", new(10, 215), 150), ("1f95a", new(150, 190), 150)]),
    ];

    readonly Drawing[] spritesLoaded;
    readonly TextFade showLabels;
    readonly UILabel _words = Label("", Tokens.Title, Tokens.White, Tokens.Night);
    readonly UIButton skipText;
    double currentTime;
    /// <summary>
    /// Index of the page to show next, so it is already 1 while the first page is seen and equals
    /// Pages.Length during the last.
    /// </summary>
    int frameCounter;
    bool playEnd, skipped;

    public ChangeAnimation()
    {
        SceneObject.Depth = Depth;
        Pin(SceneObject, .5f, .5f, new Dusk());
        // One drawing for each page in the same order, since ShowPage uses one index for both.
        spritesLoaded = [.. Pages.Select(static page => new Drawing(1200, 720, (canvas, place) => Paint(canvas, place, page.Pictures)))];
        foreach (var picture in spritesLoaded) Pin(SceneObject, .5f, .4f, picture);
        Pin(SceneObject, .5f, .88f, _words);
        Pin(SceneObject, 1, 0, skipText = Button(Tokens.Paper, "Story/Skip", ClickSkipGuideStep, 220));
        showLabels = TextFade.On(_words);
    }

    /// <summary>
    /// Read only when a page is over, so it can still be set after Play has returned. Film doesn't
    /// turn pages by itself.
    /// </summary>
    public ChangePlayerType playType { get; set; }

    public static ChangeAnimation Play() => new SceneObject("OpeningStory", UIManager.GetUIParent(UILayer.Tip)).Add<ChangeAnimation>();

    /// <summary>Only the first tap counts.</summary>
    public void ClickSkipGuideStep()
    {
        if (skipped) return;
        skipped = true;
        End();
    }

    protected override void OnStarted() => ShowPage(SecondsOfFirst);

    protected override void OnUpdate()
    {
        // Empty words end at once, and then delayTime still keeps the page up for half a second.
        // Otherwise the words decide: 40 letters on the first page take 40 × .05 + 2.5 = 4.5
        // seconds.
        if (playEnd || Clock.Time - currentTime <= delayTime || showLabels.IsShowing) return;
        if (frameCounter >= Pages.Length) End();
        else if (playType == ChangePlayerType.Normal) ShowPage(SecondsOfOthers);
    }

    /// <summary>
    /// Needs frameCounter below Pages.Length, which OnUpdate checks before it calls.
    /// </summary>
    void ShowPage(float seconds)
    {
        showLabels.Show(Terms.Find(Pages[frameCounter].Words), SecondsALetter, seconds);
        for (int i = 0; i < spritesLoaded.Length; i++) spritesLoaded[i].SceneObject.Active = i == frameCounter;
        frameCounter++;
        currentTime = Clock.Time;
    }

    void End()
    {
        // Keeps the step from being finished and home from being requested twice.
        if (playEnd) return;
        playEnd = true;
        GuidePlayManager.FinishStep(GuidePlayManager.GUIDE_START_PLAYANIMATION);
        Game.Request_LoadHome();
        SceneObject.Destroy();
    }

    static void Paint(SKCanvas canvas, SKRect place, (string Name, Vector2 Place, float Size)[] pictures)
    {
        // Places are those of the middles, and later pictures cover earlier ones. In an area of
        // 1200 by 720 from 0, a picture of size 300 at (-330, 40) has its left edge at 600 - 330 -
        // 150 = 120 and its top at 360 + 40 - 150 = 250.
        foreach (var (name, at, size) in pictures)
            canvas.Picture(name, SKRect.Create(place.MidX + at.X - size / 2, place.MidY + at.Y - size / 2, size, size), shadow: 12);
    }
}
