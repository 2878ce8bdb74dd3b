using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <remarks>As long as an answer is awaited, nothing on the page can be touched. One that doesn't come counts as a failure.</remarks>
public sealed partial class UIPanel_Friend
{
    const float SecondsUntilSeen = .3f, LongestWait = 10;

    readonly Spinner waitMask = new(140);
    Routine? _waiting;

    /// <summary>A row has asked something.</summary>
    public void StartRequestCallBack() => ShowWaitMask(true);

    void ShowWaitMask(bool show)
    {
        StopRoutine(_waiting);
        _waiting = show ? StartRoutine(WaitForAnswer()) : null;
        (_people.SceneObject.TakesTaps, waitMask.SceneObject.Active) = (!show, false);
    }

    IEnumerator<Wait?> WaitForAnswer()
    {
        yield return Wait.RealSeconds(SecondsUntilSeen);
        waitMask.SceneObject.Active = true;
        yield return Wait.RealSeconds(LongestWait - SecondsUntilSeen);
        ShowWaitMask(false);
        Toast.ShowTip(Terms.Find("UI/DataLoadingFailed"));
    }
}
