namespace Corvalis.Brambleton;

/// <summary>The season that an object of the leaf activity belongs to.</summary>
public enum LeafActivityType
{
    Undefine = -1, NONE, Winter, Summer, Autumn, Spring, MaxActivityId = 88,
}
