namespace Corvalis.Brambleton;

/// <summary>A record whose compact form doesn't tell its format, for there has been only one.</summary>
public abstract class UnnumberedRecord<R> : SaveRecord<R> where R : UnnumberedRecord<R>, new()
{
    public override void Write(QVBinaryWriter writer) => Table.Write((R)this, writer);

    public override void Read(QVBinaryReader reader) => Table.Read((R)this, reader, Table.Format);
}
