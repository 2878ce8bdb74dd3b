namespace Corvalis.Brambleton.Engine;

/// <summary>A motion that a cut-out figure can play.</summary>
public sealed class SkeletonMotion(string name, float seconds)
{
    internal List<SkeletonTrack> Tracks { get; } = [];

    public string Name => name;

    public float Seconds => seconds;
}
