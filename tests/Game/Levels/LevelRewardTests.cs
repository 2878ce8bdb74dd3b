/*
 * Saves two prizes in one game, then opens the home twice from the same folder to see that they
 * arrive together and aren't handed out again.
 */
namespace Corvalis.Brambleton.Tests;

public class LevelRewardTests
{
    [Fact]
    public void WhatWasWonElsewhereWaitsAtHomeInOneParcelAndComesOnce()
    {
        using var folder = new TemporaryFolder();
        using (new HeadlessGame(".", folder.Path))
        {
            foreach (string prize in new[] { "b", "c" }) SaveLoad.AddItemToSavedBringHomeRewards(prize, BringHomeFromType.Level);
            Assert.True(QVSyncManager.Instance!.Flush());
        }
        for (int visit = 0; visit < 2; visit++)
        {
            using var home = new HeadlessGame("...", folder.Path, isHome: true);
            home.Step(60);
            // On the second visit the parcel comes from the saved board; a repeated delivery would
            // make two and fail Single.
            var parcel = Assert.Single(DrawnObject.GetAllDrawnObjects(), it => it.IsLoot);
            Assert.Equal(["b", "c"], parcel.CustomLootBundle.GetAllListPrefabNames());
            Assert.True(QVSyncManager.Instance!.Flush());
        }
    }
}
