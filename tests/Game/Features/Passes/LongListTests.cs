/*
 * Checks that a scrolled list keeps its place when the info window of a prize opens over it and is
 * closed again.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class LongListTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>Each of them shows something by itself, but only once.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoReadsAboutAPrizeKeepsHisPlaceAmongTheOthers(bool isReminder)
    {
        using var game = new GameRun(_folder.Path);
        game.Enter();
        if (isReminder) UIPanel_BuyBP_Tips.Open();
        else UIManager.Instance.OpenUIPanel(UIPanel_BattlePass_LevelReward.Path);
        // Lets the list finish what it shows by itself, which would otherwise disturb the place
        // set below.
        game.Step(240);
        var list = UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIScroll>().First();
        list.GlideTo(.5f);
        game.Step(60);
        float place = list.Offset;
        // At zero, a list that jumped back to its start would pass unnoticed.
        Assert.NotEqual(0, place);
        list.SceneObject.GetAll<UIPrize>().First().Thing.OnInfo();
        game.Step(60);
        UIManager.GetLastShowingUI()!.GoBack();
        game.Step(90);
        Assert.Equal(place, list.Offset);
    }
}
