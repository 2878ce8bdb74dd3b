/*
 * Flies the goods icon to the events button on the HUD while it swells and shrinks; the end of the
 * move, not of the scaling, shakes the button, calls BlockAllInputEvent(false) and destroys the
 * icon.
 */
namespace Corvalis.Brambleton;

public sealed partial class InnerUIGoodsShip
{
    /// <summary>Sails to the events on the HUD, and is gone.</summary>
    public void FakeFlyGoodsItem()
    {
        var button = CommonUISystem.Instance.mainPanel.EventPullDataBtn;
        Tween.Scale(SceneObject, Fly, .5f, new(1.5f)).Done = () => Tween.Scale(SceneObject, Fly, .5f, new(.6f));
        OrrinTween.MoveTo(SceneObject, Fly, isLocal: false, 1, button.SceneObject.Position.X, button.SceneObject.Position.Y, EaseType.easeInBack).Done = () =>
        {
            button.ShakeIcon();
            CommonUISystem.Instance.BlockAllInputEvent(false);
            SceneObject.Destroy();
        };
    }
}
