namespace Corvalis.Brambleton;

/// <summary>The file is to take over what the patch names. An empty patch empties it.</summary>
public class SyncAction_PatchFile(string file, QVSyncObject patch) : SyncAction(file)
{
    public override bool HasData => !patch.IsEmpty;

    public override ISyncCommand ToCommand() => new PatchServerAction(new QVKeyValuePair(File, ToText()));

    protected JsonBuffer ToText() => JsonBuffer.Of(patch.Export);
}
