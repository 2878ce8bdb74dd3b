namespace Corvalis.Brambleton;

/// <summary>What creatures are seen to do when they work, and when they go to bed.</summary>
public static class MonsterAnim
{
    public const float k_PlayGoInside_AnimTime = .5f;
    public const string k_BuildMonsterAnimName = "Build_MonsterAnim";

    const string Harvest = "Harvest_MonsterAnim";

    /// <summary>It eats away, and again and again something flies up.</summary>
    public static void PlayHarvest(Being creature) =>
        Work(creature, Harvest, Gestures.Eat, "ParticleRoot_HarvestActivity", static audio => audio.SFX_Bundle_HarvestSwoop);

    public static void StopHarvest(Being creature) => Tween.Stop(creature.SceneObject, Harvest);

    public static void PlayBuild(Being creature) =>
        Work(creature, k_BuildMonsterAnimName, Gestures.Build, "ParticleRoot_BuildActivity", static audio => audio.SFX_Bundle_BuildSwoop);

    public static void StopBuild(Being creature) => Tween.Stop(creature.SceneObject, k_BuildMonsterAnimName);

    /// <summary>It slips through the door, and the house feels it.</summary>
    public static void PlayGoInside(Monster creature, Component_MonsterHome? home)
    {
        if (!home)
        {
            GuiManager.ErrorMessage("PlayGoInside(home) was passed a null home.");
            return;
        }
        OrrinTween.ScaleTo(creature, "Go Inside Home - Scale", k_PlayGoInside_AnimTime, 0, OrrinTween.GetRelativeScaleFactor(creature, .5f));
        OrrinTween.PunchScale(home.SceneObject.Get<DrawnObject>(), "Go Inside Home - Home Punch", .1f, reset: true);
    }

    /// <summary>Every other stroke is heard, and leaves something in the air.</summary>
    static void Work(Being creature, string name, Gesture stroke, string particles, Func<AudioManager, SoundClip[]?> sound)
    {
        bool isFelt = false;
        var work = creature.Renderer.Play(name, frame => stroke.At((float)frame / Clock.Rate), stroke.Length);
        work.Loops = true;
        work.Done = () =>
        {
            var target = creature.ActionTarget;
            isFelt = !isFelt;
            if (!isFelt || !target) return;
            EffectRenderer.Play(particles, target.DrawnObjectPosition2D);
            if (AudioManager.Exists) AudioManager.Instance.PlayAt(sound(AudioManager.Instance), BundlePlayTypeID.Random, target.SceneObject);
        };
    }
}
