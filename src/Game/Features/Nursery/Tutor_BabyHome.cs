namespace Corvalis.Brambleton;

/// <summary>Lies over the little one's home while a lesson asks for a tap on it. Everything else is in the dusk.</summary>
public sealed class Tutor_BabyHome : Component, IGameObjectInputListener
{
    const string Template = "BabyHome_Tutor";

    /// <summary>From the little one's feet to the tip of the nightcap, with all that stands beside the house.</summary>
    static readonly Vector2 Size = new(5.2f, 3.8f);

    public static void Define() => Templates.Define(Template, static () =>
    {
        var made = new SceneObject(Template);
        made.Add<Collider>(static it => it.Size = Size);
        made.Add<Tutor_BabyHome>();
        return made;
    });

    public static Tutor_BabyHome? Create(Vector2 middle)
    {
        var made = Templates.Find(Template)?.Copy();
        if (!made) return null;
        made!.Position = new(middle, -60);
        UI_TutorManager.AwaitedPlace = middle;
        var (low, high) = (middle - Size / 2, middle + Size / 2);
        var guide = UI_TutorManager.Instance.ShowWorldMask([low, new(low.X, high.Y), high, new(high.X, low.Y)], []);
        guide.Tap(middle);
        return made.Get<Tutor_BabyHome>();
    }

    public void On_GameObject_Tapped()
    {
        if (BabyHomeKeeper.Exists) BabyHomeKeeper.Instance.Event_Scale();
        InLevel_UIEventHandler.UnlockBabyTaskTip(new(SceneObject.Position.X, SceneObject.Position.Y));
    }

    public void On_GameObject_DoubleTapped() => On_GameObject_Tapped();

    public void Destroy()
    {
        CommonUISystem.babyHome_Tutor = null;
        UI_TutorManager.AwaitedPlace = null;
        UI_TutorManager.Instance.HideWorldMask();
        SceneObject.Destroy();
    }
}
