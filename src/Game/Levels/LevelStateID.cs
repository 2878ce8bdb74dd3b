namespace Corvalis.Brambleton;

/// <summary>How far a level is.</summary>
public enum LevelStateID
{
    NONE,
    Playing,
    Complete,
    Defeat,
    Resetting,
}
