/*
 * Holds the five looks that pages of levels take in turn and draws the pictures that stand on
 * them. LevelHill asks Of for the scene of a page number, paints the three slopes and the way
 * itself, and then calls Paint, so the scenery lies over the way. All of that goes into one
 * recording which is drawn a second time under the quilt, so nothing here needs to know what is
 * asleep. The scenes are shared between pages and are only read.
 */
namespace Corvalis.Brambleton;

/// <summary>What a page of levels looks like: streets, gardens, breakfast, the coast, and the top where the yawn began.</summary>
/// <param name="Slopes">The light and the full colour of each, from the farthest on.</param>
/// <param name="Scenery">Picture, middle of the foot, size. What stands farther up is drawn first.</param>
sealed record HillScene((uint Light, uint Full)[] Slopes, (string Picture, float X, float Y, float Size)[] Scenery)
{
    /// <summary>
    /// LevelHill reads Slopes[0] to Slopes[2] of a scene: fewer than three would throw, a fourth
    /// would not be drawn. The order decides which page gets which scene, as Of takes the
    /// remainder: with five scenes, page 5 looks like page 0 and page 7 like page 2.
    /// </summary>
    static readonly HillScene[] All =
    [
        new([(0xB5E3C4, 0x7CC5A0), (0xA6E092, 0x6FBF62), (0xB8E873, 0x6DB93E)],
        [
            ("1f332", 660, 560, 110), ("1f332", 730, 585, 140), ("1f332", 1400, 470, 120), ("1f333", 1470, 490, 150), ("1f333", 250, 620, 190),
            ("1f3e1", 480, 620, 160), ("1f332", 110, 690, 170), ("1f332", 900, 560, 100), ("1f333", 1650, 800, 200), ("1f3e0", 1470, 870, 170),
            ("1f332", 1790, 790, 180), ("1f337", 560, 935, 74), ("1f337", 612, 960, 66), ("1f33b", 400, 975, 90), ("1f344", 1010, 930, 84),
            ("1f33b", 865, 985, 88), ("1f332", 1190, 930, 170), ("1f332", 1275, 985, 200),
        ]),
        new([(0xA9DCD0, 0x6DB7AE), (0x96D6A4, 0x56AE7B), (0x9FDB7C, 0x53A44C)],
        [
            ("1f3d8-fe0f", 905, 540, 190), ("1f332", 330, 590, 130), ("1f332", 410, 610, 160), ("1f332", 250, 620, 170), ("26fa", 690, 640, 150),
            ("1f344", 100, 720, 150), ("1f344", 1330, 480, 110), ("1f344", 1420, 500, 150), ("1f3e0", 1240, 470, 140), ("1f570-fe0f", 1690, 760, 170),
            ("1f333", 1540, 800, 180), ("1f333", 1800, 830, 210), ("1f344", 430, 960, 110), ("1f344", 510, 985, 80), ("1f332", 900, 960, 150),
            ("26fa", 1130, 950, 170), ("1f344", 1290, 985, 96), ("1f33b", 640, 1000, 90),
        ]),
        new([(0xF2DDB0, 0xD9B277), (0xE4E29A, 0xB5BE5A), (0xD3E67A, 0x93B83E)],
        [
            ("1f950", 590, 560, 130), ("1fad6", 330, 640, 220), ("2615", 800, 590, 130), ("1f3e1", 1400, 480, 170), ("1f333", 140, 680, 170),
            ("1f95e", 1640, 800, 220), ("1fad0", 960, 600, 90), ("1f33e", 1810, 800, 150), ("1f33e", 1480, 800, 130), ("1f35e", 470, 970, 140),
            ("1fad0", 620, 985, 80), ("1f963", 900, 975, 130), ("1f33e", 1060, 950, 140), ("1f33e", 1130, 975, 150), ("1f36f", 1300, 970, 130),
        ]),
        new([(0x9ADBF2, 0x59B4DC), (0xBDE8C9, 0x6FC2A4), (0xF7E7AE, 0xE3BE74)],
        [
            ("26f5", 560, 545, 110), ("26f5", 1010, 585, 80), ("1f3dd-fe0f", 320, 620, 200), ("1f334", 120, 700, 190), ("1f3e0", 1400, 480, 150),
            ("1f334", 1490, 490, 160), ("1f3d6-fe0f", 1660, 810, 210), ("1f334", 1820, 840, 220), ("1f40b", 800, 610, 130), ("1f41a", 430, 960, 84),
            ("1f980", 590, 985, 84), ("26f1-fe0f", 910, 970, 170), ("1f41a", 1060, 985, 70), ("1f334", 1230, 960, 190), ("1f41a", 1360, 990, 80),
        ]),
        new([(0xF2F6FF, 0xBFD2EC), (0xF6C98A, 0xD98E4A), (0xF3B562, 0xC77730)],
        [
            ("1f31e", 1270, 350, 290), ("1f332", 800, 590, 90), ("1f332", 870, 600, 120), ("26c4", 980, 600, 100), ("26c4", 560, 540, 110), ("1f332", 370, 620, 160),
            ("1f342", 210, 660, 120), ("1f332", 100, 720, 190), ("1f6cf-fe0f", 1790, 560, 190), ("1f514", 1440, 490, 90), ("1f383", 1500, 830, 110),
            ("1f342", 1640, 860, 140), ("1f332", 1800, 880, 200), ("1f341", 420, 960, 110), ("1f383", 590, 985, 96), ("1f341", 880, 985, 120),
            ("1f332", 1060, 960, 160), ("1f342", 1240, 980, 120),
        ]),
    ];

    /// <param name="page">From 0 on. Whatever comes after the last one looks like those before.</param>
    public static HillScene Of(int page) => All[page % All.Length];

    /// <summary>
    /// Only the size of the page comes in, so feet are measured from the origin of the canvas.
    /// </summary>
    public void Paint(SKCanvas canvas, SKSize page)
    {
        // Nothing is sorted here. The order in the array alone decides what covers what, so a new
        // picture has to be listed before those that shall stand in front of it.
        foreach (var (picture, x, y, size) in Scenery)
        {
            // The foot moves with the page while the size stays as it is. On a page of the usual
            // size, a foot at 660, 560 with size 110 gives a square from 605 to 715 across and
            // from 450 to 560 down, so the picture stands on its point.
            var foot = LevelHill.Fit(new(x, y), page);
            canvas.Picture(picture, SKRect.Create(foot.X - size / 2, foot.Y - size, size, size), 7);
        }
    }
}
