namespace Corvalis.Brambleton;

/// <remarks>Pointers to gifts that wait outside the view: all properties that hold one, wherever they are declared.</remarks>
public sealed partial class UIPanel_MainPanel
{
    public Homeland_GiftHint Hint_PostBoat { get; } = new("1f989", static () => GoodsShipManager.HasShipOnBoard, isPost: true);

    /// <summary>Shows whoever sees nobody about in which house they sleep.</summary>
    public Homeland_GiftHint Hint_Sleepers { get; } = new("1f4a4", static () => Monster.AllMonstersAlseep, isPost: true);

    void BuildGiftHints()
    {
        foreach (var hint in Brought<Homeland_GiftHint>()) Pin(.5f, .5f, hint);
    }
}
