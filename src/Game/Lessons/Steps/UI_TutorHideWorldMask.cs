namespace Corvalis.Brambleton;

/// <summary>The whole board is bright again.</summary>
public sealed class UI_TutorHideWorldMask : UI_TutorAtomBaseData
{
    public float GoNextTutorTime_;

    /// <summary>Something else goes on.</summary>
    public bool codeToNextTutor;

    public override void OnBeginTutor()
    {
        UI_TutorManager.Instance.HideWorldMask();
        if (!codeToNextTutor) GoNextAfter(GoNextTutorTime_);
    }
}
