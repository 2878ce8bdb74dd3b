namespace Corvalis.Brambleton;

/// <summary>What creatures are seen to do when they work, and when they go to bed.</summary>
public static class MonsterAnim
{
    public const float k_PlayGoInside_AnimTime = .5f;
    public const string k_BuildMonsterAnimName = "Build_MonsterAnim";
    public const string k_HarvestMonsterAnimName = "Harvest_MonsterAnim";

    /// <summary>It eats away, and again and again something flies up.</summary>
    public static void PlayHarvest(Being creature) =>
        Play(creature, k_HarvestMonsterAnimName, Gestures.Eat, creature.TweenRotateByOnCompleteCallback);

    public static void StopHarvest(Being creature) => Tween.Stop(creature.SceneObject, k_HarvestMonsterAnimName);

    public static void PlayBuild(Being creature) =>
        Play(creature, k_BuildMonsterAnimName, Gestures.Build, creature.TweenBuildOnUpdateCallback);

    public static void StopBuild(Being creature) => Tween.Stop(creature.SceneObject, k_BuildMonsterAnimName);

    /// <summary>It can't any more.</summary>
    public static void PlayTired(Being creature) => Play(creature, "Tired", Gestures.Yawn);

    /// <summary>It leans into the hand.</summary>
    public static void PlayPetted(Being creature)
    {
        Play(creature, "Petted", Gestures.Petted);
        EffectRenderer.Play("ParticleRoot_Petted", creature.Position2D);
    }

    /// <summary>It slips through the door, and the house feels it.</summary>
    public static void PlayGoInside(Monster creature, Component_MonsterHome? home)
    {
        if (!home)
        {
            EngineLog.Error("PlayGoInside(home) was passed a null home.");
            return;
        }
        OrrinTween.ScaleTo(creature, "Go Inside Home - Scale", k_PlayGoInside_AnimTime, 0, OrrinTween.GetRelativeScaleFactor(creature, .5f));
        OrrinTween.PunchScale(home.SceneObject.Get<DrawnObject>(), "Go Inside Home - Home Punch", .1f, reset: true);
    }

    /// <summary>Out of the door, with a stretch.</summary>
    public static void PlayComeOut(Monster creature) => Play(creature, "Come out", Gestures.Wake);

    /// <param name="legDone">Called after each stroke; then it goes on until it is stopped.</param>
    static void Play(Being creature, string name, Gesture gesture, Action<string>? legDone = null)
    {
        if (creature.Renderer is not CreaturePicture picture) return;
        var breed = picture.Breed;
        var motion = picture.Play(name, frame => picture.InItsDirection(gesture.At((float)frame / Clock.Rate, breed)), gesture.Length / breed.Tempo);
        if (legDone is null) return;
        motion.Loops = true;
        motion.Done = () => legDone(name);
    }
}
