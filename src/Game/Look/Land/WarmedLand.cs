using static Corvalis.Brambleton.LandGrid;
using static Corvalis.Brambleton.Engine.Tints;

namespace Corvalis.Brambleton;

/// <summary>Daylight has fallen on a quilt: it shines twice, more faintly the second time.</summary>
sealed class WarmedLand(int x, int y, LandAtlas atlas)
{
    const float Seconds = .75f;

    readonly int _firstFrame = Clock.Frame;

    public bool IsOver => Time >= 1;

    float Time => (Clock.Frame - _firstFrame) / (Seconds * Clock.Rate);

    public void Lay(Mesh mesh)
    {
        float light = MathF.Abs(MathF.Sin(Time * MathF.Tau)) * (1 - .6f * Time);
        mesh.Put(atlas.Glow, MiddleOf(x, y), 1.2f, Rgb(0xFFF3A0, .7f * light), .6f);
    }
}
