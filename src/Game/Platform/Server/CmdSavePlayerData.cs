using Merge.Proto.SyncPlayerProto;

namespace Corvalis.Brambleton;

/// <summary>Gives the server what the player has.</summary>
public static class CmdSavePlayerData
{
    public static CmdBase Creator() => new(MergeProtocolConstant.CS_SAVE_PLAY_DATA, SyncDataParse.Parse<PlayerData>(SaveData_PlayerData.GetSaveDataObject())!);
}
