namespace Corvalis.Brambleton;

/// <summary>Clouds that part over the place that the player comes to.</summary>
public static partial class OpeningCloudManager
{
    /// <summary>Where the view rests once they are gone.</summary>
    [NotBuilt]
    public static Vector2 CameraEndPos => CameraManager.Instance.Position2D;

    /// <summary>Parts them for the first place of a run.</summary>
    [NotBuilt]
    public static void Play() => CommonUISystem.Instance.IsOpeningCloudShowing = false;

    /// <summary>Parts them over the island, and shows newcomers around.</summary>
    [NotBuilt]
    public static void PlayForDemonIslandTutor() { }
}
