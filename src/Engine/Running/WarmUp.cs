using System.Reflection;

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
            var compiler = new EarlyCompiler();
            foreach (var type in assemblies.SelectMany(static assembly => assembly.GetTypes()))
                if (!type.ContainsGenericParameters)
                    foreach (var method in type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own))) compiler.Compile(method);
            GC.Collect(1); // else the next collection would come while the player does, and take long
            done.SetResult();
        }) { IsBackground = true, Priority = ThreadPriority.BelowNormal, Name = "Warming up" }.Start();
        return done.Task;
    }
}
