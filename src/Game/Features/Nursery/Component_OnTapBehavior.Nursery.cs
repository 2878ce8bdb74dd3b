/*
 * Hands the tap on without a position, so a menu that opens sends the camera to
 * BabyHomeKeeper.Middle.
 */
namespace Corvalis.Brambleton;

public sealed partial class Component_OnTapBehavior
{
    public void CustomCall_UnlockBabyTaskTip() => InLevel_UIEventHandler.UnlockBabyTaskTip(null);
}
