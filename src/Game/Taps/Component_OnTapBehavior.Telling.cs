/*
 * Hands taps on to the component that knows the answer, through Tell, and holds the two ways in
 * which a picked-up thing leaves. FlyTo sends it to a place in the UI and passes on a callback for
 * its arrival; UseUp lets it die on the spot.
 */
namespace Corvalis.Brambleton;

/// <remarks>What tells something, and how things are picked up.</remarks>
public sealed partial class Component_OnTapBehavior
{
    public void CustomCall_TomeTipTapped() => Tell<Component_TomeTipObj>(static tip => tip.DrawnObjectTapped());

    public void CustomCall_TapMonument() => Tell<GlimmerholdMonument>(static monument => monument.Tapped());

    void FlyTo(SceneObject place, string text, Action? arrived = null)
    {
        m_owner.Deselect();
        m_owner.TryFlyToUIAtScreenLocation(place, arrived);
        Flasher.FlashWhite(m_owner);
        FloatingText.CreateCurrencyFloatingText(text, CurrencyID.Emblems, m_owner.Position2D, m_owner.Definition.ItemLevel);
    }

    void UseUp()
    {
        m_owner.TrySetToSetToDying(DeathReasonID.Tapped);
        Flasher.FlashWhite(m_owner);
    }
}
