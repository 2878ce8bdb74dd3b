/*
 * Plays in a home of 27 rows, rewrites its save as if it had only 25, and loads it again to see
 * that the board comes out unchanged.
 */
namespace Corvalis.Brambleton.Tests;

public class OldHomeTests
{
    const int HeightOfOldHome = 25, Added = 2;

    [Fact]
    public void WhatStoodInASmallHomeFindsItsPlaceInTheLargeOne()
    {
        string map = "a..\n.x.\n" + string.Join('\n', Enumerable.Repeat("...", HeightOfOldHome + Added - 2));
        using var folder = new TemporaryFolder();
        string played;
        using (var game = new HeadlessGame(map, folder.Path, isHome: true))
        {
            // Rows count upwards from the last line of the map, so y 25 is the second line. The x
            // moves there from column 1 to 2, which sets the board apart from a fresh one.
            var moved = Board.Instance.GetCell(1, 25)!.Occupant!;
            moved.VacateMetaCell();
            moved.PutOn(Board.Instance.GetMetaCell_CenteredOn(Board.Instance.GetCell(2, 25)!.Center, moved)!);
            played = game.Board;
            QVSaveLoad.SaveLevelData(MakeOld(Game.CurrentLevel!.GetSaveDataObject()), Consts.LEVEL_HOME);
            Assert.True(QVSyncManager.Instance!.Flush());
        }
        using var later = new HeadlessGame(map, folder.Path, isHome: true);
        Assert.Equal(played, later.Board);
        Assert.Contains("..x", played);
    }

    /// <summary>
    /// Cuts the two lowest rows and shifts the rest down, changing the save in place. What stood at
    /// y 25 is stored at 23, so loading has to add 2 again.
    /// </summary>
    static SaveData_Level MakeOld(SaveData_Level save)
    {
        var land = save.m_boardData!;
        land.m_fogMapData!.m_fogGroupIDMap = [.. land.m_fogMapData.m_fogGroupIDMap.Select(static column => column[Added..])];
        land.m_cellsData!.RemoveAll(static cell => cell.m_yIndex < Added);
        foreach (var cell in land.m_cellsData) cell.m_yIndex -= Added;
        foreach (var it in save.m_drawnObjectsData!) it.m_position -= new Vector3(Board.MapGridToWorld(0, Added), 0);
        return save;
    }
}
