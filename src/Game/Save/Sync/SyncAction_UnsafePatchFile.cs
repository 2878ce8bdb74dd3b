namespace Corvalis.Brambleton;

/// <summary>As a patch. The store makes no difference between them.</summary>
public sealed class SyncAction_UnsafePatchFile(string file, QVSyncObject patch) : SyncAction_PatchFile(file, patch)
{
    public override ISyncCommand ToCommand() => new UnsafePatchServerAction(new QVKeyValuePair(File, ToText()));
}
