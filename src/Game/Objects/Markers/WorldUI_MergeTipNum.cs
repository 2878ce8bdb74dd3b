namespace Corvalis.Brambleton;

/// <summary>Says over a dragged object how many would merge. A star means that it pays off.</summary>
public sealed class WorldUI_MergeTipNum : Component
{
    public int mergeCount;

    /// <summary>Whether none of them is wasted that another five could have used.</summary>
    bool IsGood => mergeCount % 5 <= 2;

    protected override void OnCreated() => SceneObject.Add<MarkerRenderer>(it =>
        it.Paint = (canvas, box) =>
        {
            if (IsGood) MarkerTemplates.PaintStar(canvas, box, $"{mergeCount}");
            else MarkerTemplates.PaintCandy(canvas, box, $"{mergeCount}");
        });
}
