namespace Corvalis.Brambleton;

/// <summary>What the level sheet says of one level, and how often and how well the player has done it.</summary>
public sealed partial class LevelData
{
    public string LevelID = "";
    public int MapVersion = -1;
    public bool IsAHomeArea;
    public bool IsChallenge;
    public bool Saves = true;
    public EventTypeID EventType;
}
