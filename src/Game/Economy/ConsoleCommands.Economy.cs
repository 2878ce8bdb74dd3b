using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <remarks>What only the settings bring, for a look at it.</remarks>
public static partial class ConsoleCommands
{
    public static void OpenEggBank(int price) => Set("egg_bank", new QVEggBankVariant(isEnabled: true, new(isFlat: true, price)));

    public static void SellAlarmClocks()
    {
        Set("abonus_enabled", true);
        QVAlarmClockManager.OnStarCountUpdated();
    }

    static void Set(string key, object value) => Context.GetInstance().PutData(KHConsts.SETTINGS__CONTEXT_KEY, key, value, updateIfExists: true);
}
