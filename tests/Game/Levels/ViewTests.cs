/*
 * Checks what the camera shows when a player comes home, and what he can do while the opening
 * clouds are still there. Two tests play twice in the same folder: the first GameRun is disposed
 * before the second starts, so the view has to come from what was saved. The other two need no
 * earlier game and begin at Enter.
 */
namespace Corvalis.Brambleton.Tests;

public class ViewTests
{
    /// <summary>Also when the last thing he did was to come home from a level.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoComesBackSeesWhatHeSawLast(bool wasAway)
    {
        using var folder = new TemporaryFolder();
        Vector2 seen;
        using (var game = new GameRun(folder.Path))
        {
            game.Enter();
            CameraManager.Instance.CenterAt(Board.MapGridToWorld(24, 16));
            game.Step(300);
            if (wasAway)
            {
                Game.GoTo(Consts.LEVEL_START_2);
                game.Until(static () => Game.CurrentLevelID == Consts.LEVEL_START_2 && Game.IsPlayable);
                game.Step(200);
                Game.GoTo(Consts.LEVEL_HOME);
                game.Until(static () => Game.CurrentLevelID == Consts.LEVEL_HOME && Game.IsPlayable);
            }
            // Noted after the trip, so in that case the view on returning home counts. It has to
            // hold through the 300 steps that follow, for the later game is compared with it to
            // within a tenth of a unit.
            seen = CameraManager.Instance.Position2D;
            game.Step(300);
        }
        using var later = new GameRun(folder.Path);
        later.Enter();
        later.Step(300);
        Assert.InRange((CameraManager.Instance.Position2D - seen).Length(), 0, .1f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheViewDrawsNearerBehindTheCloudsUntilItIsTouched(bool isTouched)
    {
        using var game = new GameRun();
        game.Enter();
        float zoom = CameraManager.Instance.Zoom;
        if (isTouched) Input.Press(Screen.Middle);
        game.Until(static () => !CommonUISystem.Instance.IsOpeningCloudShowing);
        // Left alone, the zoom must fall to 95% of its first value or below by the time the clouds
        // have gone; a press made before that keeps it above.
        Assert.Equal(isTouched, CameraManager.Instance.Zoom > .95f * zoom);
    }

    /// <summary>What has waited for the clouds waits for him, too.</summary>
    [Fact]
    public void WhoeverPlaysBehindTheCloudsIsntHeldUpWhenTheyHaveParted()
    {
        using var game = new GameRun();
        game.Enter();
        bool isShown = false, isBlocked = false;
        UIManager.Instance.TryShowTipActionWithoutUI(canChangeScene: false, () => isShown = true);
        Input.Press(Screen.Middle);
        for (int i = 0; i < 3 * Clock.Rate; i++)
        {
            game.Step(1);
            // Gathered at each step, so even a block that lasts a single frame is noticed.
            isBlocked |= CommonUISystem.Instance.InputBlock;
        }
        Assert.Equal((false, false, false), (CommonUISystem.Instance.IsOpeningCloudShowing, isBlocked, isShown));
        // The waiting action is held back only by the press; it must run once the pointer is
        // released.
        Input.Release(Screen.Middle);
        game.Until(() => isShown);
    }

    [Fact]
    public void NobodyComesHomeToFogOrSleepingLand()
    {
        using var folder = new TemporaryFolder();
        using (var game = new GameRun(folder.Path))
        {
            game.Enter();
            // Leaves the camera over fog on purpose, the one place that the next game must not
            // simply restore.
            CameraManager.Instance.CenterAt(Board.Instance.m_fogMap.FogAreas.Values.First().SceneObject.ToWorld.Translation);
            game.Step(300);
        }
        using var later = new GameRun(folder.Path);
        later.Enter();
        // Asked right after Enter, without further steps. A view beyond the board fails as well,
        // since a null cell doesn't match the pattern.
        Assert.True(Board.Instance.GetCell(CameraManager.Instance.Position2D) is { Dead: false, Fogged: false });
    }
}
