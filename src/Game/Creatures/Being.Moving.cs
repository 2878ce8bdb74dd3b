namespace Corvalis.Brambleton;

/// <summary>How it is seen to go, and to work.</summary>
public partial class Being
{
    int m_tweenRotateThrottle;
    int m_tweenBuildVFXThrottle;

    /// <summary>Every other bite leaves something in the air over what it eats.</summary>
    public void TweenRotateByOnCompleteCallback(string animationName)
    {
        m_tweenRotateThrottle = 1 - m_tweenRotateThrottle;
        if (m_tweenRotateThrottle == 1 && animationName == MonsterAnim.k_HarvestMonsterAnimName && m_actionTarget) m_actionTarget.ActivateHarvestVFX();
    }

    /// <summary>Every other blow is heard, and seen on what it builds.</summary>
    public void TweenBuildOnUpdateCallback(string animationName)
    {
        m_tweenBuildVFXThrottle = 1 - m_tweenBuildVFXThrottle;
        if (m_tweenBuildVFXThrottle != 0 || animationName != MonsterAnim.k_BuildMonsterAnimName || !m_actionTarget) return;
        m_actionTarget.ActivateBuildVFX();
        Flasher.NudgeHue(m_actionTarget, flashAlso: true);
    }

    /// <summary>It stands beside what it works on, not in it, and runs after it if somebody takes it away.</summary>
    protected void StayBesideTarget()
    {
        const float Near = .05f, Haste = 4;
        var target = m_actionTarget!;
        float reach = .2f + .4f * target.Renderer.Sprite.Box.Width;
        var place = target.Position2D + new Vector2(X < target.X ? -reach : reach, -.1f);
        if (Vector2.Distance(Position2D, place) > Near) MoveRootToward_WithRubberBand(place, ratioPerFrame: .12f, WalkSpeed * Haste);
    }

    /// <summary>What moves it by itself is its feet or its wings; in the player's hand, and in a swoop, they hang.</summary>
    protected override void OnLateUpdate()
    {
        if (Renderer is CreaturePicture picture)
        {
            bool isOnItsOwn = MatchState == MatchStateID.Idle && !m_selected;
            float way = isOnItsOwn ? Vector2.Distance(Position2D, new(LastPosition.X, LastPosition.Y)) : 0;
            picture.Go(way / (Clock.FrameTime * MathF.Max(WalkSpeed, .1f)), m_carryObject);
        }
        base.OnLateUpdate();
    }
}
