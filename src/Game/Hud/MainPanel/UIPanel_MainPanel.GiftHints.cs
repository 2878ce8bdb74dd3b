namespace Corvalis.Brambleton;

/// <remarks>Pointers to gifts that wait outside the view: all properties that hold one, wherever they are declared.</remarks>
public sealed partial class UIPanel_MainPanel
{
    public Homeland_GiftHint Hint_PostBoat { get; } = new("1f989", static () => GoodsShipManager.HasShipOnBoard, isPost: true);

    /// <summary>Shows whoever sees nobody about in which house they sleep.</summary>
    public Homeland_GiftHint Hint_Sleepers { get; } = new("1f4a4", static () => Monster.AllMonstersAlseep, isPost: true);

    Homeland_GiftHint[] _giftHints = [];

    void BuildGiftHints()
    {
        _giftHints = [.. Brought<Homeland_GiftHint>()];
        foreach (var hint in _giftHints) Pin(.5f, .5f, hint);
    }

    /// <summary>Whether one that comes before it stands there: two gifts may lie in the same direction.</summary>
    public bool IsTakenBefore(Homeland_GiftHint hint, Vector2 place)
    {
        foreach (var other in _giftHints)
            if (other == hint) return false;
            else if (other.StandsAt(place)) return true;
        return false;
    }
}
