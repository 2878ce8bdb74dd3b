namespace Corvalis.Brambleton;

/// <summary>What a close-up shows, and for how long.</summary>
public sealed record CinematicsData(string ID)
{
    public enum Timing { Before, After }

    /// <summary>The template of something that takes the whole screen until the player has seen enough.</summary>
    public string screenTakeoverId { get; init; } = "";

    public Timing CinematicsTiming { get; init; }

    /// <summary>Where the view goes, if neither a target nor a level is named.</summary>
    public float ScreenPositionX { get; init; }

    public float ScreenPositionY { get; init; }

    /// <summary>Half the height that can be seen; 0 leaves it as it is.</summary>
    public float Zoom { get; init; }

    public string TargetName { get; init; } = "";
    public string LevelId { get; init; } = "";

    /// <summary>Seconds until the view is there.</summary>
    public float TransitionDuration { get; init; } = 1;

    /// <summary>Seconds that it stays there; 0 waits until somebody ends it.</summary>
    public float CinematicDuration { get; init; }

    public string CustomAnimationId { get; init; } = "";
}
