namespace Corvalis.Brambleton;

/// <summary>Fog that was touched glows, so that one sees how far it reaches.</summary>
public sealed class FogGlow : Component
{
    const int OverAllFog = 1000;

    readonly Mesh _curls = new();
    readonly SKPaint _light = new();
    FogGroupID _bank;
    int _layingBelow;

    public static FogGlow Create(Component_FogArea area)
    {
        var made = new SceneObject(nameof(FogGlow), area.SceneObject).Add<FogGlow>(it => it._bank = area.m_fogGroup);
        made.SceneObject.Add<PaintRenderer>(it => (it.Layer, it.Order, it.Paint) = (BoardLayer.Fog, OverAllFog, made.Paint));
        return made;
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
        fog.LayOver(_curls, _bank, Tints.Rgb(0xFFF8DC));
    }
}
