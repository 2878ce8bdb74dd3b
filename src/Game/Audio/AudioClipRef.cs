namespace Corvalis.Brambleton;

/// <summary>A clip that a data sheet names by its slot. It is looked up when somebody wants to hear it.</summary>
public sealed class AudioClipRef(string clipName)
{
    SoundClip? _audioClip;

    public SoundClip? AudioClip
    {
        get
        {
            if (_audioClip is null && clipName != "" && AudioManager.Exists) _audioClip = AudioManager.Instance.GetClipByVariableName(clipName);
            return _audioClip;
        }
    }
}
