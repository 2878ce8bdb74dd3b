/*
 * Turns an array of clips into the one clip to play. The static GetClip keeps one AudioBundle per
 * array in s_bundles and leaves the choice to it, so a sequence goes on from call to call until
 * all turns are reset.
 */
namespace Corvalis.Brambleton;

/// <summary>Picks one clip of a bundle at a time, and remembers whose turn it is.</summary>
public sealed class AudioBundle(SoundClip[] clips)
{
    /// <summary>
    /// Arrays are compared by reference, so two arrays with the same clips have separate turns.
    /// </summary>
    static Dictionary<SoundClip[], AudioBundle> s_bundles = [];

    int m_nextIndexForSequentialPlay;

    public static SoundClip? GetClip(SoundClip[]? clips, BundlePlayTypeID bundlePlayType)
    {
        if (bundlePlayType == BundlePlayTypeID.BasedOnItemLevel)
            EngineLog.Error("Trying to play bundle based on item level, but no item level was passed in. Use the AudioBundle.GetClip() that takes an int as an item level");
        // Level 1 stands in for the missing level, which gives the first clip.
        return GetClip(clips, bundlePlayType, 1);
    }

    public static SoundClip? GetClip(SoundClip[]? clips, BundlePlayTypeID bundlePlayType, int itemLevel)
    {
        // An empty array must stop here, since the modulo by its length would throw.
        if (clips is null or []) return null;
        if (!s_bundles.TryGetValue(clips, out var bundle)) s_bundles[clips] = bundle = new(clips);
        return bundle.GetClip(bundlePlayType, itemLevel);
    }

    /// <summary>Each level begins with the first clips.</summary>
    public static void ResetSequentialPlayIndicesForAllBundles()
    {
        foreach (var bundle in s_bundles.Values) bundle.m_nextIndexForSequentialPlay = 0;
    }

    /// <summary>
    /// With three clips, level 5 gives index 4 % 3 = 1, and a level below 1 counts as 1.
    /// </summary>
    public SoundClip GetClip(BundlePlayTypeID bundlePlayType, int itemLevel = 1) => bundlePlayType switch
    {
        BundlePlayTypeID.Random => clips[Globals.RandomInt(0, clips.Length - 1)],
        BundlePlayTypeID.BasedOnItemLevel => clips[Math.Max(0, itemLevel - 1) % clips.Length],
        _ => GetNextClip(),
    };

    SoundClip GetNextClip()
    {
        var next = clips[m_nextIndexForSequentialPlay];
        m_nextIndexForSequentialPlay = (m_nextIndexForSequentialPlay + 1) % clips.Length;
        return next;
    }
}
