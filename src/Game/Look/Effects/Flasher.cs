namespace Corvalis.Brambleton;

/// <summary>Lets things light up for a moment, or change their colours.</summary>
public static class Flasher
{
    const string Name = "FlashWhite";
    const float k_FLASH_FAST = .15f;

    public static bool IsFlashing(DrawnObject obj) => Tween.IsRunning(obj.SceneObject, Name);

    public static void FlashWhite(DrawnObject obj)
    {
        if (!IsFlashing(obj)) obj.Renderer.Play(Name, static frame => new(Shine: MathF.Sin(MathF.PI * frame / (k_FLASH_FAST * Clock.Rate))), k_FLASH_FAST);
    }

    /// <summary>Its colours are those from the other side of the wheel, and come home.</summary>
    /// <param name="flashAlso">It is brighter, too.</param>
    public static void NudgeHue(DrawnObject obj, bool flashAlso)
    {
        if (IsFlashing(obj)) return;
        var picture = obj.Renderer;
        Look own = picture.Look, shown = own;
        var start = new HSV(180, 1, flashAlso ? 1.5f : 1);
        Tween? flash = null;
        flash = Tween.Value(obj.SceneObject, Name, k_FLASH_FAST, share =>
        {
            if (picture.Look == shown) picture.Look = shown = share < 1 ? start.MixedWith(new(H: 0, S: 1, V: 1), share).Over(own) : own;
            else flash!.Stop(); // the land has woken below it, say
        });
    }
}
