namespace Corvalis.Brambleton;

/// <summary>Whoever is put beside one of its kind waits there with it: it takes a while until the player has brought them all, and with five even longer.</summary>
public partial class Monster
{
    const float SecondsForOthers = 12, Near = 2;

    double _waitsUntil;

    public bool WaitsForOthers => Clock.Time < _waitsUntil;

    bool IsAtLeisure => MonsterState is MonsterStateID.Idle or MonsterStateID.Wander;

    /// <summary>Whether it can merge: guests and sleepers can't.</summary>
    public bool TakesPart => IsActive && !AwayFromHome && !InAHome;

    protected override void StandBeside(DrawnObject twin)
    {
        base.StandBeside(twin);
        if (!((Monster)twin).IsAtLeisure) return; // nobody leaves his work for it
        foreach (var it in ActiveMonsters)
        {
            if (it.Definition != Definition || !it.IsAtLeisure || Vector2.Distance(it.Position2D, twin.Position2D) >= Near) continue;
            it.SetToIdle();
            it._waitsUntil = Clock.Time + SecondsForOthers;
        }
    }
}
