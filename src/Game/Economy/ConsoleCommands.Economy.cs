using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <remarks>What only the settings bring, for a look at it.</remarks>
public static partial class ConsoleCommands
{
    static void Set(string key, object value) => Context.GetInstance().PutData(KHConsts.SETTINGS__CONTEXT_KEY, key, value, updateIfExists: true);
}
