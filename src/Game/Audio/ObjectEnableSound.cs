namespace Corvalis.Brambleton;

/// <summary>Plays a named sound whenever its object appears.</summary>
public sealed class ObjectEnableSound : Component
{
    public string soundName = "";

    /// <summary>Seconds until it sounds.</summary>
    public float delayTime;

    protected override void OnEnabled()
    {
        if (delayTime > 0) DelayInvoke.DelayDo(Play, delayTime);
        else Play();
    }

    void Play() => Sounds.Play(soundName);
}
