namespace Corvalis.Brambleton;

/// <summary>Where the points of an event are turned into prizes.</summary>
public partial class UIPanel_Common_PointPanel_New
{
    /// <summary>All prizes of one stay in a level come on this ship.</summary>
    public static GoodsShipData? CurrentCollectShipData { get; set; }
}
