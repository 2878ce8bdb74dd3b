namespace Corvalis.Brambleton.Tests;

public class InfoBarTests
{
    /// <summary>On this board, an x is a penny, and a c is used up by a tap.</summary>
    /// <param name="tapped">One after the other, from the left, three in a second.</param>
    /// <param name="told">Of what the bar tells, and a blank where it is gone.</param>
    [Theory]
    [InlineData("a", "a ")]
    [InlineData("ab", "ab ")]
    [InlineData("xxxx", "")]
    [InlineData("axxx", "ax ")]
    [InlineData("c", "")]
    public void ItTellsOfWhatIsSelectedAndDoesntFlicker(string tapped, string told)
    {
        using var game = new HeadlessGame(tapped, prepare: static _ =>
        {
            MatchObjectDefinition.Definitions["x"]!.TapBehavior = new() { Event_CustomTapFunction = static it => it.CustomCall_EmblemTapped() };
            (MatchObjectDefinition.Definitions["c"]!.NumTaps, MatchObjectDefinition.Definitions["c"]!.TapBehavior) = (new(1, 1), new() { DieOnTap = true });
        });
        Globals.CurrencyBaseStorageAmounts[CurrencyID.Emblems] = 1000;
        Currencies.Init();
        string seen = " ";
        for (int frame = 0; frame < 10 * Clock.Rate; frame++)
        {
            var (x, since) = Math.DivRem(frame, 20);
            if (x < tapped.Length && since == 0) game.Press((x, 0));
            else if (x < tapped.Length && since == 6) game.Lift((x, 0));
            else game.Step();
            if (Told() != seen[^1]) seen += Told();
        }
        Assert.Equal(told, seen[1..]);
    }

    /// <summary>Nobody lets go of what somebody else has taken away, and what is done to another thing is none of its business.</summary>
    [Fact]
    public void ItStaysAsLongAsTheThingDoes()
    {
        using var game = new HeadlessGame("ab");
        game.Tap((0, 0));
        Board.Instance.GetCell(1, 0)!.Occupant!.Deselect();
        game.Step(20);
        Assert.Equal('a', Told());
        Board.Instance.GetCell(0, 0)!.Occupant!.DestroyDrawnObject();
        game.Step(20);
        Assert.Equal(' ', Told());
    }

    /// <summary>Whoever taps one thing after the other may hit a button that has only just come.</summary>
    [Theory]
    [InlineData(18, "ab")]
    [InlineData(60, ".b")]
    public void NobodyThrowsAwayAThingWithAButtonThatHeHasntSeen(int frames, string left)
    {
        using var game = new HeadlessGame("ab");
        MatchObjectDefinition.Definitions["a"]!.m_baseSellValue = 0;
        game.Press((0, 0));
        game.Lift((0, 0));
        game.Step(frames);
        Interface.Find("DeleteBtn")!.Tapped!();
        game.Step(60);
        Assert.Equal(left, game.Board);
    }

    /// <summary>At a feast, nearly everything may go for nothing.</summary>
    [Theory]
    [InlineData(CategoryID.Eggs, "a")]
    [InlineData(CategoryID.Fruit, ".")]
    public void AGreyBinTakesNothing(CategoryID category, string left)
    {
        using var game = new HeadlessGame("a", prepare: static level => level.EventType = EventTypeID.CommonScoreCollection);
        MatchObjectDefinition.Definitions["a"]!.Categories = [category];
        game.Tap((0, 0));
        Interface.Find("DeleteBtn")!.Tapped!();
        game.Step(60);
        Assert.Equal(left, game.Board);
    }

    static char Told()
    {
        var bar = CommonUISystem.Instance.mainPanel.ObjectInfoBar.Place.SceneObject.GetAll<UIInfoBar>().FirstOrDefault();
        return bar ? bar!.SceneObject.GetAll<Component_Plume_DrawnObjectIcon>().Single().DrawnObj!.PrefabName[0] : ' ';
    }
}
