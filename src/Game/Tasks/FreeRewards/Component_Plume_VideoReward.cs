using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The page with gifts for watching films.</summary>
[NotBuilt]
public sealed class Component_Plume_VideoReward : UIAssembly
{
    public Component_Plume_VideoReward() => Whole = Space(0);

    /// <summary>Whether the page can be opened at all.</summary>
    public static bool IsThere => !typeof(Component_Plume_VideoReward).IsDefined(typeof(NotBuiltAttribute), inherit: false);

    /// <summary>Whether there are films for which something is paid today.</summary>
    [NotBuilt]
    public static bool HasSomethingLeft => false;

    [NotBuilt]
    public void InitPanel(PopupUIBase popupUiBase) { }
}
