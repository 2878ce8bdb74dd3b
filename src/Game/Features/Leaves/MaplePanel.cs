using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>A window about the maple corner. It knows the leaves of the season; between two of them, those of the last one.</summary>
public abstract class MaplePanel : PopupUIBase
{
    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>Null before the first season.</summary>
    protected static MatchObjectDefinition? FirstLeaf => Find(LeafActivityManager.TargetObjectType);

    /// <summary>What all leaves want to be.</summary>
    internal static MatchObjectDefinition? LastLeaf => FirstLeaf?.ChainObj?.Chain.OfType<MatchObjectDefinition>().LastOrDefault();

    protected static MatchObjectDefinition? Find(string type) =>
        MatchObjectDefinition.Definitions.GetValueOrDefault(LeafChestConfig.GetLeafChestPrefabName(LeafActivityManager.ShownActivityType, type));

    /// <summary>A few pictures, and what they mean.</summary>
    protected static Widget Explain(string term, params ReadOnlySpan<Widget?> pictures) =>
        Column(Tokens.Far, Row(Tokens.Gap, pictures), Text(term, Tokens.Lead));

    /// <summary>How many leaves the next fog has, and how many it wants.</summary>
    protected static void ShowFog(UIProgress bar)
    {
        var fog = FogMap.GetLeafActivityCurFirstFogArea();
        if (fog && fog.m_fogGoal is { } goal) (bar.Value, bar.Text) = ((float)goal.TimesDoneSoFar / goal.TimesToComplete, $"{goal.TimesDoneSoFar}/{goal.TimesToComplete}");
    }

    protected void OnConfirm() => UIManager.Instance.CloseUIPanel(this);
}
