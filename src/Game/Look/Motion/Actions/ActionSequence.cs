/*
 * Turns a time into a round and a moment within it, and shows the steps at that moment. EndOf
 * places the steps for both the length and Arrange; each Part begins its step when its start comes
 * and keeps the action that Begin returned.
 */
namespace Corvalis.Brambleton;

/// <summary>Steps one after another and side by side, once or several times.</summary>
public sealed class ActionSequence : ActionStep
{
    public List<ActionStep> TweenList = [];
    public int LoopTime = 1;
    public LoopType LoopType = LoopType.loop;

    public override float Length => OneLength * Math.Max(1, LoopTime);

    float OneLength
    {
        get
        {
            float end = 0, longest = 0;
            foreach (var step in TweenList) longest = MathF.Max(longest, EndOf(step, ref end));
            return longest;
        }
    }

    public override Action<float> Begin(SceneObject thing)
    {
        float length = OneLength;
        var (round, steps) = (0, Arrange());
        return time =>
        {
            int now = length > 0 ? Math.Min((int)(time / length), LoopTime - 1) : 0;
            // A frame may jump over the end of a round, so the steps are finished first. New parts
            // then begin from how the thing stands now. Ping-pong keeps its parts, to run the same
            // values backwards.
            if (now != round && LoopType != LoopType.pingPong)
            {
                foreach (var step in steps) step.ShowUntil(thing, length);
                steps = Arrange();
            }
            round = now;
            float within = time - now * length;
            if (LoopType == LoopType.pingPong && now % 2 == 1) within = length - within;
            foreach (var step in steps) step.ShowUntil(thing, within);
        };
    }

    List<Part> Arrange()
    {
        float end = 0;
        var parts = new List<Part>();
        foreach (var step in TweenList) parts.Add(new(step, EndOf(step, ref end) - step.Length));
        return parts;
    }

    /// <param name="end">Of the step before; then of this one, unless it has a time of its own.</param>
    static float EndOf(ActionStep step, ref float end)
    {
        // Lengths 1, 2 at ParallelTime .5, and 1 end at 1, 2.5 and 2: the round lasts 2.5.
        float its = (step.ParallelTime ?? end) + step.DelayTime + step.Length;
        if (step.ParallelTime is null) end = its;
        return its;
    }

    /// <summary>A step in its place.</summary>
    sealed class Part(ActionStep step, float start)
    {
        Action<float>? _show;

        public void ShowUntil(SceneObject thing, float time)
        {
            // Once begun, it is also shown for times before its start, held at 0, which the way
            // back needs.
            if (time >= start || _show is not null) (_show ??= step.Begin(thing))(Math.Clamp(time - start, 0, step.Length));
        }
    }
}
