namespace Corvalis.Brambleton;

/// <summary>A column, or what a row has in it.</summary>
public sealed record SqliteField(string name, SqliteFieldType type, object? value = null)
{
    public SqliteField(string name, string nativeType, object? value = null) : this(name, SqliteUtilities.FieldTypeOf(nativeType), value) { }

    public string? GetStringValue() => value?.ToString();

    public int GetIntValue() => (int)value!;

    public float GetFloatValue() => (float)value!;
}
