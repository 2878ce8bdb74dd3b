namespace Corvalis.Brambleton;

/// <summary>Things that may be had twice.</summary>
sealed class GlassCasesFeature() : Feature(order: 100)
{
    protected internal override void OnDay(bool isNew) => VideoDupeController.Initialize();
}
