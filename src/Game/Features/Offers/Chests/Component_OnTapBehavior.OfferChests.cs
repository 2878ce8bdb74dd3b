/*
 * Passes a tap on either kind of offer chest to that chest's own component, which counts or
 * reports it and opens its window.
 */
namespace Corvalis.Brambleton;

public sealed partial class Component_OnTapBehavior
{
    public void CustomCall_DeluxeChestTapped() =>
        Tell<DeluxeNewbieChest>(static chest => chest.Event_ChestClicked(), "CustomCall_DeluxeChestTapped No DeluxeNewbieChest Found !");

    public void CustomCall_DeluxeOptionalChestTapped() =>
        Tell<ChestAutomaticRegister>(static chest => chest.Event_ChestClicked(), "CustomCall_DeluxeOptionalChestTapped No ChestAutomaticRegister Found !");
}
