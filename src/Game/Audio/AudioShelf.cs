/*
 * Keeps a list of named sounds and creates a scene object with a source for each on first use.
 * Callers get an index from IndexOf and pass it on; TryMake may create the source, while TryFind
 * and Change touch only what exists. Indices out of range are passed over without an error.
 */
using System.Diagnostics.CodeAnalysis;

namespace Corvalis.Brambleton;

/// <summary>Named sounds, each with a source that is made when it is first wanted.</summary>
sealed class AudioShelf(SceneObject owner, string groupName, AudioSet[] sets)
{
    public const int None = -1;

    /// <summary>
    /// Shares its index with sets and _areGone.
    /// </summary>
    readonly SoundSource?[] _sources = new SoundSource?[sets.Length];
    readonly bool[] _areGone = new bool[sets.Length];
    readonly SceneObject _group = new(groupName, owner);

    public int IndexOf(string name) => Array.FindIndex(sets, set => set.Name == name);

    /// <summary>The source of a sound that has been played before.</summary>
    public bool TryFind(int index, [NotNullWhen(true)] out SoundSource? source)
    {
        source = index >= 0 && index < _sources.Length ? _sources[index] : null;
        return source;
    }

    public bool TryMake(int index, [NotNullWhen(true)] out SoundSource? source)
    {
        // The mark in _areGone keeps a destroyed sound from being made again.
        if (!TryFind(index, out source) && index >= 0 && index < sets.Length && !_areGone[index]) source = _sources[index] = MakeSource(sets[index]);
        return source;
    }

    public void Change(int index, Action<SoundSource> change)
    {
        if (TryFind(index, out var source)) change(source);
    }

    /// <summary>From now on that name is silent.</summary>
    public void Destroy(int index)
    {
        // A sound that was never played can be destroyed too: it has no source to remove, but is
        // marked.
        if (index < 0 || index >= sets.Length) return;
        Change(index, static source => source.SceneObject.Destroy());
        _areGone[index] = true;
    }

    public void SetVolume(float volume)
    {
        // Multiplies by the set's own volume: .5 in the set and .4 here give .2.
        for (int i = 0; i < sets.Length; i++)
            if (TryFind(i, out var source)) source.Volume = sets[i].Volume * volume;
    }

    SoundSource MakeSource(AudioSet set)
    {
        var source = new SceneObject(set.Name, _group).Add<SoundSource>();
        (source.Clip, source.Volume, source.Pitch, source.Loops) = (set.Clip, set.Volume, set.Pitch, set.Loop);
        return source;
    }
}
