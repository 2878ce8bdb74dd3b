/*
 * Gathers HUD widgets by reflection from this class's public properties, so a new feature needs no
 * list entry. The features are sorted once and then cached; each group filters that list and keeps
 * its order.
 */
namespace Corvalis.Brambleton;

/// <remarks>What features bring to the HUD: all properties that hold a <see cref="HudFeature"/>, wherever they are declared.</remarks>
public sealed partial class UIPanel_MainPanel
{
    /// <summary>
    /// Properties must be filled before the first read: a null one would throw while sorting.
    /// </summary>
    internal HudFeature[] Features => field ??= [.. Brought<HudFeature>().OrderBy(static feature => feature.Order).ThenBy(static feature => feature.GetType().Name)];

    IEnumerable<T> Brought<T>() where T : Widget => typeof(UIPanel_MainPanel).GetProperties()
        .Where(static property => property.PropertyType.IsAssignableTo(typeof(T))).Select(property => (T)property.GetValue(this)!);

    HudFeature[] Tasks => FeaturesOf(HudGroup.Tasks);
    HudFeature[] Tallies => FeaturesOf(HudGroup.Tallies);
    HudFeature[] Offers => FeaturesOf(HudGroup.Offers);
    HudFeature[] Shelves => FeaturesOf(HudGroup.Shelves);

    HudFeature[] FeaturesOf(HudGroup group) => Array.FindAll(Features, feature => feature.Group == group);
}
