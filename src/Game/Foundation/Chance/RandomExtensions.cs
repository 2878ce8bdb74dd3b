/*
 * Shuffles a list in place by handing Random a span over the list's own storage.
 */
using System.Runtime.InteropServices;

namespace Corvalis.Brambleton;

/// <summary>Chance for lists.</summary>
public static class RandomExtensions
{
    public static void Shuffle<T>(this Random generator, List<T> list) => generator.Shuffle(CollectionsMarshal.AsSpan(list));
}
