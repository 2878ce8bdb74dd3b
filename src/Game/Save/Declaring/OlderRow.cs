namespace Corvalis.Brambleton;

/// <summary>A value that only old compact forms imply.</summary>
sealed class OlderRow<R>(int upTo, Action<R> complete) : RecordRow<R>(since: 0)
{
    public override void Read(R record, QVBinaryReader reader, int format)
    {
        if (format <= upTo) complete(record);
    }
}
