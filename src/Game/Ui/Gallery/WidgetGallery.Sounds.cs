/*
 * Lays out buttons that each play one sound or effect. Heard turns both tables into buttons
 * through Sample, which hands the pressed button's SceneObject to the action, and Hear or UIEffect
 * plays at that object. "Refused" is not in the table, because it is played by its name and not
 * from a clip.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <remarks>What is heard in panels, and the effects that play over them.</remarks>
public sealed partial class WidgetGallery
{
    /// <summary>
    /// Functions instead of clips, so AudioManager is first needed at a press. A missing page flip
    /// bundle gives null, which Hear passes on.
    /// </summary>
    static readonly (string Name, Func<AudioManager, SoundClip?> Clip)[] Sounds =
    [
        ("Opened", static it => it.SFX_Bundle_PageFlipSound?[0]), ("Closed", static it => it.SFX_Bundle_PageFlipSound?[1]),
        ("Pressed", static it => it.SFX_ButtonClick1), ("Set", static it => it.SFX_OtherSettingTriggered),
        ("On", static it => it.SFX_OptionToggleOn), ("Off", static it => it.SFX_OptionToggleOff),
        ("Typed", static it => it.SFX_Friend_TextEntryCharacter), ("Bought", static it => it.SFX_BuyFromShop),
        ("Claimed", static it => it.SFX_Moon_RewardObtained),
    ];

    static readonly (string Name, string Template)[] Effects =
    [
        ("Merged", "ParticleRoot_MatchLow"), ("Pennies", "ParticleRoot_EmblemHitUI"), ("Dew", "ParticleRoot_PremiumHitUI"),
        ("Points", "Particle/Prefabs/FX_baozha_jifen"), ("Fireworks", "FireworksFX"),
    ];

    static Column Heard() => Column(Far * 2,
        Named("Sounds", Grid(5, Gap,
            [.. Sounds.Select(sound => Sample(Blue, sound.Name, button => Hear(sound.Clip, button))),
                Sample(Red, "Refused", static _ => AudioPlayer.Instance.PlaySound("SelectFault"))])),
        Named("Effects", Row(Gap, [.. Effects.Select(effect => Sample(Green, effect.Name, button => UIEffect.Play(effect.Template, button)))])));

    static void Hear(Func<AudioManager, SoundClip?> clip, SceneObject button) =>
        AudioManager.Instance.PlayAtGui(clip(AudioManager.Instance), button);

    static UIButton Sample(Tone tone, string name, Action<SceneObject> play)
    {
        // The action needs the button it is made for. The lambda captures the variable and not its
        // value, so by the time of a press the null has been replaced.
        UIButton button = null!;
        button = Button(tone, name, () => play(button.SceneObject), 260);
        button.Name = name;
        return button;
    }
}
