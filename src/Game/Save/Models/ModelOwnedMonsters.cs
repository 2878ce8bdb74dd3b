/*
 * Hands the saved creatures to OwnedMonsterManager, and registers Receive, which does the same
 * with those of a server message and then saves them.
 */
using Merge.Proto.SyncOwnedMonstersProto;

namespace Corvalis.Brambleton;

/// <summary>Brings back the player's creatures.</summary>
public static class ModelOwnedMonsters
{
    public static SaveData_OwnedMonsters? LoadData()
    {
        ResponseManager.RegisterMode<OwnedMonsters>(MergeModelConstant.MODEL_OWNEDMONSTERS, Receive);
        var saved = QVSaveLoad.LoadMonsters();
        OwnedMonsterManager.Init(saved);
        return saved;
    }

    static void Receive(OwnedMonsters message)
    {
        // The saved creatures go in as the base, to complete what the message leaves out.
        var owned = SyncDataParse.ParseS2C(message, QVSaveLoad.LoadMonsters())!;
        OwnedMonsterManager.Init(owned);
        QVSaveLoad.SaveMonsters(owned);
    }
}
