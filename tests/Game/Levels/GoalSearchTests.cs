using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton.Tests;

public class GoalSearchTests
{
    /// <summary>What isn't there yet comes of something that is.</summary>
    [Theory]
    [InlineData(Create, CategoryID.NONE, "c", "c")]
    [InlineData(Create, CategoryID.NONE, "d", "c")]
    [InlineData(Create, CategoryID.Dragons, "", "e,e")] // one of them sleeps
    [InlineData(Match, CategoryID.ANY, "", "a,a,a")]
    [InlineData(HarvestFrom, CategoryID.Ducks, "", "")]
    public void ItPointsAtWhatHelps(GameActionTypeID type, CategoryID category, string kind, string found)
    {
        using var game = new HeadlessGame("a.a.a\nb.c.g\ne.E..", prepare: static _ => DefineKin());
        GoalSearch.Begin(new() { GoalType = type, TargetCategory = category, PrefabName = kind }, isTask: false);
        game.Step(30);
        Assert.Equal(found, string.Join(',', DrawnObject.GetAllDrawnObjects().Where(static it => it.m_tapArrow).Select(static it => it.GetPrefabName())));
    }

    [Fact]
    public void WhoHasNoEggsIsLedToASuitcaseThatIsHisOwn()
    {
        using var game = new HeadlessGame("a.b");
        foreach (var suitcase in DrawnObject.GetAllDrawnObjects()) suitcase.Definition.Categories = [CategoryID.TreasureChests];
        DrawnObject.GetAllDrawnObjects().Find(static it => it.GetPrefabName() == "a")!.m_lock = new("Lock");
        GoalSearch.Begin(new() { GoalType = Create, TargetCategory = CategoryID.Dragons }, isTask: false);
        game.Step(30);
        Assert.Equal("b", Assert.Single(DrawnObject.GetAllDrawnObjects(), static it => it.m_tapArrow).GetPrefabName());
    }

    static void DefineKin()
    {
        var chain = new DiscoveryChain();
        MatchObjectDefinition c = MatchObjectDefinition.Definitions["c"]!, d = MatchObjectDefinition.Definitions["d"]!;
        (chain.Chain[0], c.ChainPosition, c.ChainObj) = (c, 1, chain);
        (chain.Chain[1], d.ChainPosition, d.ChainObj) = (d, 2, chain);
        MatchObjectDefinition.Definitions["e"]!.Categories = [CategoryID.Eggs];
    }

    [Fact]
    public void WhoIsToWakeLandIsShownWhereItSleeps()
    {
        using var game = new HeadlessGame("g........:");
        GoalSearch.Begin(new() { GoalType = HealAllLand }, isTask: false);
        game.Step(120);
        var asleep = Board.Instance.GetCell(9, 0)!.Center;
        Assert.Equal(asleep.X, Board.InWorldUIRoot.Find(PrefabDB.kPrefabName_BlueUseArrow)!.Position.X, .01f);
        Assert.InRange(CameraManager.Instance.Camera.ToScreen(asleep).X, 0, Screen.Width);
    }
}
