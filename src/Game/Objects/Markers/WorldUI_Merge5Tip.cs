namespace Corvalis.Brambleton;

/// <summary>Says over what came on top that five at once have merged.</summary>
public sealed class WorldUI_Merge5Tip : Component
{
    const float SecondsBefore = .2f, Size = .92f, Rise = .25f;

    /// <summary>Those that are about to get one. Whoever celebrates beside them waits a little.</summary>
    public static HashSet<DrawnObject> CurFiveBonusOBJ = [];

    /// <summary>Groups of five.</summary>
    public int fiveCount;

    MarkerRenderer _marker = null!;
    int _frame;

    /// <summary>It floats by itself, for the thing below has somewhere to go.</summary>
    public static void ShowOver(DrawnObject bonusDrop, int fiveCount)
    {
        CurFiveBonusOBJ.Add(bonusDrop);
        DelayInvoke.DelayDo(Show, SecondsBefore);

        void Show()
        {
            CurFiveBonusOBJ.Remove(bonusDrop);
            if (!bonusDrop) return;
            var made = new SceneObject("SceneWorldUITitle_Merge5Tip", bonusDrop.m_root) { LocalPosition = new(0, bonusDrop.TopOverRoot, 0) };
            made.Add<WorldUI_Merge5Tip>(it => it.fiveCount = fiveCount);
            var place = made.Position;
            made.Position = place with { Y = place.Y + Headroom.Take(made, place.AsVector2() + new Vector2(0, Rise / 2), new(Size, Size + Rise)) };
        }
    }

    protected override void OnCreated() => _marker = SceneObject.Add<MarkerRenderer>(it =>
    {
        it.Size = new(Size);
        it.Paint = (canvas, box) => MarkerTemplates.PaintStar(canvas, box, $"{fiveCount * 5}");
    });

    protected override void OnUpdate()
    {
        _frame++;
        var (size, rise, alpha) = MergeMotion.Marker(_frame);
        (SceneObject.Scale, _marker.Alpha) = (new(size), alpha);
        SceneObject.LocalPosition += new Vector3(0, rise - MergeMotion.Marker(_frame - 1).Rise, 0);
        if (alpha <= 0) SceneObject.Destroy();
    }
}
