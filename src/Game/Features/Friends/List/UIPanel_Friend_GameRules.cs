namespace Corvalis.Brambleton;

/// <summary>Says what the gifts of friends are good for.</summary>
[Panel(Path)]
public sealed class UIPanel_Friend_GameRules() : PassRules("UI/Friend/Rules/Title", "UI/Friend/Rules/Text")
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_Friend_GameRules";
}
