namespace Corvalis.Brambleton;

/// <summary>Lets things light up for a moment.</summary>
public static class Flasher
{
    const string Name = "FlashWhite";
    const float Seconds = .15f;

    public static void FlashWhite(DrawnObject obj)
    {
        if (!Tween.IsRunning(obj.SceneObject, Name))
            obj.Renderer.Play(Name, static frame => new(Shine: MathF.Sin(MathF.PI * frame / (Seconds * Clock.Rate))), Seconds);
    }
}
