namespace Corvalis.Brambleton;

/// <summary>Buttons beside each other in a right corner. Each keeps its place for good, also while it is gone: whoever comes later stands to the left of the others.</summary>
public sealed class UIWays : Widget
{
    readonly Widget[] _buttons;
    readonly Places _places;

    /// <param name="buttons">The first stands in the corner.</param>
    public UIWays(params Widget[] buttons)
    {
        _buttons = buttons;
        _places = new(buttons, static it => it.SceneObject.Active ? 1 : 0, buttons.FirstOrDefault());
        foreach (var button in buttons) Hold(button);
    }

    /// <summary>The player has come to another place.</summary>
    public void Arrive() => _places.Arrive();

    protected override void OnUpdate()
    {
        if (!_places.HaveChanged()) return;
        _places.Fill(_buttons.Where(static it => it.SceneObject.Active));
        Resize();
    }

    protected override Vector2 Measure(float room)
    {
        var taken = _places.Taken;
        return taken.Count == 0 ? default : new(taken.Sum(static it => it.Want(0).X + Tokens.Gap) - Tokens.Gap, taken.Max(static it => it.Want(0).Y));
    }

    protected override void Arrange(Vector2 size)
    {
        float right = size.X;
        foreach (var button in _places.Taken)
        {
            var wish = button.Want(0);
            Put(button, SKRect.Create(right - wish.X, (size.Y - wish.Y) / 2, wish.X, wish.Y));
            right -= wish.X + Tokens.Gap;
        }
    }
}
