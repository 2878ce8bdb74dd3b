namespace Corvalis.Brambleton;

/// <summary>Finds what features bring along in their own folders, so that no list has to name them.</summary>
public static class OneOfEach
{
    /// <returns>One of each class of this kind, in the order of their names.</returns>
    public static IEnumerable<T> Of<T>() where T : class => KindsOf<T>().Select(static type => (T)Activator.CreateInstance(type, nonPublic: true)!);

    public static IEnumerable<Type> KindsOf<T>() where T : class => typeof(T).Assembly.GetTypes()
        .Where(static type => !type.IsAbstract && type.IsSubclassOf(typeof(T)))
        .OrderBy(static type => type.Name, StringComparer.Ordinal);
}
