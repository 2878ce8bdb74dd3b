/*
 * Draws a figure as a chain of sprites, each placed by its joint, its parent and the tracks of the
 * playing motion. Play picks a motion from Data, OnUpdate only moves the time on, and Settle turns
 * that time into one matrix per part. Draw and Bounds both call Settle first, so neither depends
 * on the other having run.
 */
namespace Corvalis.Brambleton.Engine;

/// <summary>Shows a cut-out figure and plays its motions.</summary>
public sealed class Skeleton : Renderer
{
    Matrix3x2[] _places = [];
    SkeletonMotion? _motion;
    Action? _done;
    bool _loops;
    float _time;

    public SkeletonData Data
    {
        get;
        set
        {
            field = value;
            // One place per part, as Settle and Draw index both alike. The motion must go too: its
            // tracks hold part numbers of the former figure.
            _places = new Matrix3x2[value.Parts.Count];
            ClearTracks();
        }
    } = new("", static _ => null);

    public SKColor Tint { get; set; } = SKColors.White;

    public Look Look { get; set; } = Look.Plain;

    /// <summary>1 is its own pace, 0 freezes it.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>The name of the motion that plays; empty at rest.</summary>
    public string Playing => _motion?.Name ?? "";

    public override Bounds Bounds
    {
        get
        {
            Settle();
            var all = SKRect.Empty;
            for (int i = 0; i < _places.Length; i++)
            {
                var part = BoundsOf(i);
                // The first part replaces the empty rectangle, since a union with that would pull
                // in the origin.
                all = i == 0 ? part : SKRect.Union(all, part);
            }
            return new Bounds(new(all.MidX, all.MidY), new(all.Width, all.Height)).Through(SceneObject.ToWorld);
        }
    }

    /// <param name="done">Called each time it has run to its end.</param>
    /// <returns>Whether the figure knows that motion.</returns>
    public bool Play(string motion, bool loops = false, Action? done = null)
    {
        var found = Data.Motions.FirstOrDefault(it => it.Name == motion);
        // An unknown name leaves the current motion running.
        if (found is null) return false;
        (_motion, _loops, _done, _time) = (found, loops, done, 0);
        return true;
    }

    /// <summary>Back to how it was put together.</summary>
    public void ClearTracks() => (_motion, _done, _time) = (null, null, 0);

    protected internal override void OnUpdate()
    {
        if (_motion is null) return;
        _time += Clock.FrameTime * TimeScale;
        if (_time < _motion.Seconds) return;

        // Looping keeps the surplus: 1.3 s into a motion of 1.2 s goes on at 0.1.
        _time = _loops ? _time % _motion.Seconds : _motion.Seconds;
        var done = _done;
        // Cleared before the call, because a finished motion gets here again each frame, and the
        // callback may itself call Play and set a new one.
        if (!_loops) _done = null;
        done?.Invoke();
    }

    protected internal override void Draw(SKCanvas canvas, SpriteBatch batch, Camera camera)
    {
        Settle();
        var view = SceneObject.ToWorld * camera.View;
        for (int i = 0; i < _places.Length; i++)
        {
            var sprite = Data.Parts[i].Sprite;
            batch.Draw(sprite.Source, SquareOf(sprite.Box) * _places[i] * view, Tint, Look);
        }
    }

    /// <summary>Works out where each part is. A part comes after the one that it hangs on.</summary>
    void Settle()
    {
        for (int i = 0; i < _places.Length; i++)
        {
            var part = Data.Parts[i];
            var pose = default(Pose);
            for (int track = 0; track < (_motion?.Tracks.Count ?? 0); track++)
                if (_motion!.Tracks[track].Part == i) pose += _motion.Tracks[track].At(_time);
            _places[i] = pose.ToMatrix() * Matrix3x2.CreateTranslation(part.Joint);
            // The parent's place is already this frame's, since SkeletonData finds only parents
            // listed earlier.
            if (part.Parent != SkeletonPart.None) _places[i] *= _places[part.Parent];
        }
    }

    SKRect BoundsOf(int part)
    {
        var square = SquareOf(Data.Parts[part].Sprite.Box) * _places[part];
        // Half the width and height of the turned box: half sides 1 and 2, turned a quarter, reach
        // 2 and 1.
        var reach = new Vector2(MathF.Abs(square.M11) + MathF.Abs(square.M21), MathF.Abs(square.M12) + MathF.Abs(square.M22));
        return new(square.M31 - reach.X, square.M32 - reach.Y, square.M31 + reach.X, square.M32 + reach.Y);
    }

    static Matrix3x2 SquareOf(SKRect box) => new(box.Width / 2, 0, 0, -box.Height / 2, box.MidX, -box.MidY);
}
