using System.Reflection;
using System.Runtime.CompilerServices;

namespace Corvalis.Brambleton.Engine;

/// <summary>Compiles code before it is called: else whatever the player does for the first time would stutter.</summary>
public static class WarmUp
{
    const BindingFlags Own = BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Done in the background, as long as nobody else wants the processor.</summary>
    public static Task Begin(params Assembly[] assemblies)
    {
        var done = new TaskCompletionSource();
        new Thread(() =>
        {
            foreach (var assembly in assemblies) Compile(assembly);
            done.SetResult();
        }) { IsBackground = true, Priority = ThreadPriority.BelowNormal, Name = "Warming up" }.Start();
        return done.Task;
    }

    static void Compile(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            if (type.ContainsGenericParameters) continue;
            foreach (var method in type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own)))
                if (!method.IsAbstract && !method.ContainsGenericParameters) RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
    }
}
