/*
 * Passes the custom calls of glass cases on to QVProgressionDupeController. Calls for a new case
 * hand over the glass they were given, calls for a tap the behavior's own m_owner.
 */
namespace Corvalis.Brambleton;

public static partial class CustomCalls
{
    public static void Created_ProgressionDupe_Case(DrawnObject glass) => QVProgressionDupeController.OnProgressionDupeCaseCreation(glass);

    public static void Created_ProgressionDupe_Case_Purchased(DrawnObject glass) => QVProgressionDupeController.OnProgressionDupeCasePurchasedCreation(glass);
}

public sealed partial class Component_OnTapBehavior
{
    public void CustomCall_ProgressionDupeDialogOpen() => QVProgressionDupeController.CustomCall_ProgressionDupeDialogOpen(m_owner);

    public void CustomCall_ProgressionDupePurchasedTap() => QVProgressionDupeController.CustomCall_ProgressionDupePurchasedTap(m_owner);
}
