/*
 * Plays a named sound at each tap of the widget on the same object, which it looks up after a
 * short delay.
 */
namespace Corvalis.Brambleton;

/// <summary>Gives a button a named sound of its own.</summary>
public sealed class PlumeButtonTapSound : Component
{
    const float SecondsUntilButtonStands = .1f;

    public string tapSoundName = "";

    protected override void OnStarted() => DelayInvoke.DelayDo(Listen, SecondsUntilButtonStands, ignoreTimeScale: true);

    void Listen()
    {
        // The component may be destroyed during the delay.
        if (!this) return;
        var button = SceneObject.Get<Widget>();
        if (button) button.Tapped += () => Sounds.Play(tapSoundName);
    }
}
