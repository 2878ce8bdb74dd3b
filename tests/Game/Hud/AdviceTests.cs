/*
 * Checks when a spoken tip appears and when it is held back. xUnit makes a new instance for each
 * case, so each starts with its own folder and a game that has been entered and has run for ten
 * seconds. A case sets up a thing or a purse, lets time pass with Step, and reads
 * TomeTip.AnyTutorialShowing. Work and Touch are the player's hand: Touch gives a reason for a
 * tip, and Work keeps him too busy to hear it.
 */
using static Corvalis.Brambleton.GameTipTypeID;

namespace Corvalis.Brambleton.Tests;

/// <summary>The owl speaks of what he sees, or she waits for the next time.</summary>
public sealed class AdviceTests : IDisposable
{
    readonly TemporaryFolder _folder = new();
    readonly GameRun _game;

    public AdviceTests()
    {
        _game = new(_folder.Path);
        _game.Enter();
        _game.Step(10 * Clock.Rate);
    }

    /// <summary>
    /// The game goes first, as it works in that folder.
    /// </summary>
    public void Dispose()
    {
        _game.Dispose();
        _folder.Dispose();
    }

    /// <summary>He has touched it, and has long turned to something else.</summary>
    [Theory]
    [InlineData("House_of_Cards", Tip_ImmovableObjects)]
    [InlineData("Stone_1_Root", Tip_StoneCollected)]
    public void WhoeverPlaysOnHearsItTheNextTime(string kind, GameTipTypeID tip)
    {
        Work();
        Touch(kind);
        // Six rounds take more than twelve seconds, so the tip has lapsed before he rests.
        // EverShown must stay false, as the second touch has to bring the tip after all.
        for (int i = 0; i < 6; i++) Work();
        _game.Step(20 * Clock.Rate);
        Assert.Equal((false, false), (TomeTip.AnyTutorialShowing, TomeTip.EverShown(tip)));

        Touch(kind);
        _game.Until(static () => TomeTip.AnyTutorialShowing);
    }

    /// <summary>Once a hut is finished, it merges with others.</summary>
    [Theory]
    [InlineData("Clock_8", false)]
    [InlineData("Clock_3", true)]
    public void OnlyWhatNeverMergesIsCalledOneOfAKind(string kind, bool isUnfinished)
    {
        var thing = DrawnObject.CreateInFreeCell(kind)!;
        // It becomes a site before it is selected, so the selection already meets it unfinished.
        if (isUnfinished) thing.SceneObject.Add<Component_LeafConstructible>().BeginSite();
        _game.Step(Clock.Rate);
        thing.Select();
        _game.Step(5 * Clock.Rate);
        Assert.Equal(!isUnfinished, TomeTip.AnyTutorialShowing);
    }

    /// <summary>He makes room at once.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NobodyIsToldOfAFullPurseThatHeHasEmptied(bool isStillFull)
    {
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, Currencies.GetCurrencyCaps(CurrencyID.Emblems), allowOverflowOfCap: false);
        Work();
        Touch("Magic_Coin_1_Root");
        // He empties the purse after the touch but before the tip comes, so what counts is the
        // purse at the later moment.
        if (!isStillFull) Currencies.SetCurrencyAmount(CurrencyID.Emblems, 0, allowOverflowOfCap: true);
        _game.Step(8 * Clock.Rate);
        Assert.Equal(isStillFull, TomeTip.AnyTutorialShowing);
    }

    /// <summary>He looks elsewhere while somebody goes in for a break.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheOwlSpeaksOfAHouseThatHeSees(bool isInSight)
    {
        var house = DrawnObject.CreateInFreeCell("MonsterHouse_1")!;
        // Twenty units to the side put the house out of view, and the camera is there before
        // anybody goes in.
        CameraManager.Instance.CenterAt(house.Position2D + (isInSight ? default : new Vector2(20, 0)));
        _game.Step(5 * Clock.Rate);
        house.m_homeComponent!.EnterHome((Monster)DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root")!, HomeEnterReasonID.Relax, loadedFromSave: false);
        _game.Step(2 * Clock.Rate);
        Assert.Equal(isInSight, TomeTip.AnyTutorialShowing);
    }

    /// <summary>He has played long enough to be told, but not paused yet, and may leave now.</summary>
    [Fact]
    public void WhoeverHasntHeardOfFogHasStillToHearOfIt()
    {
        // ToArray copies the list first, so that destroying eggs can't disturb the loop.
        foreach (var egg in DrawnObject.GetDefObject("Dragon_Crimson_0")!.ToArray()) egg.DestroyDrawnObject_Immediate();
        foreach (var step in new[] { TutorStep.SD_DragonEggs, TutorStep.Tip_EvilFog }) UI_TutorManager.UpdateTutorState(step, isPending: true);
        CommonUISystem.Instance.TeachNext();
        // Forty rounds are over 80 seconds of play without a longer rest. The fog step has to be
        // unmarked even then, and the tip comes once Until lets time pass without taps.
        for (int i = 0; i < 40; i++) Work();
        Assert.Equal((false, true), (TomeTip.AnyTutorialShowing, UI_TutorManager.IsUnmarked(TutorStep.Tip_EvilFog)));
        _game.Until(static () => TomeTip.AnyTutorialShowing);
    }

    [Fact]
    public void AnArrowGoesWithItsTip()
    {
        TomeTip.GetTip(Tip_CoinsFull)!.Show();
        _game.Step(5);
        Assert.True(IsAnythingPointedAt());
        CommonUISystem.Instance.TomeTipWindowComponent.Tapped(forceComplete: false);
        _game.Step(5);
        Assert.False(IsAnythingPointedAt());

        static bool IsAnythingPointedAt() => Scenes.Components.Any(static it => it.SceneObject.Name == nameof(BouncingArrow));
    }

    /// <summary>He is in the middle of something.</summary>
    void Work()
    {
        // Last throws if there is no empty living cell, so the board needs at least one.
        _game.Tap(Board.Instance.EmptyLivingCells.Last().Center);
        _game.Step(2 * Clock.Rate);
    }

    void Touch(string kind)
    {
        var thing = DrawnObject.CreateInFreeCell(kind)!;
        _game.Step(Clock.Rate / 2);
        _game.Tap(thing.Position2D);
    }
}
