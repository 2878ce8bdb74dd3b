/*
 * Opens a window whose price the purse can't pay, follows it into the shop, and comes back with
 * enough dew to pay. It runs once for land and once for an upgrade at the same price, and keeps
 * hold of the window and its button throughout.
 */
namespace Corvalis.Brambleton.Tests;

public class FetchingDewTests
{
    /// <summary>Once he was led to what had come with the dew, and had to find again what he wanted it for.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoFetchesDewComesBackToWhatItIsFor(bool isLand)
    {
        using var game = new GameRun();
        Assert.True(Game.Open(Consts.LEVEL_HOME));
        game.Step(60);
        var land = Board.Instance.m_fogMap.FogAreas.Values.First(static it => it.Kind == GameActionTypeID.GemLand1);
        land.m_fogGoal!.ForceComplete();
        var kind = MatchObjectDefinition.Definitions["Life_Orb_1_Root"]!;
        bool isUpgraded = false;
        UIManager.Show(isLand ? new UIPanelData_PremiumLand(land) : new UpgradeConfirmationDefinition(kind, kind, null, 0, land.Price) { ConfirmCallback = () => isUpgraded = true });
        game.Step(60);
        var window = UIManager.GetLastShowingUI()!;
        var price = window.SceneObject.GetAll<UIPrice>().Single().Button;
        price.Tapped!();
        game.Step(60);
        UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIButton>().Single(static it => it.Text == Terms.Find("UI/Btn/BuyGem")).Tapped!();
        game.Step(60);
        // The purse gets exactly the price, so the next tap has to pay and not lead to the shop
        // again.
        Currencies.SetCurrencyAmount(CurrencyID.Premium, land.Price, allowOverflowOfCap: true);
        UIManager.Instance.CloseUIPanel(Assert.IsType<Component_Plume_UberShop>(UIManager.GetLastShowingUI()));
        game.Step(60);
        // It must be the very same window, showing again, because the button tapped next was taken
        // from it before.
        Assert.Equal((window, true), (UIManager.GetLastShowingUI(), window.isShowUI));
        price.Tapped();
        Assert.True(isLand ? land.IsBought : isUpgraded);
    }
}
