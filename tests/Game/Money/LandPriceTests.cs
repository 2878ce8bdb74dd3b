/*
 * Checks in a running game that the discount on land is real. It waits for the game to load, goes
 * home, waits until the level can be played, compares the prices of the lands in question, and
 * then opens the window for one of them before and after its goal is complete.
 */
namespace Corvalis.Brambleton.Tests;

public class LandPriceTests
{
    /// <summary>What the window calls cheaper did cost that much, as long as its sign asked for a brambling first.</summary>
    [Fact]
    public void LandIsAsMuchCheaperAsItSays()
    {
        using var game = new GameRun();
        game.Until(() => Game.IsLoaded);
        Game.GoTo(Consts.LEVEL_HOME);
        game.Until(() => Game.IsPlayable);
        var lands = Board.Instance.m_fogMap.FogAreas.Values.Where(static it => it.Kind == GameActionTypeID.GemLand1).ToArray();
        Assert.NotEmpty(lands);
        // Multiplying crosswise keeps to whole numbers: 80 * 100 = 100 * (100 - 20). A rounded
        // price would fail.
        Assert.All(lands, static land => Assert.Equal(land.Price * 100, land.FormerPrice * (100 - land.Offer!.Discount)));
        Assert.Equal((lands[0].FormerPrice, false), Ask(game, lands[0]));
        lands[0].m_fogGoal!.ForceComplete();
        Assert.Equal((lands[0].Price, true), Ask(game, lands[0]));
    }

    static (int Price, bool IsCheaper) Ask(GameRun game, Component_FogArea land)
    {
        UIManager.Show(new UIPanelData_PremiumLand(land));
        game.Step(30);
        var panel = UIManager.GetLastShowingUI()!;
        // This parse accepts no thousands separators, so the button has to show plain digits.
        int price = int.Parse(panel.SceneObject.GetAll<UIPrice>().Single().Button.Text, System.Globalization.CultureInfo.InvariantCulture);
        bool isCheaper = panel.SceneObject.GetAll<UIOldPrice>().Any();
        Assert.Equal(isCheaper, panel.SceneObject.GetAll<UISticker>().Any());
        UIManager.Instance.CloseAllUI();
        // The window gets time to close, so the next call doesn't find it still open.
        game.Step(30);
        return (price, isCheaper);
    }
}
