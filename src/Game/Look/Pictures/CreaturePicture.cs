namespace Corvalis.Brambleton;

/// <summary>The picture of a creature that breathes and looks around, and goes or flies about, as its breed does. It was painted looking to the left.</summary>
public sealed class CreaturePicture : Picture
{
    /// <summary>Between standing and going.</summary>
    const float SecondsOfChange = .2f;

    public Breed Breed { get; set; } = Breed.Cinder;

    /// <summary>Each begins at another moment, so that a crowd doesn't move like one.</summary>
    float _start = Globals.Random(60);

    float _way;
    float _going;

    protected override Pose RestingPose => InItsDirection(CreatureMotion.Idle(Breed, _start + (float)Clock.Time)) * (1 - _going);

    /// <summary>What it does by itself, it does to where it looks.</summary>
    public Pose InItsDirection(Pose pose) => Facing < 0 ? pose.Mirrored : pose;

    public bool IsGoing => _going > 0;

    /// <summary>To be called in each frame in which it may go.</summary>
    /// <param name="pace">1 is its usual one, 0 stands.</param>
    public void Go(float pace, bool carries)
    {
        if (pace == 0 && _going == 0) return;
        float change = Clock.FrameTime / SecondsOfChange;
        _going = pace > 0 ? MathF.Min(1, _going + change) : MathF.Max(0, _going - change);
        _way += Clock.FrameTime * Math.Clamp(pace, .7f, 2);
        float time = _start + _way;
        Take(InItsDirection(carries ? CreatureMotion.Carry(Breed, time) : CreatureMotion.Go(Breed, time)) * _going);
    }
}
