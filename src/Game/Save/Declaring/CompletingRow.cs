namespace Corvalis.Brambleton;

/// <summary>A value that compact forms of some formats only imply.</summary>
sealed class CompletingRow<R>(int since, int upTo, Action<R> complete) : RecordRow<R>(since)
{
    public override void Read(R record, QVBinaryReader reader, int format)
    {
        if (format <= upTo) complete(record);
    }
}
