using XUtils;

namespace Corvalis.Brambleton;

/// <summary>Waits until a thing lies on the board, or without one until something else in the game goes on.</summary>
public sealed class UI_TutorCodeWait : UI_TutorAtomBaseData
{
    /// <summary>The thing's template.</summary>
    public string highlightPrefabName = "";

    /// <summary>In seconds. What hasn't come by then won't, and the lesson goes on.</summary>
    public float patience = 30;

    /// <summary>It comes then after all: a lesson can't be left to chance.</summary>
    public bool isGiven;

    /// <summary>A note on what is waited for, if it is no thing.</summary>
    public string PanelName = "";

    public override bool CanBeDone => highlightPrefabName != "" || UI_TutorManager.AwaitedPlace is not null;

    public override void OnBeginTutor()
    {
        if (highlightPrefabName != "") UI_TutorManager.Instance.StartRoutine(Await(UI_TutorManager.NextFromHere()));
        else if (!UI_TutorManager.HasFirstTasks && UI_TutorManager.currentTutorStep == TutorStep.Tip_SoulEgg2) UI_TutorManager.GoNextTutor();
    }

    IEnumerator<Wait?> Await(Action next)
    {
        double end = Clock.Time + patience;
        while (Clock.Time < end && !IsThere) yield return null;
        if (isGiven && !IsThere) DrawnObject.CreateAtPointAndSwoopToFreeCell(highlightPrefabName, CameraManager.Instance.Position2D);
        next();
    }

    bool IsThere => Tools.GetDefAvailableObject(highlightPrefabName, removeDead: true, removeInFog: true) is { Count: > 0 };
}
