using static Corvalis.Brambleton.MatchStateID;

namespace Corvalis.Brambleton;

/// <summary>Its work in each frame. Hundreds of objects rest on a board, and none of them costs anything.</summary>
public partial class DrawnObject
{
    bool m_didFirstIdleUpdate;

    public virtual void WakeUp() => IsOn = true;

    public virtual void Sleep() => IsOn = false;

    [NotBuilt]
    public virtual bool HasActiveTimers() => false;

    /// <summary>What is farther up on the board lies behind.</summary>
    [NotBuilt]
    public float GetProperZDepth() => isDragging ? Position2D.Y - 1 : Position2D.Y;

    [NotBuilt]
    public void UpdateZ(bool forceUpdate = false) => m_root.LocalPosition = m_root.LocalPosition with { Z = GetProperZDepth() };

    [NotBuilt]
    public void UpdateShowLoot() { }

    protected override void OnUpdate()
    {
        switch (_matchState)
        {
            case MatchStateID.Idle:
                Update_FirstIdle();
                break;
            case SwoopingToCell:
                Update_SwoopToCell();
                break;
            case Matching:
                Update_Matching();
                break;
        }
    }

    protected override void OnLateUpdate() => UpdateZ();

    void Update_FirstIdle()
    {
        if (m_didFirstIdleUpdate)
        {
            Sleep();
            return;
        }
        m_didFirstIdleUpdate = true;
        TryChainReactionMatch();
    }
}
