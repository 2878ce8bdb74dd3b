using SkiaSharp;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton.Offline;

/// <summary>Covers the game for some seconds. Whoever closes it early gets nothing.</summary>
sealed class AdvertBreak : Component
{
    const float Seconds = 5;

    public AdvertBreak()
    {
        SceneObject.Add<Component_Plume_IsModal>();
        var bar = Progress(Green, 560, 48);
        Pin(SceneObject, .5f, .5f, new Backdrop(1.1f, PaintNight) { Softness = 1 / 16f });
        Pin(SceneObject, .5f, .5f, Column(Far,
            Icon("1f4fa", 260),
            Label("Offline/Advert_Title", Title, White, Night),
            Label("Offline/Advert_Body", Body, White, Night),
            bar));
        var close = Round(Red, Sign.Cross, () => End(hasSeenAll: false), 88);
        close.Name = "CloseAdvert";
        Pin(SceneObject, 1, 0, close);
        Tween.Value(SceneObject, "Advert", Seconds, share => bar.Value = share).Done = () => End(hasSeenAll: true);
    }

    /// <summary>Hears once whether the player has seen all of it.</summary>
    public Action<bool>? Over { get; set; }

    protected override void OnEnabled() => AndroidBackPathItem.Covers++;

    protected override void OnDisabled() => AndroidBackPathItem.Covers--;

    protected override void OnUpdate()
    {
        if (Game.AndroidBackButtonOrESCPressed()) End(hasSeenAll: false);
    }

    /// <summary>Whoever has seen all of it finds his reward behind it, and not the offer that he has taken.</summary>
    void End(bool hasSeenAll)
    {
        const float UntilRewarded = .5f;

        if (Over is not { } over) return;
        Over = null;
        if (hasSeenAll) Tween.Value(SceneObject, "Leave", UntilRewarded, static _ => { }).Done = SceneObject.Destroy;
        else SceneObject.Destroy();
        over(hasSeenAll);
    }

    static void PaintNight(SKCanvas canvas, SKRect place) => canvas.DrawColor(Tints.Rgb(0x2A1B4E));
}
