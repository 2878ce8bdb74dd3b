using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>Helps with values that others have written.</summary>
public static class UExt
{
    /// <summary>The whole number that something stands for: -1 for nothing, 0 for what is no number.</summary>
    public static int Int32(object? obj)
    {
        if (obj is null) return -1;
        try
        {
            return Convert.ToInt32(obj, CultureInfo.InvariantCulture);
        }
        catch (Exception e) when (e is FormatException or OverflowException or InvalidCastException)
        {
            EngineLog.Error($"Error in UExt::Int32(). Trying to convert:\n\n   {obj}: {e}");
            return 0;
        }
    }

    /// <summary>"1,234", whatever the player's language.</summary>
    public static string ToThousandthString(this int value) => Globals.FormatWithCommas(value);

    /// <summary>Adds something to the list of a key, which needn't have one yet.</summary>
    public static void SetKeyValueToList<TKey, TValue>(this IDictionary<TKey, List<TValue>> dict, TKey key, TValue value)
    {
        if (dict.TryGetValue(key, out var list)) list.Add(value);
        else dict[key] = [value];
    }
}
