namespace Corvalis.Brambleton;

/// <summary>A page of levels on their hill.</summary>
public sealed class ChooseLevelPageContainer : Widget
{
    readonly Drawing BgSprite;
    readonly ChooseLevelPageItem[] ItemArray;

    /// <param name="next">The number of the next level to play, from 0.</param>
    public ChooseLevelPageContainer(int next, int[] stars, Action<int> tapped)
    {
        float awake = next < LevelHill.Stops.Length ? LevelHill.Stops[next].X + 170 : Screen.Width * 2;
        BgSprite = Hold(new Drawing(Screen.Width, Screen.Height, (canvas, place) => LevelHill.Paint(canvas, place, awake)) { Softness = .7f });
        ItemArray = [.. LevelHill.Stops.Select((_, i) =>
            Hold(new ChooseLevelPageItem(i + 1, () => tapped(i), i < stars.Length ? stars[i] : 0, isWon: i < next, isNext: i == next)))];
    }

    protected override Vector2 Measure(float room) => new(Screen.Width, Screen.Height);

    protected override void Arrange(Vector2 size)
    {
        Put(BgSprite, SKRect.Create(size.X, size.Y));
        for (int i = 0; i < ItemArray.Length; i++) PutAround(ItemArray[i], LevelHill.Stops[i].X, LevelHill.Stops[i].Y);
    }
}
