namespace Corvalis.Brambleton;

/// <summary>The kinds of places, as the HUD tells them apart.</summary>
[Flags]
public enum HudPlace
{
    Home = 1,

    /// <summary>A numbered level, or its challenge.</summary>
    Level = 2,
    Event = 4,
    Island = 8,

    Away = Level | Event | Island,
    Everywhere = Home | Away,
}
