/*
 * Opens and closes the egg bank and the decision dialog by their prefab paths.
 */
namespace Corvalis.Brambleton;

/// <remarks>The way into the egg bank.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    public static void ShowEggBank() => UIManager.Show(Modal_EggBank.Path);

    public static void HideEggBank() => Hide(Modal_EggBank.Path);

    public static void ShowDecisionEggSelection() => UIManager.Show(Modal_DecisionEgg.Path);

    public static void HideDecisionEggSelection() => Hide(Modal_DecisionEgg.Path);

    static void Hide(string path)
    {
        // The var pattern matches null as well, so the second test is what keeps a missing panel
        // from being closed.
        if (UIManager.GetUIByPrefabName(path) is var panel && panel) UIManager.Instance.CloseUIPanel(panel);
    }
}
