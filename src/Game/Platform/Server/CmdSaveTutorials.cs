using Merge.Proto.SyncTutorialProto;

namespace Corvalis.Brambleton;

/// <summary>Gives the server what the player has been told.</summary>
public static class CmdSaveTutorials
{
    public static CmdBase Creator() => new(MergeProtocolConstant.CS_SAVE_TUTORIAL, SyncDataParse.Parse<SyncTutorial>(TomeTip.GetSaveDataObject())!);
}
