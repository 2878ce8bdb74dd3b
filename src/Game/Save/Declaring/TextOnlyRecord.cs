namespace Corvalis.Brambleton;

/// <summary>A record that came when there was no compact form any more.</summary>
public abstract class TextOnlyRecord<R> : SaveRecord<R> where R : TextOnlyRecord<R>, new()
{
    public override void Write(QVBinaryWriter writer) { }

    public override void Read(QVBinaryReader reader) { }
}
