/*
 * Shows one breed as a tab whose look and taps follow from its state. ElvesBookView makes the
 * tabs, binds each to a breed with Init and then lets a callback fill in the rest. Init has to
 * come before SetTabState, which uses the tone and the guest flag that Init stored. Init leaves
 * the state alone, so a tab that is bound again needs its state set again.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton.ElvesBook;

/// <summary>A breed's tab: its egg, its short name, and how many there are. Unknown breeds are shades, but a guest whom the player has never met isn't there.</summary>
public sealed class ElvesBookTabView : Widget
{
    const float Width = 160, Height = 112, EggSize = 66, Radius = 28;

    readonly Component_Plume_DrawnObjectIcon _egg = new(EggSize);
    readonly UILabel _name = Label("", Small);
    Tone _tone = Blue;
    bool _isGuest;
    readonly UILabel _count = Label("", Small, White, Night);
    readonly Widget _mergeable = new Drawing(38, 38, static (canvas, place) =>
    {
        canvas.Candy(place, place.Width / 2, Green);
        canvas.Sign(Sign.Plus, place.Inset(place.Width * .28f), Green);
    });

    /// <summary>The clock of the sale also stands on its page.</summary>
    readonly Widget _sale = Icon("23f0", 38, 3);

    public ElvesBookTabView(Action<ElvesBookTabView, bool> tapped)
    {
        IsSolid = true;
        Hold(_egg);
        Hold(_name);
        Hold(_count);
        Hold(_mergeable);
        Hold(_sale);
        Tapped = () => tapped(this, false);
    }

    public enum State
    {
        Focused,
        Unfocused,
        Undiscovered,
    }

    public string BreedID { get; private set; } = "";

    public State state { get; private set; } = State.Undiscovered;

    /// <summary>
    /// The focused tab is open already and an undiscovered breed has no page;
    /// ElvesBookView.SwitchTab refuses both as well.
    /// </summary>
    protected override bool TakesTaps => state == State.Unfocused;

    /// <summary>
    /// Has to name what Paint looks at besides its place, which is only the state.
    /// </summary>
    protected override object PaintKey => (typeof(ElvesBookTabView), state);

    public void Init(ElvesBookTab breed)
    {
        BreedID = breed.breedId;
        _isGuest = breed.rarity == RarityID.Event;
        _name.Text = breed.breedName;
        _tone = ElvesBookItemView.ToneOf(breed.prefab);
        if (breed.prefab is { Length: > 0 } egg) _egg.Show(egg, anchorToBottomOfBounds: false);
    }

    /// <summary>
    /// 3 gives x3, while 0 or less leaves the label empty.
    /// </summary>
    public void SetItemCount(int count) => _count.Text = count > 0 ? $"x{count}" : "";

    /// <summary>Somebody in it can grow up.</summary>
    public void SetIsMergeable(bool isMergeable) => _mergeable.SceneObject.Active = isMergeable;

    /// <summary>For some days, its eggs can be had for pocket money.</summary>
    public void SetIsOnSale(bool isOnSale) => _sale.SceneObject.Active = isOnSale;

    public void SetTabState(State value)
    {
        state = value;
        // Hiding a guest also changes the step in ElvesBookView.ScrollToTab, which counts only
        // active tabs.
        SceneObject.Active = !_isGuest || value != State.Undiscovered;
        _egg.Filter = value == State.Undiscovered ? UI_Discovery_new_Item.Shade : null;
        _name.Style = value == State.Focused ? new(Small, _tone.Edge) : new(Small, White, Night);
        // The text is kept and merely made transparent, so discovery can show it without another
        // Init.
        _name.Alpha = value == State.Undiscovered ? 0 : 1;
        Repaint();
    }

    protected override Vector2 Measure(float room) => new(Width, Height);

    protected override void Arrange(Vector2 size)
    {
        // The centre at 10 + 66 / 2 = 43 lets the egg reach from 10 to 76, just where the name
        // begins: 112 - 36 = 76.
        PutAround(_egg, size.X / 2, 10 + EggSize / 2);
        Put(_name, SKRect.Create(12, size.Y - 36, size.X - 24, 28));
        PutAround(_count, size.X - 30, 60);
        PutAround(_mergeable, 26, 26);
        PutAround(_sale, size.X - 26, 26);
    }

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        if (state == State.Focused) canvas.Frame(place, Radius, 8);
        else canvas.Glass(place, Radius);
    }
}
