/*
 * Draws a short burst over a cell, worked out anew for each frame from the time since it was made.
 * Lay puts a glow, a swelling curl and then flying pieces with sparks into the mesh. It changes no
 * state, so whoever holds the burst has to ask IsOver and drop it.
 */
using static Corvalis.Brambleton.LandGrid;
using static Corvalis.Brambleton.Engine.Tints;

namespace Corvalis.Brambleton;

/// <summary>The fog over a cell draws breath and bursts in all directions. It is gone already; this is only laid over it.</summary>
sealed class FogBurst(int x, int y, LandAtlas atlas, SKColor color)
{
    const float Seconds = .6f;
    const int Pieces = 6;

    readonly SKPoint _middle = Moved(MiddleOf(x, y), 0, -.25f);
    readonly int _firstFrame = Clock.Frame;

    public bool IsOver => Time >= 1;

    float Time => (Clock.Frame - _firstFrame) / (Seconds * Clock.Rate);

    public void Lay(Mesh mesh)
    {
        float swell = Smooth(Time / .25f), burst = Smooth((Time - .2f) / .8f);
        if (burst > 0) mesh.Put(atlas.Glow, _middle, .5f + .8f * burst, Rgb(0xFFF6C8, .9f * (1 - burst)));
        // The whole curl goes as the pieces come: at burst .3 its alpha is 1 - .99 = .01, so its
        // end isn't seen.
        if (burst < .3f) mesh.Put(atlas.Curls[(x + y) % 3], _middle, .85f + .25f * swell, Faded(1 - burst * 3.3f), 1 + .12f * swell);
        if (burst == 0) return;
        for (int i = 0; i < Pieces; i++) LayPiece(mesh, i, burst);
    }

    void LayPiece(Mesh mesh, int number, float burst)
    {
        // Pieces start 60 degrees apart. The hashes take only cell and number, never the time, so
        // that a piece keeps its course from frame to frame.
        float angle = number * MathF.Tau / Pieces + Grain.Hash(x, number, 5) * 1.2f, far = burst * (.6f + .8f * Grain.Hash(number, y, 6));
        var (sin, cos) = MathF.SinCos(angle);
        float size = (.28f + .34f * Grain.Hash(x, y + number, 7)) * (1 - burst);
        mesh.Put(atlas.Curls[number % 3], Moved(_middle, cos * far * 1.1f, sin * far * .6f - .6f * burst * burst), size, Faded(1 - burst * burst));

        // Each spark trails the one before by .05. The last still gets to 1.3 - .25 = 1.05,
        // clamped to 1, where the sine makes its size zero.
        float sparkle = Math.Clamp(burst * 1.3f - number * .05f, 0, 1);
        (sin, cos) = MathF.SinCos(angle + .5f);
        mesh.Put(atlas.Spark, Moved(_middle, cos * sparkle, sin * sparkle * .6f - .3f), MathF.Sin(sparkle * MathF.PI), SKColors.White);
    }

    SKColor Faded(float alpha) => color.WithAlpha((byte)(Math.Clamp(alpha, 0, 1) * 255));
}
