/*
 * Adds the points of a tapped item to the level's score; strength and position are read first,
 * because UseUp comes last, and a fraction is cut off: 7.9 counts 7.
 */
namespace Corvalis.Brambleton;

public sealed partial class Component_OnTapBehavior
{
    /// <summary>Its points count at once. What flies is a picture.</summary>
    public void CustomCall_EventLevelPointsTapped()
    {
        int score = (int)m_owner.Strength;
        m_owner.Deselect();
        UICollectEffect.StartPlay(
            UICollectEffectType.EventScore, GuiManager.GetScreenPositionOfWorld(m_owner.m_root.Position), Hud.eventLevelScoreRewardPanel.SceneObject, score, null);
        Game.CurrentLevel?.UpdateEventLevelScore(score);
        UseUp();
    }
}
