namespace Corvalis.Brambleton;

/// <summary>Shows adverts and grants what they pay.</summary>
public static partial class AdManager
{
    /// <summary>Whether the rewards that wait were paid by an advert.</summary>
    public static bool IsAdReward { get; set; }
}
