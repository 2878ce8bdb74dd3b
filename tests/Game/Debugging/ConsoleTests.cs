/*
 * Runs lines through the developer console and checks the answer it returns, the state of the game
 * afterwards, or both. Some tests call Run or Complete directly. Others send keys and typed text
 * through Input, and these need steps of the game in between before the effect can be seen. Each
 * test has a HeadlessGame of its own and disposes it at the end, while the console, the input and
 * the purse are reached through statics.
 */
using SkiaSharp;

namespace Corvalis.Brambleton.Tests;

public class ConsoleTests
{
    /// <summary>
    /// An empty answer means that there was nothing to complain about. Commands are found whatever
    /// their case, and a path to a member reads it when it stands alone and sets it when a value
    /// follows: the board is five cells wide, so the answer is 5. Lists are matched by place, so
    /// "a,b" with 1,3 brings one a, and the b's aren't counted here.
    /// </summary>
    [Theory]
    [InlineData("spawnobjecttype a 2", "", 2)]
    [InlineData("SpawnFromList \"a,b\" 1,3", "", 1)]
    [InlineData("SpawnObjectType a many", "'many' doesn't do for count.", 0)]
    [InlineData("SpawnObjectType", "It goes so: SpawnObjectType prefabName [count]", 0)]
    [InlineData("flowers", "There is no command flowers. There are SpawnFlowers.", 0)]
    [InlineData("ShowLesson Tip_Nothing", "There is no lesson Tip_Nothing, or a panel is in its way.", 0)]
    [InlineData("ShowGreeting Nobody", "No greeting of Nobody is due.", 0)]
    [InlineData("board.board.m_widthInCells", "5", 0)]
    [InlineData("Board.Board.m_widthInCells wide", "Failed to set variable of type Int32", 0)]
    [InlineData("  ", "", 0)]
    public void ALineIsCarriedOutOrSaysWhatIsWrongWithIt(string line, string answer, int spawned)
    {
        using var game = new HeadlessGame(".....\n.....");
        Assert.Equal(answer, DeveloperConsole.Instance.Run(line));
        // The count is taken well after the answer, so a late arrival is included, and a refused
        // line must still have brought nothing.
        game.Step(200);
        Assert.Equal(spawned, game.Board.Count('a'));
    }

    [Fact]
    public void ABrokenCommandIsReportedAndTheGameGoesOn()
    {
        using var game = new HeadlessGame(".....\n.....");
        Assert.Contains("SkipQuestFromChain has failed", DeveloperConsole.Instance.Run("SkipQuestFromChain 99"));
        // The failure is told twice, in the answer and as one logged error, which has to be taken
        // into account here.
        Assert.Equal(1, game.TakeErrors());
    }

    [Fact]
    public void CheatsReachTheWalletAndAllSleepingLand()
    {
        using var game = new HeadlessGame(":::..\n:::..");
        DeveloperConsole.Instance.Run("SetCoins 123456");
        DeveloperConsole.Instance.Run("HealTiles 4");
        game.Step(200);
        // Six cells start out asleep, and healing 4 of them leaves 2. SetCoins is read back as
        // Emblems.
        Assert.Equal((123456, 2), (Currencies.GetCurrencyAmount(CurrencyID.Emblems), game.Board.Count(':')));
    }

    [Theory]
    [InlineData("the whole knock", 8888, 5, 6, 7, 8)]
    [InlineData("a row too early", 0, 5, 7, 6, 8)]
    [InlineData("the last row too short", 0, 5, 6, 7, 3)]
    public void OnlyTheRightKnockFillsThePurse(string knock, int dew, params int[] rows)
    {
        using var game = new HeadlessGame(".....\n.....");
        int before = Currencies.GetCurrencyAmount(CurrencyID.Premium);
        DeveloperConsole.Instance.Run("ListenForKnocks");
        game.Step();
        // A single tap follows the last row in each case, so the whole of the right knock is 5, 6,
        // 7, 8 and 1.
        foreach (int taps in rows.Append(1))
        {
            // The press and the release each get a step of their own, so that the game sees every
            // tap.
            for (int i = 0; i < taps; i++)
            {
                Input.Press(default);
                game.Step();
                Input.Release(default);
                game.Step();
            }
            // The pause parts one row from the next. Without it, 5 and 6 taps would run on as 11.
            game.Step(30);
        }
        // The name of the knock stands on both sides so that a failure tells which case it was.
        Assert.Equal((knock, dew), (knock, Currencies.GetCurrencyAmount(CurrencyID.Premium) - before));
    }

    [Fact]
    public void WhatStandsInTheSceneIsFoundAndChanged()
    {
        using var game = new HeadlessGame(".....\n.....");
        Assert.Contains("Camera.CameraManager", DeveloperConsole.Complete("camera.c"));
        Assert.Contains("Camera.CameraManager.zoomMax", DeveloperConsole.Complete("Camera.CameraManager.zoom"));
        DeveloperConsole.Instance.Run("Camera.CameraManager.zoomMax 20.5");
        Assert.Equal(20.5f, CameraManager.Instance.zoomMax);
        DeveloperConsole.Instance.Run("LockScreenBtn.UIHudButton.Tint 1,0,0,0.5");
        // The parts run from 0 to 1 with alpha last: 0.5 * 255 is 127.5, which is rounded to 128.
        Assert.Equal(new SKColor(255, 0, 0, 128), CommonUISystem.Instance.mainPanel.LockScreenBtn.Tint);
    }

    [Fact]
    public void EscapeClosesTheConsoleAndNothingBehindIt()
    {
        using var game = new HeadlessGame(".", isHome: true);
        Strike(Key.Backquote);
        Assert.True(DeveloperConsole.IsOpen);
        Strike(Key.Escape);
        // Both must be false: the first Escape is used up by the console, and the second one, with
        // nothing left to close, brings up a window.
        Assert.False(DeveloperConsole.IsOpen || UIManager.HasUI);
        Strike(Key.Escape);
        Assert.True(UIManager.HasUI);

        void Strike(Key key)
        {
            Input.Strike(key);
            game.Step(30);
        }
    }

    [Fact]
    public void TheBackKeyCanBeTypedIntoTheConsole()
    {
        using var game = new HeadlessGame(".", isHome: true);
        Input.Strike(Key.Backquote);
        game.Step(30);
        Input.Type("PRINT SimulateAndroidBackButtonPress");
        // The text gets two steps to arrive before Enter sends it off.
        game.Step(2);
        Input.Strike(Key.Enter);
        game.Step(30);
        Assert.Equal((false, true), (DeveloperConsole.IsOpen, UIManager.HasUI));
    }
}
