using static Corvalis.Brambleton.SaveData_PlayerPrefs;

namespace Corvalis.Brambleton;

/// <remarks>Another garden of the player's takes the place of this one, and its pass comes with it. Older games have sent only half of a newcomer's pass. Nobody gets the first ones twice that way.</remarks>
public sealed partial class MiniBattlePassSystem
{
    /// <param name="there">The other garden's preferences.</param>
    public static void TakeOver(QVSyncObject there)
    {
        if (there.ContainsKey(NumberOf(Consts.MBP_NewPlayerType))) return;
        int count = DataAsset.Load<MiniBattlePassData>()?.MiniBattlePassNewPlayerDataGroups.Count ?? 0;
        if (NewPlayerType < NotBegun || NewPlayerType >= count) return;
        int type = NumberOf(Consts.MBP_NewPlayerType_Cloud), times = NumberOf(Consts.MBP_UseCloudDataFlag);
        int timesKept = there.ContainsKey(times) ? there.GetInt(times) : Prefs.GetInt(Consts.MBP_UseCloudDataFlag);
        bool isFurther = HasOpened && there.ContainsKey(type) && NewPlayerType >= there.GetInt(type);
        if (isFurther || (HasOpened ? count >= timesKept : there.GetInt(NumberOf(Consts.MBP_OpenBefore)) <= 0))
        {
            KeepLocal(there, static name => name.StartsWith("MB", StringComparison.Ordinal) && name is not (Consts.MBP_NewPlayerType_Cloud or Consts.MBP_UseCloudDataFlag));
            if (HasOpened && !isFurther) there.SetValue(times, timesKept + 1);
            return;
        }
        if (HasOpened) there.DeleteKeyIfExist(StringValueStrKeyDic.First(static it => it.Value == Consts.MBP_NewReclaim).Key);
        NewPlayerType = count;
        there.SetValue(type, count);
    }
}
