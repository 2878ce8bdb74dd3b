namespace Corvalis.Brambleton;

/// <summary>The file is to hold this and nothing else.</summary>
public sealed class SyncAction_ReplaceFile(string file, SaveRecord record) : SyncAction(file)
{
    public override bool HasData => record.HasData;

    public override ISyncCommand ToCommand() => new SaveServerAction(new QVKeyValuePair(File, JsonBuffer.Of(record.Export)));
}
