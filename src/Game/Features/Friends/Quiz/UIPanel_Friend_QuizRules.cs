namespace Corvalis.Brambleton;

/// <summary>Says how the question of the week goes.</summary>
[Panel(Path)]
public sealed class UIPanel_Friend_QuizRules() : PassRules("UI/Quiz/Rules/Title", "UI/Quiz/Rules/Text")
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_Friend_QuizRules";
}
