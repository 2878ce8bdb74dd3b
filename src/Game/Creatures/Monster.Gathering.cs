namespace Corvalis.Brambleton;

/// <summary>Whoever is put beside one of its kind waits there with it: it takes a while until the player has brought them all, and with five even longer.</summary>
public partial class Monster
{
    const float SecondsForOthers = 12, Near = 2;

    double _waitsUntil;

    public bool WaitsForOthers => Clock.Time < _waitsUntil;

    /// <summary>A Yawn that comes near goes before: until the others are there, land would fall asleep.</summary>
    bool IsHeldByOthers => WaitsForOthers && !GetClosestTarget(Enemy.Enemies);

    bool IsAtLeisure => MonsterState is MonsterStateID.Idle or MonsterStateID.Wander;

    /// <summary>Whether it can merge: guests and sleepers can't.</summary>
    public bool TakesPart => IsActive && !AwayFromHome && !InAHome;

    protected override void StandBeside(DrawnObject twin)
    {
        base.StandBeside(twin);
        if (((Monster)twin).IsAtLeisure) MeetAt(twin.Position2D);
    }

    /// <summary>It waits with those of its kind who are there. Nobody leaves his work for it.</summary>
    public void MeetAt(Vector2 place)
    {
        foreach (var it in ActiveMonsters)
        {
            if (it.Definition != Definition || !it.IsAtLeisure || it != this && Vector2.Distance(it.Position2D, place) >= Near) continue;
            it.SetToIdle();
            it._waitsUntil = Clock.Time + SecondsForOthers;
        }
    }
}
