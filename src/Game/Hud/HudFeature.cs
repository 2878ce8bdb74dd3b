namespace Corvalis.Brambleton;

/// <summary>What a feature brings to the HUD. It isn't there until the feature shows it.</summary>
public class HudFeature : Widget
{
    /// <param name="order">Lower ones stand first, and are asked first: the button that many offers share asks those before it.</param>
    /// <param name="places">Elsewhere it is neither asked nor shown.</param>
    public HudFeature(HudGroup group, int order, HudPlace places = HudPlace.Everywhere)
    {
        (Group, Order, Places) = (group, order, places);
        SceneObject.Active = false;
    }

    public HudGroup Group { get; }
    public int Order { get; }
    public HudPlace Places { get; }

    /// <summary>Whether an arrow of its own shows the player where he has to go: then it gets the next free place, and until there is one, the drawer has the arrow.</summary>
    public virtual bool IsPointedAt => false;

    /// <summary>Whether the player could do something with it now: else it needs no place before he looks for it.</summary>
    public virtual bool IsOfUse => true;

    /// <summary>It comes and goes like the core's own parts, also when a lesson is over.</summary>
    public virtual bool ComesWithRules => false;

    /// <summary>Whether the player has come so far.</summary>
    public virtual bool IsDue => true;

    /// <summary>Called when a place is ready: it looks whether it has something to show there.</summary>
    public virtual void OnPlaceReady() { }

    /// <summary>All that is seen of it; null as long as there is nothing.</summary>
    protected Widget? Whole { get; set => field = Hold(value!); }

    protected override Vector2 Measure(float room) => Whole is var whole && whole ? whole.Want(room) : default;

    protected override void Arrange(Vector2 size)
    {
        if (Whole is var whole && whole) Put(whole, SKRect.Create(size.X, size.Y));
    }
}

/// <summary>Where a feature stands on the HUD.</summary>
public enum HudGroup
{
    /// <summary>Below the player's picture.</summary>
    Picture,

    /// <summary>Above the goals.</summary>
    Tasks,

    /// <summary>Beside the purse.</summary>
    Tallies,

    /// <summary>At the right edge.</summary>
    Offers,

    /// <summary>In the lower right corner, beside book and shop.</summary>
    Shelves,
}
