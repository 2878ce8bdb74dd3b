namespace Corvalis.Brambleton;

/// <summary>The colours of short notices.</summary>
public enum InfoTextColorID
{
    Blue,
    Green,
    Red,
    White,
    Yellow,
}
