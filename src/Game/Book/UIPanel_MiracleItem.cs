namespace Corvalis.Brambleton;

/// <summary>Shows a wonder in all its splendour.</summary>
public partial class UIPanel_MiracleItem : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_MiracleItem";

    [NotBuilt]
    public void UpdateWonderDefinition(MatchObjectDefinition definition) { }
}
