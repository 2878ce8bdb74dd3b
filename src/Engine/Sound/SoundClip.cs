namespace Corvalis.Brambleton.Engine;

/// <summary>
/// A sound as one asks for it. Each time another of its takes is played. If it has several steps, it climbs:
/// it sounds a step higher when it is asked for again within half a second.
/// </summary>
/// <param name="steps">For each step the resources of its takes.</param>
public sealed class SoundClip(string name, params string[][] steps)
{
    const double Climbing = .5; // seconds

    static Random _dice = new(1);

    readonly Dictionary<string, Recording?> _recordings = [];
    double _lastTime = double.NegativeInfinity;
    int _step, _run;
    int _take;

    public string Name => name;

    /// <summary>Each step as a clip of its own.</summary>
    public IEnumerable<SoundClip> Steps => steps.Select(takes => new SoundClip(name, takes));

    /// <summary>Whether it has only just begun: a second one would make it louder, and say nothing new.</summary>
    internal bool HasJustBegun => Clock.RealTime - _lastTime < .05;

    /// <returns>Null if its file is missing or damaged: then it is silent.</returns>
    public Recording? NextTake()
    {
        if (steps.Length > 1 && Clock.RealTime - _lastTime < .07) return null;
        int top = steps.Length - 1;
        _run = Clock.RealTime - _lastTime < Climbing ? _run + 1 : 0;
        _step = top == 0 ? 0 : top - Math.Abs(top - _run % (2 * top));
        _lastTime = Clock.RealTime;
        string[] takes = steps[_step];
        _take = takes.Length == 1 ? 0 : (_take + 1 + _dice.Next(takes.Length - 1)) % takes.Length;
        return Load(takes[_take]);
    }

    Recording? Load(string resource)
    {
        if (_recordings.TryGetValue(resource, out var known)) return known;
        try
        {
            return _recordings[resource] = Resources.Has(resource) ? Recording.Open(Path.Combine(Resources.Folder, resource)) : null;
        }
        catch (FormatException mistake)
        {
            EngineLog.Error($"{resource}: {mistake.Message}");
            return _recordings[resource] = null;
        }
    }
}
