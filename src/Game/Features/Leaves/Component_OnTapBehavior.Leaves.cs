using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <remarks>What is made of leaves.</remarks>
public sealed partial class Component_OnTapBehavior
{
    /// <summary>A building wants to be begun or hurried. Out of its season, it can be rolled up again.</summary>
    public void CustomCall_LeafBuildTapped()
    {
        var kind = m_owner.Definition;
        if (m_owner.leafConstructible is var site && site) site.Tapped();
        else if (!LeafActivityManager.CheckActivityOpened()) UIGlobal.ShowLeafActivityNoOpenTip(m_owner.Position2D);
        else if (kind.leafActivityType != LeafActivityManager.CurActivityType && MatchObjectDefinition.GetDefinition(kind.LeafActivityBuildCreateObjName) is { } ball)
            WorldBubble.ShowOver(m_owner, null, new BubbleWay("1f341", $"{ball.LeafActivityObjPoint}", Yellow, SellLeafBuild));
    }

    /// <summary>Without fog that wants them, leaves count for the level.</summary>
    public void CustomCall_LeafPointTapped()
    {
        var fog = FogMap.GetLeafActivityCurFirstFogArea();
        if (fog)
        {
            Sounds.Play("get_ingredients");
            LeafActivityManager.MapleLeafBallFlyingAnimation(m_owner, fog);
            return;
        }
        Game.CurrentLevel?.UpdateLeafPoints(m_owner.Definition.LeafActivityObjPoint);
        Sounds.Play("firefly_fall");
        EffectRenderer.Play("Particle/Prefabs/fx_LootBall_MapleLeaf_bao01", m_owner.Position2D);
        m_owner.TrySetToSetToDying(DeathReasonID.Sold);
    }

    /// <summary>The leaves are there before it goes.</summary>
    void SellLeafBuild()
    {
        if (!m_owner || m_owner.IsDying) return;
        Deal.Close(() =>
        {
            DrawnObject.CreateLeafPointObj(m_owner.Definition.LeafActivityBuildCreateObjName, m_owner.Position2D);
            m_owner.TrySetToSetToDying(DeathReasonID.Sold);
        });
    }
}
