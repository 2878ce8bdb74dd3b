namespace Corvalis.Brambleton;

/// <summary>As AudioClipRef, for a clip or a bundle: the slot's name tells which.</summary>
public sealed class AudioClipBundleRef(string clipName)
{
    readonly AudioClipRef _single = new(IsBundle(clipName) ? "" : clipName);
    SoundClip[]? _audioClipBundle;

    public SoundClip? AudioClip => _single.AudioClip;

    public SoundClip[]? AudioBundleClip
    {
        get
        {
            if (_audioClipBundle is null && IsBundle(clipName) && AudioManager.Exists)
                _audioClipBundle = AudioManager.Instance.GetBundleByVariableName(clipName);
            return _audioClipBundle;
        }
    }

    static bool IsBundle(string name) => name.Contains("Bundle");
}
