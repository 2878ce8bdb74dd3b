using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A thing to be had with its amount: golden while it waits for a tap, ticked once it is taken.</summary>
public sealed class UIPrize : Widget
{
    static readonly SKColor Golden = Tints.Rgb(0xFFDF7E);

    readonly float _size;
    readonly Widget _tick;
    readonly Widget _lock;
    readonly Action? _claimed;
    int _count;
    bool _isTime;

    /// <param name="claimed">What a tap does while it is ready. Otherwise the tap tells about the thing.</param>
    public UIPrize(float size = 120, Action? claimed = null)
    {
        (_size, _claimed) = (size, claimed);
        Thing = Hold(new UICommonIconItem(size));
        _tick = Hold(TickMark(size * .44f));
        _lock = Hold(Icon("1f512", size * .4f, 4));
        State = PrizeState.Coming;
    }

    public UICommonIconItem Thing { get; }

    public PrizeState State
    {
        get;
        set
        {
            field = value;
            bool isGone = value is PrizeState.Taken or PrizeState.Missed;
            Thing.Alpha = isGone ? .4f : 1;
            Thing.UpdateCountLabel(isGone || _count == 1 ? 0 : _count, _isTime);
            Thing.Tint = value == PrizeState.Ready ? Golden : SKColors.White;
            Thing.Tapped = value == PrizeState.Ready && _claimed is not null ? _claimed : Thing.OnInfo;
            _tick.SceneObject.Active = value == PrizeState.Taken;
            _lock.SceneObject.Active = value == PrizeState.Locked;
            Repaint();
        }
    }

    /// <summary>A white tick on a green pebble: done, paid, taken.</summary>
    public static Widget TickMark(float size) => new Drawing(size, size, static (canvas, place) =>
    {
        canvas.Candy(place, place.Width / 2, Green);
        canvas.Sign(Sign.Tick, place.Inset(place.Width * .3f), Green);
    });

    /// <param name="count">One of something needs no number.</param>
    /// <returns>Itself, ready to be put somewhere.</returns>
    public UIPrize Show(string prefabName, int count, PrizeState state = PrizeState.Coming)
    {
        _isTime = false;
        Thing.InitIcon(prefabName, _count = count);
        State = state;
        return this;
    }

    /// <summary>Dew is shown as in the purse: below a thing made of dew, its amount would count such things. Hours without a nap are shown by their time.</summary>
    public UIPrize Show(RewardItemSystem.RewardID reward, PrizeState state = PrizeState.Coming)
    {
        _isTime = reward.type == nameof(GoodsType.UnlimitedWork);
        Thing.InitIcon(reward.type == nameof(RewardItemSystem.RewardType.Premium) ? RewardItemSystem.Dew : reward.name, _count = reward.count, _isTime);
        State = state;
        return this;
    }

    protected override object PaintKey => (typeof(UIPrize), State == PrizeState.Ready);

    protected override Vector2 Measure(float room) => new(_size);

    protected override void Arrange(Vector2 size)
    {
        Put(Thing, SKRect.Create(size.X, size.Y));
        PutAround(_tick, size.X / 2, size.Y / 2);
        PutAround(_lock, size.X * .88f, size.Y * .12f);
    }

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        if (State != PrizeState.Ready) return;
        float radius = place.Width * .22f + 7;
        canvas.Rim(place.Grown(7), radius, 6, Tints.Rgb(0xFFF3B8), Tints.Rgb(0xFFB92E));
    }
}
