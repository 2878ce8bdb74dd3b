namespace Corvalis.Brambleton;

/// <summary>Things of which some are picked more often than others. It knows how often each was, and can leave those out.</summary>
public sealed class WeightedList<T>
{
    public readonly List<ElementWeightPair<T>> Elements = [];

    public float SumOfWeights { get; private set; }

    public int Count => Elements.Count;

    public int UnSelectCount => Elements.Count(static pair => pair.IsUnSelect);

    /// <summary>How often each was picked, to be saved and given back with <see cref="Add"/>.</summary>
    public List<int> SelectTimeList => [.. Elements.Select(static pair => pair.SelectedTimes)];

    public ElementWeightPair<T>? this[int index]
    {
        get
        {
            if (index < Count) return Elements[index];
            EngineLog.Error("Trying to access element in WeightedList that is out of bounds.");
            return null;
        }
    }

    public void Add(T element, float weight, int selectTimes = 0)
    {
        Elements.Add(new(element, weight, selectTimes));
        SumOfWeights += weight;
    }

    public void AddRange(WeightedList<T> other)
    {
        foreach (var pair in other.Elements) Add(pair.Element, pair.Weight, pair.SelectedTimes);
    }

    public T? GetRandomElementWeighted() => Pick(Elements, SumOfWeights);

    /// <returns>Nothing when each has been picked.</returns>
    public T? GetRandomUnSelectElementWeighted()
    {
        var left = Elements.FindAll(static pair => pair.IsUnSelect);
        float weight = left.Aggregate(0f, static (sum, pair) => sum + pair.Weight); // as the pick adds them up, or it might miss the last
        return weight > 0 ? Pick(left, weight) : default;
    }

    static T? Pick(List<ElementWeightPair<T>> pairs, float sumOfWeights)
    {
        if (pairs.Count == 0) return default;

        float roll = Globals.Random(sumOfWeights), reached = 0;
        foreach (var pair in pairs)
        {
            reached += pair.Weight;
            if (reached < roll) continue;
            pair.SelectedTimes++;
            return pair.Element;
        }
        return pairs[^1].Element;
    }
}
