/*
 * Checks where floating words appear, when they are withheld or taken away, and in what order
 * shouts are chosen. Most tests drag an a onto or beside another and count the FloatingText
 * components in the scenes. The shout test needs no drag: it draws thirty times from one set.
 */
namespace Corvalis.Brambleton.Tests;

public class SpeechTests
{
    [Fact]
    public void WordsStandOverWhoeverSaysThem()
    {
        using var game = new HeadlessGame("........a");
        var speaker = DrawnObject.GetAllDrawnObjects()[0];
        Shouts.Shout("\"Good morning!\"", ShoutPrefabID.FloatingTextPro_ShoutRed, speaker);
        game.Step(60);
        // Looked up beneath the speaker itself; Single fails if there are no words or more than
        // one.
        var words = speaker.m_localPositionAnimTarget.GetAll<FloatingText>().Single();
        Assert.InRange(Vector2.Distance(words.SceneObject.Position.AsVector2(), speaker.Position2D), 0, 3);
    }

    [Fact]
    public void NobodyIsToldThatItTakesThreeWhileThreeComeTogether()
    {
        using var game = new HeadlessGame("a..a...a");
        game.Press((0, 0));
        game.Move((3, 0));
        game.Step(30);
        Input.Release(Input.Pointer);
        game.Step(30);
        Assert.Single(Scenes.Components.OfType<FloatingText>());
        var three = DrawnObject.GetDefObject("a")!;
        // The partners are set by hand, so that the merge begins at once while the words of the
        // failed drag still stand. They must be gone a frame later.
        three[0].MatchPartners = [three[1], three[2]];
        Assert.True(three[0].TryActivateMatch());
        game.Step(1);
        Assert.Empty(Scenes.Components.OfType<FloatingText>());
    }

    /// <summary>But the hand may show him something else.</summary>
    [Theory]
    [InlineData("a", 0)]
    [InlineData("b", 1)]
    public void WhoFollowsTheHandNeedsNoWordsOnHisWay(string shown, int words)
    {
        using var game = new HeadlessGame("b..b...b\n........\na..a...a");
        GoalSearch.Begin(new() { GoalType = GameActionTypeID.Match, PrefabName = shown }, isTask: false);
        // The hand has to be showing its way before the drag starts, or there would be nothing to
        // follow. The drag is always of an a: a hint for a silences the words, a hint for b
        // doesn't.
        game.Until(static () => Scenes.Components.Any(static it => it is Component_FingerMove));
        game.Press((0, 0));
        game.Move((3, 0));
        game.Step(30);
        game.Lift((3, 0));
        game.Step(30);
        Assert.Equal(words, Scenes.Components.OfType<FloatingText>().Count());
    }

    [Fact]
    public void NothingIsSaidAgainBeforeAllElse()
    {
        using var game = new HeadlessGame("........a");
        Shouts.ShoutSets.Add(ShoutCategoryID.Hi, ["Script/Button_Merge", "Script/Button_Okay", "Script/Button_Cancel"]);
        string[] said = [.. Enumerable.Range(0, 30).Select(static _ => Shouts.GetShout(ShoutCategoryID.Hi))];
        // Three shouts are in the set, so the first three draws must use up all of them. The
        // comparison of neighbours below also covers the seam between two rounds, where the last
        // shout could otherwise come again as the next first.
        Assert.Equal(3, said.Take(3).Distinct().Count());
        Assert.Equal(3, said.Skip(3).Distinct().Count());
        Assert.All(said.Zip(said.Skip(1)), static pair => Assert.NotEqual(pair.First, pair.Second));
    }
}
