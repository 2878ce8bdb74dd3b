namespace Corvalis.Brambleton.Tests;

/// <summary>He shakes the old maple, has huts of leaves built, and blows their balls at the fog.</summary>
sealed class LeafHabit : Habit
{
    public override (string Gift, Action Take)? Look(Resident player)
    {
        if (!LeafActivityManager.IsActivityNow) return null;
        if (LeafTreeKeeper.HasBall) return ("maple", Scenes.Components.OfType<LeafTreeKeeper>().First().On_GameObject_Tapped);
        var things = DrawnObject.GetAllDrawnObjects().FindAll(static it => it.Idle && !it.Dead);
        var ball = things.Find(static it => it.Definition.LeafActivityObjPoint > 0 && !it.Definition.Matchable);
        if (ball) return ("leaves", ball!.ConfirmedTap);
        var hut = things.Find(it => it.leafConstructible && it.leafConstructible!.needActivate && player.Try(it));
        return hut ? ("hut", () => Monster.TrySendDragonToInteractWithTarget_FromDoubleTap(hut!)) : null;
    }
}
