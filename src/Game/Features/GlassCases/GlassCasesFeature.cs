namespace Corvalis.Brambleton;

/// <summary>Things that may be had twice.</summary>
sealed class GlassCasesFeature() : Feature(order: 100)
{
    protected internal override void OnDay(bool isNew) => VideoDupeController.Initialize();

    protected internal override void OnBonus(DrawnObject more) => QVProgressionDupeController.CreateCase(more, islandBuild: false);

    protected internal override void OnSold(DrawnObject thing, int price)
    {
        if (DrawnObject.CheckIsVideoDupe(thing)) VideoDupeController.DisappearBySale(price);
    }
}
