namespace Corvalis.Brambleton;

/// <summary>What a column holds.</summary>
public enum SqliteFieldType
{
    Undefined, Int, Float, String,
}
