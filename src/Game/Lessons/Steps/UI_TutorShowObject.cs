namespace Corvalis.Brambleton;

/// <summary>A thing on the screen that moves in one way when it comes, and in another when it goes.</summary>
public sealed class UI_TutorShowObject : Component
{
    public Func<SceneObject, Tween>? EnterAction_ { get; set; }

    public Func<SceneObject, Tween>? OutAction_ { get; set; }

    Tween? EnterTween_;

    public void RunEnterAction() => EnterTween_ = EnterAction_?.Invoke(SceneObject);

    /// <summary>Whatever of its coming is left is dropped.</summary>
    public void RunOutAction()
    {
        if (EnterTween_ is not null) Tween.Stop(SceneObject);
        OutAction_?.Invoke(SceneObject);
    }
}
