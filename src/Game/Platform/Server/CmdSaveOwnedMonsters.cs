/*
 * Builds, but doesn't send, the request with the creatures' saved record; its reply is number
 * 10012.
 */
using Merge.Proto.SyncOwnedMonstersProto;

namespace Corvalis.Brambleton;

/// <summary>Gives the server the player's creatures.</summary>
public static class CmdSaveOwnedMonsters
{
    public static CmdBase Creator() => new(MergeProtocolConstant.CS_SAVE_OWNED_MONSTER, SyncDataParse.Parse<OwnedMonsters>(OwnedMonsterManager.GetSaveData())!);
}
