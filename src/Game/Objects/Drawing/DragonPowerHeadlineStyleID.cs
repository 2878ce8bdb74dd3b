namespace Corvalis.Brambleton;

/// <summary>How the word is put that rises when creatures' power has changed.</summary>
public enum DragonPowerHeadlineStyleID
{
    SpecificToEveryDragon,
    OverallDelta,
}
