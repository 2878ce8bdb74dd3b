/*
 * Looks up the setting "egg_bank" at each access, the key OpenEggBank sets.
 */
namespace Corvalis.Brambleton;

public static partial class BrambletonAppConfig
{
    public static QVEggBankVariant EGG_BANK_DATA => Setting("egg_bank", default(QVEggBankVariant));
}
