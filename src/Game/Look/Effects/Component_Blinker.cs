/*
 * Swaps a picture between a sleeping and a waking sprite by a countdown. OnStarted looks up the
 * waking one and switches the component off for icons and for things without one, so OnUpdate can
 * count on both. The sprite on show is itself the state: when _rest runs out, it decides what
 * comes next and for how long.
 */
namespace Corvalis.Brambleton;

/// <summary>A sleeper opens its eyes for a moment, now and then twice, and pretends that it hasn't. In books it sleeps until it is touched.</summary>
public sealed class Component_Blinker : Component
{
    static readonly (float From, float To) k_blinkTimeShort = (.1f, .2f), k_blinkTimeMedium = (3, 5), k_blinkTimeLong = (10, 12);

    const float SecondsOfBlink = .2f;

    Picture _picture = null!;
    Sprite _asleep, _awake;
    float _rest;

    bool IsAwake => _picture.Sprite == _awake;

    protected override void OnStarted()
    {
        var thing = SceneObject.Get<DrawnObject>()!;
        _picture = thing.Renderer;
        if (thing.IsIcon || ObjectTemplates.PictureOf(ObjectPicture.AwakeNameOf(thing.Definition.PrefabName)) is not { } awake)
        {
            IsOn = false;
            return;
        }
        (_asleep, _awake, _rest) = (_picture.Sprite, awake, Draw(k_blinkTimeLong));
    }

    protected override void OnUpdate()
    {
        if ((_rest -= Clock.FrameTime) > 0) return;
        (_picture.Sprite, _rest) = IsAwake ? (_asleep, NextPause()) : (_awake, SecondsOfBlink);
    }

    /// <summary>
    /// If the draw is even from 0 to 1.5, a short pause has a chance of .3 / 1.5 = 20%, a medium
    /// one 33% and a long one 47%. The short one makes a double blink.
    /// </summary>
    static float NextPause() => Draw(Globals.Random(1.5f) switch
    {
        < .3f => k_blinkTimeShort,
        < .8f => k_blinkTimeMedium,
        _ => k_blinkTimeLong,
    });

    static float Draw((float From, float To) range) => Globals.Random(range.From, range.To);
}
