using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>One of the four suitcases on a floor. It waits to be picked, has shown what was in it, or can be had besides, for a price.</summary>
public sealed class ForestBoxItem : UIAssembly
{
    const float Across = 290, Pale = .45f, PaleThing = .55f;
    const float SecondsToPop = .4f, SecondsToOpen = .3f, Smallest = .05f;
    const string Yawn = "Devodav_2_Root", Pop = "Pop", Opening = "Open";

    readonly Action _picked;
    readonly UIIcon _case;
    readonly UIPrize _found = new(150);
    readonly UIPrice _price;

    /// <param name="hue">Each has its own colour, so that one can speak of it.</param>
    public ForestBoxItem(int hue, Action picked)
    {
        _picked = picked;
        var shade = new Drawing(Across, 50, static (canvas, place) => canvas.Box(Boxes.Around(place.MidX, place.MidY, Across * .6f, 50), 25, Tints.Rgb(0x6B4020).WithAlpha(70)));
        _price = new(picked, 170, 72);
        var box = Over(shade, .5f, .5f, _case = Icon($"1f9f3~{hue}", Across, 8), dy: -Across * .4f);
        Whole = Over(Over(box, .5f, .5f, _found, dy: -Across * .42f), .5f, .5f, _price, dy: -Across * .22f);
        IsSolid = true;
        Close();
    }

    public bool IsOpen { get; private set; }

    /// <summary>What flies from it into the bag starts here.</summary>
    public Vector3 PlaceOfThing => _found.SceneObject.Position;

    /// <summary>It stands there anew, and nobody knows what is in it.</summary>
    public void Close()
    {
        (IsOpen, _case.Alpha) = (false, 1);
        (_found.SceneObject.Active, _price.SceneObject.Active) = (false, false);
        Tapped = _picked;
    }

    /// <summary>It comes out of nothing.</summary>
    public void PopIn(float delay)
    {
        float seconds = delay + SecondsToPop;
        Hide();
        Tween.Value(Whole.SceneObject, Pop, seconds, share =>
        {
            float way = Math.Clamp((share * seconds - delay) / SecondsToPop, 0, 1);
            Show(way, Ease.OutBack(way));
        });
    }

    public void PopOut() => Tween.Value(Whole.SceneObject, Pop, .2f, share => Show(1 - share, 1 - share));

    public void Hide()
    {
        Tween.Stop(Whole.SceneObject, Pop);
        Show(0, 0);
    }

    /// <summary>No tap counts for now.</summary>
    public void Lock() => (Tapped, _price.SceneObject.Active) = (null, false);

    /// <summary>It is open, and pale from now on.</summary>
    /// <param name="isHis">He gets it. All others only show what they had.</param>
    public void ShowFound(string prefabName, int count, bool isHis = true)
    {
        Open();
        _found.SceneObject.Active = true;
        _found.Show(prefabName, count);
        _found.Alpha = isHis ? 1 : PaleThing;
        _found.SceneObject.Scale = new(Smallest);
        Tween.Scale(_found.SceneObject, Opening, SecondsToOpen, Vector2.One, Ease.OutBack);
    }

    public void ShowYawn(bool isHis = true) => ShowFound(Yawn, 0, isHis);

    /// <summary>It was opened before; what was in it is in the bag.</summary>
    public void Open()
    {
        Lock();
        (IsOpen, _case.Alpha) = (true, Pale);
    }

    /// <summary>A second one costs dew.</summary>
    public void Ask(int dew)
    {
        Tapped = _picked;
        _price.SceneObject.Active = true;
        _price.Ask(CurrencyID.Premium, dew);
    }

    void Show(float alpha, float size) => (Whole.Alpha, Whole.SceneObject.Scale) = (alpha > 0 ? 1 : 0, new(MathF.Max(Smallest, size)));

    protected override void OnContact() => Swell(pressed: .96f);

    protected override Vector2 Measure(float room) => new(Across * .86f, Across);

    protected override void Arrange(Vector2 size) => Put(Whole, new(0, size.Y - 50, size.X, size.Y));
}
