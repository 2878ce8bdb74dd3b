namespace Corvalis.Brambleton;

/// <summary>Slides the HUD over the edges of the screen while the guide wants all eyes on the board, and back again.</summary>
public sealed class Component_MainIconMove : Singleton<Component_MainIconMove>
{
    const float DeltaPos = 500, SecondsOut = .5f, SecondsBack = 1;

    readonly Timer moveTimer = new();
    Pinned[] _groups = [];
    float moveStartVect, moveCurrentVect;
    int _way;

    public static Component_MainIconMove Of(UIPanel_MainPanel hud) => Exists ? Instance : hud.SceneObject.Add<Component_MainIconMove>();

    public void SetMoveOut() => Move(way: 1, SecondsOut);

    public void SetDefault() => Move(way: -1, SecondsBack);

    /// <summary>Everything is back at once.</summary>
    public void OnEndMoveAction()
    {
        (_way, moveStartVect) = (0, 0);
        Place(0);
    }

    protected override void OnUpdate()
    {
        if (_way == 0) return;
        moveTimer.Update(Clock.FrameTime);
        float share = MathF.Min(1, moveTimer.PercentElapsed);
        Place(Math.Clamp(_way > 0 ? moveStartVect + ((1 - moveStartVect) * share) : moveStartVect * (1 - share), 0, 1));
        if (moveTimer.Done) _way = 0;
    }

    /// <summary>It begins wherever the last one has got to.</summary>
    void Move(int way, float seconds)
    {
        _groups = [.. SceneObject.GetAll<Pinned>(inactive: true)];
        (_way, moveStartVect) = (way, moveCurrentVect);
        moveTimer.Set(seconds);
    }

    void Place(float amount)
    {
        moveCurrentVect = amount;
        foreach (var group in _groups)
            if (group) group.SceneObject.LocalPosition = new(EdgeOf(group.Spot) * DeltaPos * amount, group.SceneObject.LocalPosition.Z);
    }

    /// <summary>What stands above leaves upwards, what stands below downwards, and the rest to its side.</summary>
    static Vector2 EdgeOf(Vector2 spot) => spot switch
    {
        { Y: < .2f } => new(0, -1),
        { Y: > .8f } => new(0, 1),
        { X: 0 } => new(-1, 0),
        { X: 1 } => new(1, 0),
        _ => default,
    };
}
