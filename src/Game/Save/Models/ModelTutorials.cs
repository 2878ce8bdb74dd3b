/*
 * Sets up TomeTip from the saved tutorial, or from an empty one, and registers Receive, which
 * replaces it by the server's and saves that.
 */
using Merge.Proto.SyncTutorialProto;

namespace Corvalis.Brambleton;

/// <summary>Brings back what the player has been told.</summary>
public static class ModelTutorials
{
    public static SaveData_Tutorial? LoadData()
    {
        ResponseManager.RegisterMode<SyncTutorial>(MergeModelConstant.MODEL_TUTORIALS, Receive);
        var saved = QVSaveLoad.LoadTutorial();
        TomeTip.InitFromSaveData(saved ?? new());
        return saved;
    }

    static void Receive(SyncTutorial message)
    {
        // No present record goes in here, so the result rests on the message alone.
        var told = SyncDataParse.ParseS2C<SaveData_Tutorial>(message)!;
        TomeTip.InitFromSaveData(told);
        QVSaveLoad.SaveTutorial(told);
    }
}
