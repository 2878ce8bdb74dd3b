/*
 * Checks what InLevel_UIEventHandler puts around the land: the little one's home with its lock,
 * and the backgrounds of events. At the player's own home and at a friend's, the lock goes at 80
 * stars. Each test starts its game before it reads Scene, which asks for the current Instance
 * every time.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>What lies around the land.</summary>
public class DecorationTests
{
    static InLevel_UIEventHandler Scene => InLevel_UIEventHandler.Instance;

    [Theory]
    [InlineData(79, true)]
    [InlineData(80, false)]
    public void TheLittleOnesHomeOpensToWhoeverHasStars(int stars, bool isLocked)
    {
        using var game = new HeadlessGame("...", isHome: true);
        LevelDataManager.LevelData["island"] = new() { LevelID = "island", EventType = EventTypeID.DemonIsland, HomeStats = new() { m_starsEarned = stars } };
        // The stars belong to an island and not to home, so they count only through this tally,
        // which must come before home is opened.
        LevelDataManager.ReTallyNumStarsEarned();
        Level.Open(new(Consts.LEVEL_HOME, BoardText.Read("...")));
        game.Step(10);
        Assert.Equal(isLocked, Scene.BabyHomeCpt1LockedObj!.Active);
    }

    [Theory]
    [InlineData(null, false)]
    [InlineData(79, true)]
    [InlineData(80, false)]
    public void VisitorsSeeWhatTheirFriendHasReached(int? stars, bool isLocked)
    {
        using var game = new HeadlessGame("...", isHome: true);
        // Without a friend's data, the home is expected to be open, just as with 80 stars.
        FirestoreSocialDataManager.VisitUserData = stars is { } earned ? new() { totalStar = earned } : null;
        Game.LoadFriendCamp();
        game.Step(300);
        Assert.Equal(GameStateID.InFriendCamp, Game.GameState);
        Assert.Equal((isLocked, !isLocked), (Scene.BabyHomeCpt1LockedObj!.Active, Scene.BabyOsso));
    }

    [Fact]
    public void NothingComesTwice()
    {
        using var game = new HeadlessGame("...", isHome: true);
        game.Step(10);
        // Home has already run for ten frames, so this asks for the same things again. The baby,
        // too, must stay the same object.
        Scene.LoadBabyHome();
        InLevel_UIEventHandler.LoadBabyRoot();
        var baby = Scene.BabyOsso;
        InLevel_UIEventHandler.LoadBabyRoot();
        Assert.Single(Scene.HomeAreaDecoration.GetAll<BabyHomeKeeper>());
        Assert.Same(baby, Scene.BabyOsso);
    }

    [Fact]
    public void EachEventHasItsOwnSurroundings()
    {
        using var game = new HeadlessGame("...");
        // Union keeps a name that both enums share only once. Otherwise the count of names would
        // exceed that of the backgrounds.
        string[] events = [.. Enum.GetNames<EventLevelID>().Union(Enum.GetNames<FestivalLevelID>())
            .Where(static it => it is not "NONE" && !it.StartsWith("MAX"))];
        foreach (string name in events) Scene.LoadLandBgSprites($"Event/BG_Level_{name}_Root");
        Assert.Equal(events.Length, Scene.HomeAreaDecoration.Children.Count);
        // A background that doesn't exist is reported as one error and doesn't throw.
        Scene.LoadLandBgSprites("Event/BG_Level_Nowhere_Root");
        Assert.Equal(1, game.TakeErrors());
    }
}
