namespace Corvalis.Brambleton;

/// <summary>Something in a weighted list, with how often it was picked.</summary>
public sealed class ElementWeightPair<T>(T element, float weight, int selectedTimes)
{
    public T Element => element;

    public float Weight => weight;

    public int SelectedTimes { get; set; } = Math.Max(selectedTimes, 0);

    public bool IsUnSelect => SelectedTimes < 1;
}
