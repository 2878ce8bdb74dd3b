namespace Corvalis.Brambleton;

/// <summary>Whoever is put beside one of its kind waits there with it: it takes a while until the player has brought them all, and with five even longer.</summary>
public partial class Monster
{
    const float SecondsForOthers = 12, Near = 2;

    double _waitsUntil;

    public bool WaitsForOthers => Clock.Time < _waitsUntil;

    /// <summary>Whether it can merge: guests and sleepers can't.</summary>
    public bool TakesPart => IsActive && !AwayFromHome && !InAHome;

    protected override void StandBeside(DrawnObject twin)
    {
        base.StandBeside(twin);
        foreach (var it in ActiveMonsters)
            if (it == twin || it == this || it.Definition == Definition && it.MonsterState is MonsterStateID.Idle or MonsterStateID.Wander && Vector2.Distance(it.Position2D, twin.Position2D) < Near)
                it.WaitForOthers();
    }

    void WaitForOthers()
    {
        if (SetToIdleIfInterruptible(allowForceDropOfItem: false)) _waitsUntil = Clock.Time + SecondsForOthers;
    }
}
