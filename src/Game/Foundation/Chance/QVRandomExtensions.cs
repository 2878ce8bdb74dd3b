namespace Corvalis.Brambleton;

/// <summary>Chance for lists that aren't empty.</summary>
public static class QVRandomExtensions
{
    public static T Random<T>(this IReadOnlyList<T> list) => list[Globals.s_randomNumberGenerator.Next(list.Count)];
}
