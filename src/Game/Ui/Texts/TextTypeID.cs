namespace Corvalis.Brambleton;

/// <summary>Whether a string is shown as it is, or names a term.</summary>
public enum TextTypeID
{
    Text,
    LocKey,
}
