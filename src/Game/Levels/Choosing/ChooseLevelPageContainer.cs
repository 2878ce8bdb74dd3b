namespace Corvalis.Brambleton;

/// <summary>A page of levels on their hill.</summary>
public sealed class ChooseLevelPageContainer : Widget
{
    /// <summary>Is there before the hill, which takes longer to paint: nobody sees the levels float over the garden.</summary>
    readonly Drawing _sky = new(Screen.Width, Screen.Height, LevelHill.PaintFirstSky) { Softness = .25f };

    readonly Mornings BgSprite = new();
    readonly Drawing? _before, _after;
    readonly ChooseLevelPageItem[] ItemArray;
    readonly int _first;
    readonly bool _isLast;

    /// <param name="first">The place in the order of the level that stands first here.</param>
    /// <param name="isLast">Whether no other hill follows.</param>
    public ChooseLevelPageContainer(int first, bool isLast, Action<ChooseLevelPageItem> tapped)
    {
        (_first, _isLast) = (first, isLast);
        Hold(_sky);
        Hold(BgSprite);
        if (first > 1) _before = Hold(MakeClouds());
        if (!isLast) _after = Hold(MakeClouds());
        ItemArray = [.. LevelHill.Stops.Select((_, i) => Hold(new ChooseLevelPageItem(first + i, tapped)))];
    }

    public IReadOnlyList<ChooseLevelPageItem> Items => ItemArray;

    /// <summary>The land is awake as far as the player has come.</summary>
    /// <param name="index">The next level to play.</param>
    /// <param name="isNew">It wakes up before his eyes.</param>
    public void WakeUpTo(int index, bool isNew = false)
    {
        int stop = index - _first;
        float awake = stop < 0 ? -Screen.UsualWidth : stop < LevelHill.Stops.Length ? LevelHill.Stops[stop].X + 170 : Screen.UsualWidth * 2;
        BgSprite.Show((canvas, place) => LevelHill.Paint(canvas, place, awake, _first / LevelHill.Stops.Length, _isLast), isNew);
    }

    /// <param name="index">The level's place in the order.</param>
    /// <returns>Null if it stands on another page.</returns>
    public ChooseLevelPageItem? Find(int index) => ItemArray.ElementAtOrDefault(index - _first);

    protected override Vector2 Measure(float room) => Screen.Size;

    protected override void Arrange(Vector2 size)
    {
        Put(_sky, SKRect.Create(size.X, size.Y));
        Put(BgSprite, SKRect.Create(size.X, size.Y));
        if (_before) Put(_before, Boxes.Around(0, size.Y / 2, LevelHill.WidthOfClouds, size.Y));
        if (_after) Put(_after, Boxes.Around(size.X, size.Y / 2, LevelHill.WidthOfClouds, size.Y));
        for (int i = 0; i < ItemArray.Length; i++)
        {
            var stop = LevelHill.Fit(LevelHill.Stops[i], new(size.X, size.Y));
            PutAround(ItemArray[i], stop.X, stop.Y);
        }
    }

    /// <summary>One hill ends and the next begins behind them. Both pages have the same, since either may lie above the other.</summary>
    static Drawing MakeClouds() => new(LevelHill.WidthOfClouds, Screen.Height, LevelHill.PaintClouds);
}
