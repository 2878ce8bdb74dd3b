using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A sentence on glass, and a bar below it that fills up.</summary>
sealed class LoadingBar
{
    readonly UILabel _words = Label("", Lead, White, Night);
    readonly UIProgress _bar = Progress(Green, 1000, 64);

    readonly Surface _glass;

    /// <summary>For the button that comes when it is full.</summary>
    readonly Widget _room = Space(UILoadingLogin.HeightOfWayIn);

    public LoadingBar(SceneObject owner)
    {
        _room.SceneObject.Active = false;
        _glass = new(static (canvas, place) => canvas.Glass(place, 48), new(44, 22, 44, 22), Column(Near, _words, _bar));
        Pin(owner, .5f, 1, Column(0, _glass, _room));
    }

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

    /// <summary>What it has said last stays: there was no time to read it.</summary>
    public void GiveWay()
    {
        (_bar.SceneObject.Active, _room.SceneObject.Active) = (false, true);
        _glass.Tint = White.WithAlpha(0);
    }
}
