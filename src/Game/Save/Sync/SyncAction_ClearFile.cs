/*
 * Leaves no data behind and gives the store a command that carries only the file's name.
 */
namespace Corvalis.Brambleton;

/// <summary>The file is to go.</summary>
public sealed class SyncAction_ClearFile(string file) : SyncAction(file)
{
    public override bool HasData => false;

    public override ISyncCommand ToCommand() => new ClearFileServerAction(new QVKeyValuePair(File));
}
