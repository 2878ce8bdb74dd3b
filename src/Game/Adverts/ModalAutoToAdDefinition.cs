namespace Corvalis.Brambleton;

/// <summary>Counts down to an advert.</summary>
public sealed class ModalAutoToAdDefinition() : ModalGeneric1ButtonDefinition(Path)
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_AutoToAd";

    public CurrencyID CurrencyType { get; set; }

    /// <summary>In seconds.</summary>
    public float Delay { get; set; }
}
