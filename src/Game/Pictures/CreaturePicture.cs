namespace Corvalis.Brambleton;

/// <summary>The picture of a creature that breathes and looks around, as its breed does.</summary>
public sealed class CreaturePicture : Picture
{
    public Breed Breed { get; set; } = Breed.Cinder;

    /// <summary>Each begins at another moment, so that a crowd doesn't move like one.</summary>
    float _start = Globals.Random(60);

    protected override Pose RestingPose => CreatureMotion.Idle(Breed, _start + (float)Clock.Time);
}
