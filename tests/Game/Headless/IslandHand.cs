namespace Corvalis.Brambleton.Tests;

/// <summary>What anybody does on the island, by taps.</summary>
static class IslandHand
{
    public static void SailToIsland(this GameRun run)
    {
        Game.LoadLevel(Consts.LEVEL_ISLAND);
        run.Until(static () => Game.IsPlayable && Game.InDemonIsland);
    }

    /// <summary>Pays for one mist after the other. His hand is still on the land when he has paid for the last.</summary>
    public static void Pay(this GameRun run, params ReadOnlySpan<FogGroupID> mists)
    {
        foreach (var mist in mists)
        {
            run.Until(() => !Board.Instance.GetFogArea(mist)!.isHaveFogLock);
            Currencies.Credit(CurrencyID.IslandPower, 50, forceAdd: true);
            run.Step(30);
            run.Tap(Board.Instance.GetCell(15, 4)!.Center);
            Board.Instance.GetFogArea(mist)!.Tapped();
        }
    }

    /// <summary>Taps a place, and the button that hangs over it then.</summary>
    /// <returns>Whether somebody is at work there now.</returns>
    public static bool Work(this GameRun run, Workplace place)
    {
        if (place.m_selected) place.Deselect();
        place.Tapped();
        run.Step(20);
        var bubble = Board.InWorldUIRoot.Find(nameof(WorldBubble));
        if (bubble) run.Tap(bubble.Find("Button")!.Position.AsVector2());
        run.Step(40); // it takes a moment to go
        return place && place.Job;
    }

    /// <summary>There are buttons all around, so the place has to lie in the middle.</summary>
    public static void Tap(this GameRun run, Vector2 place)
    {
        CameraManager.Instance.ReleaseForTutor(); // it may just be on its way to something else
        CameraManager.Instance.Position2D = place;
        run.Step(1);
        var point = CameraManager.Instance.Camera.ToScreen(place);
        Input.Press(point);
        run.Step(3);
        Input.Release(point);
        run.Step(10);
    }
}
