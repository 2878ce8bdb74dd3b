namespace Corvalis.Brambleton;

/// <summary>The book of everything that was found.</summary>
public partial class UIPanel_Discovery_new : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_Discovery_new";
    public const string EventPath = "Prefabs/Plume/GameUI/UIPanel_Discovery_Event_new";

    /// <summary>Whether a kind has a page.</summary>
    [NotBuilt]
    public static bool ShouldDisplayInDiscovery(MatchObjectDefinition definition) => false;
}
