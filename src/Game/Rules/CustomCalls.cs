namespace Corvalis.Brambleton;

/// <summary>What happens when certain objects come, go, or see their neighbours wake. The object sheets name these by their exact names.</summary>
public static partial class CustomCalls
{
    /// <summary>Null when there is none of that name, which is reported.</summary>
    public static T? Find<T>(string name) where T : Delegate
    {
        var call = typeof(CustomCalls).GetMethod(name);
        if (call is null) EngineLog.Error($"There is no custom function {name}.");
        return call?.CreateDelegate<T>();
    }
}
