namespace Corvalis.Brambleton.Content;

/// <summary>Says what takes long and, to whoever watches in a terminal, how far it is. Several threads may work on it.</summary>
public sealed class Progress
{
    readonly string _work;
    readonly int _steps;
    readonly Lock _gate = new();
    int _done;

    public Progress(string work, int steps)
    {
        (_work, _steps) = (work, steps);
        Console.Write(Console.IsOutputRedirected ? $"{work}\n" : work);
    }

    /// <summary>Passes on what has just been made.</summary>
    public T Count<T>(T made)
    {
        if (!Console.IsOutputRedirected)
            lock (_gate) Console.Write($"\r{_work}: {++_done * 100 / _steps} %{(_done == _steps ? "\n" : "")}");
        return made;
    }
}
