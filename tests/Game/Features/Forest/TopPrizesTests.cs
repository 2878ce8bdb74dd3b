/*
 * Opens the prizes at the top of the forest, either as a preview from the entrance or after a
 * climb, and reads about the first one. While its description is open nothing may take its place,
 * and after it is closed the panel must still show each prize until it goes away. Each case has
 * its own folder, removed by Dispose.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class TopPrizesTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>Whoever reads about one of them finds all others where they were, and isn't led on meanwhile.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AllThatWaitsAtTheTopCanBeReadAbout(bool isPreview)
    {
        const int Long = 6 * 60;

        using var game = new GameRun(_folder.Path);
        game.Enter();
        if (isPreview)
        {
            ConsoleCommands.OpenForest();
            UIManager.Instance.OpenUIPanel(UIPanel_Forest_Enter.Path, UILayer.Normal);
            game.Until(static () => Interface.Find("btn_EnterFree"));
            Interface.Find("btn_EnterFree")!.Tapped!();
        }
        else ConsoleCommands.Climb(ForestRun.Top);
        game.Until(static () => UIManager.GetLastShowingUI() is UIPanel_Forest_50Reward panel && panel.SceneObject.GetAll<UIPrize>().Any());
        var top = UIManager.GetLastShowingUI()!;
        game.Step(120);
        top.SceneObject.GetAll<UIPrize>().First().Thing.OnInfo();
        var words = UIManager.GetLastShowingUI()!;
        // Waits long enough for a panel that moves on by itself to do so; the description must
        // still be on top.
        game.Step(Long);
        Assert.Same(words, UIManager.GetLastShowingUI());
        words.GoBack();
        // Looks after each single step, since prizes missing for only a moment would escape one
        // check at the end. The panel may close meanwhile, so it is tested again after the step.
        for (int i = 0; i < 60 && top; i++)
        {
            game.Step(1);
            if (top && top.isShowUI) Assert.Equal(ForestRun.TopPrizes.Count, top.SceneObject.GetAll<UIPrize>().Count());
        }
        if (isPreview) game.Until(static () => UIManager.GetLastShowingUI() is UIPanel_Forest_Activity);
    }
}
