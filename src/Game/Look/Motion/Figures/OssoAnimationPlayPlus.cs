namespace Corvalis.Brambleton;

/// <summary>A figure in the interface that others tell what to do.</summary>
public sealed class OssoAnimationPlayPlus : Component
{
    Skeleton? skeletonAnimation;

    public void Initilize()
    {
        if (!skeletonAnimation) skeletonAnimation = SceneObject.Get<Skeleton>();
    }

    public bool IsAnimationState(string name) => Find(name) is not null;

    /// <returns>0 for one that it doesn't know.</returns>
    public float GetDurationAnimationClip(string animName) => Find(animName)?.Seconds ?? 0;

    /// <returns>Whether it knows that.</returns>
    public bool Play(string aniName, bool loop) => IsAnimationState(aniName) && skeletonAnimation!.Play(aniName, loop);

    protected override void OnCreated() => Initilize();

    SkeletonMotion? Find(string name)
    {
        Initilize();
        return skeletonAnimation ? skeletonAnimation.Data.Motions.FirstOrDefault(it => it.Name == name) : null;
    }
}
