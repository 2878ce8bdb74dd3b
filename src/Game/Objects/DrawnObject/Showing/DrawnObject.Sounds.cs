namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>The kind's own sound, if it has one, or else a brighter one for each step of the chain.</summary>
    public void PlayMatchCreatedSound()
    {
        if (!TryPlayUniqueAppearSound() && AudioManager.Exists)
            AudioManager.Instance.PlayAt_ItemLevelBased(
                AudioManager.Instance.SFX_Bundle_Match3_Object, BundlePlayTypeID.BasedOnItemLevel, DrawnObjectPosition2D, Definition.ItemLevel);
    }

    /// <returns>Whether its kind has a sound of its own.</returns>
    public bool TryPlayUniqueAppearSound()
    {
        PlaySound(_ => Definition.SFX_UniqueAppearByMatchingSound);
        return Definition.SFX_UniqueAppearByMatchingSound is not null;
    }

    public void PlaySound(Func<AudioManager, SoundClip?> clip) => Sounds.Play(clip, DrawnObjectPosition2D);
}
