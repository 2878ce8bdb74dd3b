namespace Corvalis.Brambleton.Tests;

public class FirstHourTests
{
    /// <summary>Houses are sold only to whoever has seen somebody nap, so the first bed has to lie at home.</summary>
    [Fact]
    public void BehindTheSecondFogATiredBramblingFindsABedAndThenThereAreHousesToBuy()
    {
        using var folder = new TemporaryFolder();
        using var game = new GameRun(folder.Path);
        game.Enter();
        game.Step(300);
        UI_TutorManager.UpdateTutorState(TutorStep.Tip_AllAsleep, isPending: true);
        foreach (var fog in new[] { FogGroupID.A, FogGroupID.B0 }) Board.Instance.GetFogArea(fog)!.Unfog();
        DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root");
        game.Step(300);
        Component_Plume_BuildMenu.RefreshBuildCountButtonAndPips();
        Assert.Equal((1, false), (Monster.ActiveMonsters.Count, Component_Plume_BuildMenu.IsBuildShopActive));

        Monster.AllMonsterToSleep(tutor: true);
        game.Until(static () => Monster.ActiveMonsters.Count == 0);
        Newcomer.Learn(game);
        Component_Plume_BuildMenu.RefreshBuildCountButtonAndPips();
        Assert.True(Component_Plume_BuildMenu.IsBuildShopActive);
    }
}
