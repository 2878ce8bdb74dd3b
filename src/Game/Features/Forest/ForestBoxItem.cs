using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>One of the four suitcases on a floor. It waits to be picked, has shown what was in it, or can be had besides, for a price.</summary>
public sealed class ForestBoxItem : UIAssembly
{
    const float Across = 290, Pale = .45f;

    readonly UIIcon _case;
    readonly UIPrize _found = new(150);
    readonly UIPrice _price;

    /// <param name="hue">Each has its own colour, so that one can speak of it.</param>
    public ForestBoxItem(int hue, Action picked)
    {
        var shade = new Drawing(Across * .6f, 50, static (canvas, place) => canvas.Box(place, 25, Tints.Rgb(0x6B4020).WithAlpha(70)));
        _price = new(picked, 170, 72);
        var box = Over(shade, .5f, .5f, _case = Icon($"1f9f3~{hue}", Across, 8), dy: -Across * .4f);
        Whole = Over(Over(box, .5f, .5f, _found, dy: -Across * .42f), .5f, .5f, _price, dy: -Across * .22f);
        (IsSolid, Tapped) = (true, picked);
        (_found.SceneObject.Active, _price.SceneObject.Active) = (false, false);
    }

    /// <summary>It is open, and pale from now on.</summary>
    public void ShowFound(string prefabName, int count)
    {
        _found.SceneObject.Active = true;
        _found.Show(prefabName, count);
        (_case.Alpha, Tapped) = (Pale, null);
    }

    /// <summary>A second one costs dew.</summary>
    public void Ask(int dew)
    {
        _price.SceneObject.Active = true;
        _price.Ask(CurrencyID.Premium, dew);
    }

    protected override void OnContact() => Swell(pressed: .96f);

    protected override Vector2 Measure(float room) => new(Across * .86f, Across);

    protected override void Arrange(Vector2 size) => Put(Whole, new(0, size.Y - 50, size.X, size.Y));
}
