namespace Corvalis.Brambleton.Tests;

public class CallersTests
{
    /// <summary>On the first land, a boat, the doorstep and parcels lay on top of each other, words and all. Any of them may come first.</summary>
    [Theory]
    [InlineData("boat, parcel, doorstep, parcel, parcel")]
    [InlineData("doorstep, parcel, parcel, parcel, crowd, boat")]
    [InlineData("parcel, doorstep, boat, parcel, parcel")]
    [InlineData("crate, parcel, doorstep, boat, parcel")]
    public void WhatCallsThePlayerLeavesTheOthersInSight(string order)
    {
        using var run = new GameRun();
        run.Enter();
        foreach (string caller in order.Split(", "))
        {
            Send(caller);
            run.Step(240);
        }
        var places = Callers.FindPlaces();
        Assert.Equal(5, places.Count);
        Assert.All(places, place => Assert.Single(places, place.Intersects));
    }

    /// <summary>Else the view would follow it there. He looks at the shore, where land ends soon.</summary>
    [Fact]
    public void WhatMakesRoomForOthersStaysInSight()
    {
        using var run = new GameRun();
        run.Enter();
        run.Step(200);
        var shore = new Vector2(25.3f, 16.6f);
        CameraManager.Instance.CenterAt(shore);
        run.Step(5);
        for (int i = 0; i < 5; i++)
        {
            Send("parcel");
            run.Step(60);
        }
        Assert.Equal(shore, CameraManager.Instance.Position2D);
    }

    static void Send(string caller)
    {
        if (caller == "doorstep") QVDailyChestsManager.SpawnChest();
        else if (caller == "parcel") Level.BringHomeItems_Drop([new() { m_prefabName = "Mystery_Egg_1" }], BringHomeFromType.Level);
        else if (caller == "crate") DrawnObject.CreateInFreeCell("Element_GiftChest_Novice");
        else if (caller == "crowd") Board.Instance.EmptyLivingCells.ToList().ForEach(static cell => DrawnObject.Create("Clock_1")!.PutOn(new(cell)));
        else
        {
            GoodsShipManager.SendHome([new(GoodsType.Item, "Mystery_Egg_1", 2)], RewardFromType.None, GoodsShipType.World);
            GoodsShipManager.CheckCurrentLevelAllGoodsShip();
        }
    }
}
