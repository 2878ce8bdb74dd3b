/*
 * Holds the lesson up for DelayTime_ seconds, half a second unless set.
 */
namespace Corvalis.Brambleton;

/// <summary>Waits.</summary>
public sealed class UI_TutorDelayTime : UI_TutorAtomBaseData
{
    public float DelayTime_ = .5f;

    public override void OnBeginTutor() => GoNextAfter(DelayTime_);
}
