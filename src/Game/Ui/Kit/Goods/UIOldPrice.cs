using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What something cost before, crossed out. A price that is said to be lower needs it.</summary>
public sealed class UIOldPrice : UIAssembly
{
    readonly UILabel _words = Label("", Lead, Soft);

    public UIOldPrice() => Whole = Row(6, Icon("1f4a7", 44, 2), Over(_words, .5f, .55f, new Strike()));

    /// <summary>In dew. None is shown where nothing has changed.</summary>
    public void Show(int before, int now)
    {
        SceneObject.Active = before > now;
        _words.Text = $"{before:n0}";
    }

    /// <summary>A little longer than the number.</summary>
    sealed class Strike : Widget
    {
        protected override object PaintKey => typeof(Strike);

        protected override Vector2 Measure(float room) => new(room + 16, 7);

        protected override void Paint(SKCanvas canvas, SKRect place) => canvas.Box(place, place.Height / 2, Red.Full, Red.Lip);
    }
}
