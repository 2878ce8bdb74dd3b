namespace Corvalis.Brambleton;

/// <summary>What happens when certain objects come, go, or see their neighbours wake. The object sheets name these by their exact names.</summary>
public static partial class CustomCalls
{
    /// <summary>Null when there is none of that name.</summary>
    public static T? Find<T>(string name) where T : Delegate => typeof(CustomCalls).GetMethod(name)?.CreateDelegate<T>();
}
