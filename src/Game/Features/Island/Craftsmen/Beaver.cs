namespace Corvalis.Brambleton;

/// <summary>The craftsman as one sees him at work. He comes with his job, and goes with it.</summary>
static class Beaver
{
    const string Picture = "Worker", Smoke = "ParticleSystem_DemonIsland_WorkerSmoke", Hammering = "Hammering";

    /// <summary>Seconds from stroke to stroke.</summary>
    const float Beat = .7f;

    const float Size = .62f;

    /// <summary>At the lower left corner of what he works on, and before it.</summary>
    public static void Create(SceneObject job, Workplace place)
    {
        var box = place.Renderer.Sprite.Box;
        var made = new SceneObject(Picture, job) { LocalPosition = new(box.Left * .62f, -box.Bottom - .08f, -.3f), Scale = Vector2.Zero };
        if (ObjectTemplates.PictureOf(Picture) is not { } sprite) return;
        made.Add<Picture>(it => it.Sprite = sprite).Play(Hammering, static frame => Strike(Seconds(frame)));
        Tween.Scale(made, "Appear", .3f, new(Size), Ease.OutBack);
        var smoke = Globals.CreateFromPrefab(Smoke);
        if (!smoke) return;
        smoke.Parent = made;
        smoke.LocalPosition = new(.4f, .2f, 0);
    }

    /// <summary>What he works on feels every stroke.</summary>
    public static Pose Struck(int frame)
    {
        float hit = Curves.Punch(Seconds(frame) % Beat, 1, Beat);
        return new(Wide: .04f * hit, High: -.06f * hit, Shine: .05f * MathF.Abs(hit));
    }

    static Pose Strike(float time)
    {
        float share = time % Beat / Beat;
        float swing = share < .7f ? share / .7f : 1 - (share - .7f) / .3f; // slowly up, quickly down
        return new(Turn: 14 * swing - 4, High: .05f * swing);
    }

    static float Seconds(int frames) => (float)frames / Clock.Rate;
}
