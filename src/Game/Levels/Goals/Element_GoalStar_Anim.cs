namespace Corvalis.Brambleton;

/// <summary>A goal's star comes down from the sky. Once it lies there, it asks for a tap.</summary>
public sealed class Element_GoalStar_Anim : Component
{
    const float Height = 4;

    public void Fall(float seconds)
    {
        var star = SceneObject.Get<DrawnObject>()!;
        star.m_localPositionAnimTarget.LocalPosition = new(0, Height, 0);
        OrrinTween.MoveTo(star.m_localPositionAnimTarget, "GoalStarFall", isLocal: true, seconds, 0, 0, EaseType.easeInQuad).Done = () => star.TryAddTapArrow();
    }
}
