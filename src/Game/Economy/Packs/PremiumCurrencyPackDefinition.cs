namespace Corvalis.Brambleton;

/// <summary>A pack that is bought by its store id.</summary>
public sealed partial class PremiumCurrencyPackDefinition
{
    /// <summary>All packs by their save ids.</summary>
    [NotBuilt]
    public static IReadOnlyDictionary<string, PremiumCurrencyPackDefinition> DefinitionMap => new Dictionary<string, PremiumCurrencyPackDefinition>();

    /// <summary>The billing id, as a text.</summary>
    public string KilnID { get; set; } = "";

    /// <summary>The price when the store doesn't know it.</summary>
    public string LocalizedCost { get; set; } = "";

    public List<string> Tags { get; set; } = [];
}
