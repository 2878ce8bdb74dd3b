namespace Corvalis.Brambleton;

public static partial class CustomCalls
{
    public static void Created_ProgressionDupe_Case(DrawnObject glass) => QVProgressionDupeController.OnProgressionDupeCaseCreation(glass);
}

public sealed partial class Component_OnTapBehavior
{
    public void CustomCall_ProgressionDupeDialogOpen() => QVProgressionDupeController.CustomCall_ProgressionDupeDialogOpen(m_owner);
}
