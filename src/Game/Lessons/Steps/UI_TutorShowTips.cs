namespace Corvalis.Brambleton;

/// <summary>Tells a tip, and goes on when it was read.</summary>
public sealed class UI_TutorShowTips : UI_TutorAtomBaseData
{
    public string tipId = "";

    /// <summary>After the player has read it.</summary>
    public float TouchGoNextTutorDelayTime;

    /// <summary>Goes on by itself after so long; 0 waits for the player.</summary>
    public float AutoGoNextTutorTime;

    public override void OnBeginTutor()
    {
        bool isCovered = UI_TutorManager.CurrentRunningTutorData_ is { allowUIwhenTutor: false } && UIManager.HasUI;
        if (isCovered) UI_TutorManager.Instance.StartRoutine(TellLater(UI_TutorManager.OnlyHere(Tell)));
        else Tell();
    }

    /// <summary>Whoever has opened something meanwhile reads that first.</summary>
    static IEnumerator<Wait?> TellLater(Action tell)
    {
        yield return Wait.Until(static () => !UIManager.HasUI);
        tell();
    }

    void Tell()
    {
        var next = UI_TutorManager.NextFromHere();
        UI_TutorManager.Instance.ShowTomeTip(tipId, TouchGoNextTutorDelayTime);
        if (AutoGoNextTutorTime > 0) After(AutoGoNextTutorTime, next);
    }

    public override void OnEndTutor() => UI_TutorManager.Instance.guideTomeTipDlg.Hide();
}
