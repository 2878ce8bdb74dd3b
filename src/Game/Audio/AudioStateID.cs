/*
 * Names the states of Component_PlayingAudio, which begins in NotStarted, the default.
 */
namespace Corvalis.Brambleton;

public enum AudioStateID
{
    NotStarted,
    PlayingNormally,
    Paused,
    FadingIn,
    FadingOut,
    Finished,
}
