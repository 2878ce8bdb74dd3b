/*
 * Tests the wheel's choice of a slot, its saved layout and the look of its icons. The first two
 * work on LuckyWheel alone, the last on the widget that draws it.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class LuckyWheelTests
{
    /// <summary>Not among the first five turns, and at the latest with the tenth.</summary>
    [Fact]
    public void TheLargePrizeIsNeverFarAway()
    {
        using var game = new HeadlessGame("...");
        var wheel = new LuckyWheel(Feast.Event);
        for (int round = 0; round < 100; round++)
        {
            List<(int Item, int Count)> layout = [.. wheel.Layout];
            int turn = 0, slot;
            do
            {
                slot = wheel.Choose(layout, ++turn);
                if (layout[slot].Item == wheel.Big) break;
                // A slot that was won turns into the big prize, so later turns choose from a
                // changed layout.
                layout[slot] = (wheel.Big, 1);
            } while (turn < 10);
            Assert.Equal(wheel.Big, layout[slot].Item);
            Assert.InRange(turn, 6, 10);
        }
    }

    /// <summary>
    /// Too few fields, a field numbered 10 where 9 would follow, and a last field that is no pair.
    /// </summary>
    [Theory]
    [InlineData("0,1;1,1")]
    [InlineData("0,1;1,1;2,1;3,1;4,1;5,1;6,1;7,1;8,1;10,1")]
    [InlineData("0,1;1,1;2,1;3,1;4,1;5,1;6,1;7,1;8,1;x")]
    public void AWheelThatCantBeReadIsANewOne(string saved)
    {
        using var game = new HeadlessGame("...");
        var asNew = new LuckyWheel(Feast.Event).Layout;
        Prefs.SetString("E_LW_Name", saved);
        Assert.Equal(asNew, new LuckyWheel(Feast.Event).Layout);
    }
    /// <summary>At full speed they would flicker. And it may stop from there.</summary>
    [Fact]
    public void PrizesAreSeenWheneverTheWheelStands()
    {
        using var game = new HeadlessGame("...");
        var wheel = new UIWheel(740, Kit.Label(""));
        // The speed comes from the change since the last frame: 35 at once hides the icons, while
        // 70 set twice is a standstill.
        foreach (var (turned, seen) in new[] { (35, 0), (70, 0), (70, 1) })
        {
            wheel.Turned = turned;
            game.Step();
            Assert.All(wheel.DrawnObjectIcons, icon => Assert.Equal(seen, icon.Alpha));
        }
    }
}
