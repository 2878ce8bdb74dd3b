namespace Corvalis.Brambleton;

/// <summary>What a daily task counts. Saved by number.</summary>
public enum TaskType
{
    Diamond = 6,
}
