using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A sentence on glass, and a bar below it that fills up.</summary>
sealed class LoadingBar
{
    readonly UILabel _words = Label("", Title, White, Night);
    readonly UIProgress _bar = Progress(Green, 1000, 64);
    readonly Pinned _place;

    public LoadingBar(SceneObject owner) =>
        _place = Pin(owner, .5f, 1, new Surface(static (canvas, place) => canvas.Glass(place, 48), new(44, 22, 44, 22), Column(Near, _words, _bar)));

    public string Words
    {
        set => _words.Text = value;
    }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        set
        {
            _bar.Value = value;
            _bar.Text = $"{(int)(value * 100)}%";
        }
    }

    public bool IsVisible
    {
        set => _place.SceneObject.Active = value;
    }
}
