namespace Corvalis.Brambleton;

/// <summary>Things that may be had twice.</summary>
sealed class GlassCasesFeature() : Feature(order: 100)
{
    protected internal override void OnDay(bool isNew) => VideoDupeController.Initialize();

    protected internal override void OnSold(DrawnObject thing, int price)
    {
        if (DrawnObject.CheckIsVideoDupe(thing)) VideoDupeController.DisappearBySale(price);
    }
}

public partial class DrawnObject
{
    /// <summary>Where the player stays, it may be had once more.</summary>
    partial void OnBonus()
    {
        if (Game.Place.Lasts) QVProgressionDupeController.CreateCase(this);
    }
}
