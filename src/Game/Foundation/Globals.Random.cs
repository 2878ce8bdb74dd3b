/*
 * Draws numbers, list entries, shuffles and weighted keys from one shared generator. Float draws
 * scale RandomFloat, whole numbers go through Draw, and list picks use a whole number as index.
 * With a seeded generator, results depend on the order of calls, so one draw more or less shifts
 * those that follow.
 */
namespace Corvalis.Brambleton;

public static partial class Globals
{
    /// <summary>All chance of the game comes from here. Tests put in their own.</summary>
    public static Random s_randomNumberGenerator = new();

    /// <summary>
    /// NextDouble stays below 1, but the cast to float can round up to it, so a draw can reach its
    /// upper end.
    /// </summary>
    public static float RandomFloat() => (float)s_randomNumberGenerator.NextDouble();

    public static float Random(float min, float max) => (max - min) * RandomFloat() + min;

    public static float Random(float max) => Random(0, max);

    public static bool CoinFlip() => Random(0, 1) > .5f;

    /// <summary>
    /// 0 - value keeps a zero from turning into negative zero, as -value would.
    /// </summary>
    public static float RandomSignFlip(float value) => CoinFlip() ? value : 0 - value;

    public static bool Chance(float chanceOfSuccess) => chanceOfSuccess >= RandomFloat();

    /// <summary>A whole number from min to max, both included. Below zero it leans towards zero.</summary>
    public static int RandomInt(int min, int max) => Draw(min, max, nameof(RandomInt));

    public static int RandomIntNoRepeat(int min, int max, int noRepeat)
    {
        int drawn;
        // Draws again while the old value comes up. A range of one value gives it back, since
        // nothing else could end the loop.
        do drawn = Draw(min, max, nameof(RandomIntNoRepeat));
        while (drawn == noRepeat && max - min >= 1);
        return drawn;
    }

    public static int RandomIntNoRepeat(int min, int max, IEnumerable<int> noRepeat)
    {
        // Only values inside the range count: for 1 to 5 without 2 and 9, just 2 is barred, and 1,
        // 3, 4 or 5 comes out.
        var repeats = noRepeat.Where(value => min <= value && value <= max).ToList();
        if (repeats.Count >= max - min)
        {
            EngineLog.Error($"RandomIntNoRepeat int range less than noRepeat.Count > {repeats.Count}");
            return RandomInt(min, max);
        }
        return RandomElement(Enumerable.Range(min, max - min + 1).Except(repeats).ToList());
    }

    public static T? RandomElement<T>(IReadOnlyList<T>? list) => RandomElement(list, out _);

    /// <param name="index">-1 when there is none.</param>
    public static T? RandomElement<T>(IReadOnlyList<T>? list, out int index)
    {
        index = list is { Count: > 0 } ? RandomInt(0, list.Count - 1) : -1;
        return index < 0 ? default : list![index];
    }

    public static T? RandomElementNoRepeat<T>(IReadOnlyList<T>? list, int lastIndex) => RandomElementNoRepeat(list, lastIndex, out _);

    public static T? RandomElementNoRepeat<T>(IReadOnlyList<T>? list, int lastIndex, out int index)
    {
        T? element;
        do element = RandomElement(list, out index);
        while (index == lastIndex && list is { Count: > 1 });
        return element;
    }

    public static T? RemoveRandomElement<T>(List<T>? list)
    {
        var element = RandomElement(list, out int index);
        if (index >= 0) list!.RemoveAt(index);
        return element;
    }

    public static List<T> RandomizedListCopy<T>(IEnumerable<T> list)
    {
        List<T> copy = [.. list];
        s_randomNumberGenerator.Shuffle(copy);
        return copy;
    }

    /// <summary>A key, the likelier the greater its weight.</summary>
    public static K? RandomElementWeighted<K>(IReadOnlyCollection<KeyValuePair<K, float>>? weights)
    {
        if (weights is not { Count: > 0 }) return default;

        K? last = default;
        // With weights 1 and 3, a roll of 2.5 passes the first key at 1 and stops at the second at
        // 4.
        float roll = Random(weights.Sum(static pair => pair.Value)), reached = 0;
        foreach (var (key, weight) in weights)
        {
            last = key;
            reached += weight;
            if (reached >= roll) return key;
        }
        // Sum adds up in double precision and the loop in float, so reached may end a hair below
        // the roll; the last key then stands in.
        EngineLog.Error("Didn't randomly pick any items in Dictionary in Globals::RandomElementWeighted(). This should be impossible.");
        return last;
    }

    public static Monster? GetRandomMonsterFromList(IEnumerable<DrawnObject>? objects) =>
        RandomElement(objects?.OfType<Monster>().ToList());

    /// <summary>The last value has a little less room than the others, so that rounding hardly ever lands behind it.</summary>
    static int Draw(int min, int max, string operation)
    {
        // For 1 to 3 the roll runs from 1 to 3.9999 and the cast cuts the fraction, so 2.45
        // becomes 2.
        int drawn = (int)Random(min, max + .9999f);
        if (drawn <= max) return drawn;
        EngineLog.Error($"Error in {operation}()");
        return max;
    }
}
