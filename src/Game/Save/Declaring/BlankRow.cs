namespace Corvalis.Brambleton;

/// <summary>Something that only the compact form has, and that nobody reads any more.</summary>
sealed class BlankRow<R>(int since, Action<QVBinaryWriter> fill, Action<QVBinaryReader> skip) : RecordRow<R>(since)
{
    public override void Write(R record, QVBinaryWriter writer) => fill(writer);

    public override void Read(R record, QVBinaryReader reader, int format) => skip(reader);
}
