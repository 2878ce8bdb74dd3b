namespace Corvalis.Brambleton;

/// <remarks>What features bring to the HUD: all properties that hold a <see cref="HudFeature"/>, wherever they are declared.</remarks>
public sealed partial class UIPanel_MainPanel
{
    internal HudFeature[] Features => field ??= [.. typeof(UIPanel_MainPanel).GetProperties()
        .Where(static property => property.PropertyType.IsAssignableTo(typeof(HudFeature)))
        .Select(property => (HudFeature)property.GetValue(this)!)
        .OrderBy(static feature => feature.Order).ThenBy(static feature => feature.GetType().Name)];

    HudFeature[] Tasks => FeaturesOf(HudGroup.Tasks);
    HudFeature[] Tallies => FeaturesOf(HudGroup.Tallies);
    HudFeature[] Offers => FeaturesOf(HudGroup.Offers);
    HudFeature[] Shelves => FeaturesOf(HudGroup.Shelves);

    HudFeature[] FeaturesOf(HudGroup group) => Array.FindAll(Features, feature => feature.Group == group);
}
