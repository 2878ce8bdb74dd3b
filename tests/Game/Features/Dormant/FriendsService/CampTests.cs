namespace Corvalis.Brambleton.Tests;

public class CampTests
{
    /// <summary>A visit to one's own home: all that stands there can be seen, nothing can be touched, and home is as it was.</summary>
    [Fact]
    public void AGardenIsShownAndNothingOfItIsKept()
    {
        using var game = new GameRun();
        game.Enter();
        string[] things = [.. Game.CurrentLevel!.GetSaveDataObject().m_drawnObjectsData!.Select(static it => it.m_prefabName!)];
        int creatures = OwnedMonsterManager.GetOwnedMonstersCount(), standing = DrawnObject.GetAllDrawnObjects().Count;
        ConsoleCommands.ShowCamp();
        game.Until(static () => Game.GameState == GameStateID.InFriendCamp);
        game.Step(60);
        var camp = Scenes.Components.OfType<QVCamp>().Single();
        Assert.NotEmpty(camp.visibleIndices);
        Assert.NotEmpty(camp.foggedIndices);
        Assert.Empty(DrawnObject.GetAllDrawnObjects());
        var shown = Scenes.Components.OfType<DrawnObject>().Select(static it => it.Definition?.PrefabName).ToHashSet();
        Assert.All(things, thing => Assert.Contains(thing, shown));
        UIManager.Show(Modal_Settings.Path);
        game.Step(60);
        for (int i = 0; i < 2; i++) // the key closes what is in front, but leads nobody away
        {
            Input.Strike(Key.Escape);
            game.Step(60);
            Assert.False(UIManager.HasUI);
        }
        QVCamp.QuitCamp();
        game.Until(static () => Game.IsPlayable && Game.GameState == GameStateID.InLevel);
        game.Step(60);
        Assert.Equal((creatures, standing), (OwnedMonsterManager.GetOwnedMonstersCount(), DrawnObject.GetAllDrawnObjects().Count));
    }

    [Fact]
    public void OfACrowdTwentyShowUp()
    {
        FreshStatics.Restore();
        var creatures = Enumerable.Range(0, 41).Select(static i => new SaveData_DrawnObject { m_guid = (ulong)i }).ToList();
        Assert.Equal(creatures.Take(20), QVCamp.ChooseDragons(creatures[..40]));
        Assert.Equal(creatures.Take(20), QVCamp.ChooseDragons(creatures)); // none of them is at home
        Assert.Equal((1, 6, 2), (QVCamp.GetDragonCount(5, 20), QVCamp.GetDragonCount(30, 20), QVCamp.GetDragonCount(10, 20)));
    }

    /// <summary>The last step ends exactly there, and whoever stands there already stays.</summary>
    [Fact]
    public void AWandererArrives()
    {
        FreshStatics.Restore();
        var walker = new SceneObject("Walker").Add<QVWanderer>();
        var goal = new Vector3(1, 2, 2);
        walker.Init(2, .65f, new(0, 0), () => new(goal));
        walker.StartWandering();
        for (int i = 0; i < 400; i++) FrameLoop.Step();
        Assert.Equal(goal, walker.SceneObject.Position);
    }
}
