namespace Corvalis.Brambleton;

/// <summary>Fog that was touched glows, so that one sees how far it reaches.</summary>
public sealed class FogGlow : Component
{
    const int OverAllFog = 1000;

    readonly Mesh _curls = new();
    readonly SKPaint _light = new();
    Component_FogArea _bank = null!;
    int _layingBelow;

    /// <summary>Whether a lesson has lit it. Then the player can't put it out.</summary>
    public bool IsLesson { get; set; }

    public static FogGlow Create(Component_FogArea area)
    {
        var made = new SceneObject(nameof(FogGlow), area.SceneObject).Add<FogGlow>(it => it._bank = area);
        made.SceneObject.Add<PaintRenderer>(it => (it.Layer, it.Order, it.Paint) = (BoardLayer.Fog, OverAllFog, made.Paint));
        return made;
    }

    /// <summary>It doesn't outlast the lesson that has lit it, and none needs what glowed before.</summary>
    protected override void OnUpdate()
    {
        if (IsLesson != UI_TutorManager.IsTutoring) _bank.CancelHightScale();
    }

    protected override void OnDestroyed()
    {
        _curls.Dispose();
        _light.Dispose();
    }

    void Paint(SKCanvas canvas, Camera camera)
    {
        var fog = Board.Instance.SceneObject.Get<FogView>();
        if (!fog) return;
        if (_layingBelow != fog.Layings) LayOver(fog);
        _light.Color = SKColors.White.WithAlpha((byte)(110 + 70 * Curves.Wave((float)Clock.Time)));
        canvas.SaveLayer(_light);
        camera.EnterWorld(canvas);
        _curls.Draw(canvas, BoardArt.Land.Ink);
        canvas.Restore();
        canvas.Restore();
    }

    void LayOver(FogView fog)
    {
        _layingBelow = fog.Layings;
        _curls.Clear();
        fog.LayOver(_curls, _bank.m_fogGroup, Tints.Rgb(0xFFF8DC));
    }
}
