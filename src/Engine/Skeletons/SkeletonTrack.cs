namespace Corvalis.Brambleton.Engine;

/// <summary>How one part goes from key to key, each a moment in seconds and how much of the pose there is then.</summary>
sealed class SkeletonTrack(int part, Pose pose, (float Time, float Share)[] keys)
{
    public int Part => part;

    public Pose At(float time)
    {
        int next = Array.FindIndex(keys, key => key.Time > time);
        if (next <= 0) return pose * keys[next < 0 ? ^1 : 0].Share;
        var (from, to) = (keys[next - 1], keys[next]);
        float way = Ease.InOut((time - from.Time) / (to.Time - from.Time), Ease.InQuad);
        return pose * float.Lerp(from.Share, to.Share, way);
    }
}
