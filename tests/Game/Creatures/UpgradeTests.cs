/*
 * Buys the next house by way of its panel, once with enough premium currency and once with too
 * little, and checks which house stands there and what is left.
 */
namespace Corvalis.Brambleton.Tests;

public class UpgradeTests
{
    /// <summary>Only whoever can pay gets the better house, and pays for it once.</summary>
    [Theory]
    [InlineData(50, "MonsterHouse_2")]
    [InlineData(1, "MonsterHouse_1")]
    public void DewTurnsAHouseIntoTheNextOne(int dew, string house)
    {
        using var run = new GameRun();
        run.Enter();
        Currencies.Credit(CurrencyID.Premium, dew);
        var tent = DrawnObject.CreateInFreeCell("MonsterHouse_1")!;
        run.Step(120);
        // The tent itself names the price. Whoever has 50 must lose exactly that, and whoever has
        // 1 must keep it.
        int price = (int)tent.Strength;
        var upgrade = tent.SceneObject.Add<DirectUpgradeObject>();
        run.Step(1);

        upgrade.Toggle();
        upgrade.OnUpgradeClicked();
        run.Step(60);
        UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIPrice>().Single().Button.Tapped!();
        run.Step(400);

        Assert.Single(DrawnObject.GetAllDrawnObjects(), thing => thing.Definition.PrefabName == house);
        Assert.Equal(dew >= price ? dew - price : dew, Currencies.Premium);
    }
}
