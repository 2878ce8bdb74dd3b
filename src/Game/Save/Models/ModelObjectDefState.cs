/*
 * Applies the saved object states when loading, and registers Receive, which lays a server message
 * over the present state, applies the result and saves it.
 */
using Merge.Proto.SyncObjectDefStateProto;

namespace Corvalis.Brambleton;

/// <summary>Brings back what the player has discovered.</summary>
public static class ModelObjectDefState
{
    /// <summary>
    /// Null if nothing was saved; an empty state has then been applied all the same.
    /// </summary>
    public static SaveData_ObjectDefState? LoadData()
    {
        ResponseManager.RegisterMode<ObjectDefState>(MergeModelConstant.MODEL_OBJECT_DEFSTATE, Receive);
        var saved = QVSaveLoad.LoadObjectStates();
        (saved ?? new()).InitObjectDefStateFromSaveData();
        return saved;
    }

    static void Receive(ObjectDefState message)
    {
        var known = SyncDataParse.ParseS2C(message, SaveData_ObjectDefState.GetSaveDataObject())!;
        known.InitObjectDefStateFromSaveData();
        QVSaveLoad.SaveObjectStates(known);
    }
}
