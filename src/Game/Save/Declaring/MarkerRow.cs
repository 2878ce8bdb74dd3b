namespace Corvalis.Brambleton;

/// <summary>Something that only the text has, and that is the same in all records.</summary>
sealed class MarkerRow<R>(Enum key, int? number) : RecordRow<R>(since: SaveRecord.TextOnly)
{
    readonly string _key = key.ToString("D");

    public override IEnumerable<StoredKey> StoredKeys => [new(_key, key, number is null ? "empty" : FieldForms.Int.Name)];

    public override void Export(R record, JsonBuffer text)
    {
        text.Key(_key);
        if (number is { } value) text.Write(value);
        else text.WriteEmptyObject();
    }
}
