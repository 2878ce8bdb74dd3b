/*
 * Switches the egg bank on with a flat price for trying out.
 */
namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    public static void OpenEggBank(int price) => Set("egg_bank", new QVEggBankVariant(isEnabled: true, new(isFlat: true, price)));
}
