namespace Corvalis.Brambleton;

public sealed partial class UIManager
{
    const float BetweenNotices = .5f;

    /// <summary>Tells something that needs no answer. Several notices come one after the other.</summary>
    public static void ShowUIFloatingText(string text, UILayer layer = UILayer.PopupFront)
    {
        float wait = FloatingTextPlume.currentShowingCount++ * BetweenNotices;
        Instance.StartRoutine(Instance.ShowNotice(text, GetUIParent(layer), wait));
    }

    IEnumerator<Wait?> ShowNotice(string text, SceneObject parent, float wait)
    {
        if (wait > 0) yield return Wait.Seconds(wait);
        StartShowUIFloatingText(text, parent);
    }

    public void StartShowUIFloatingText(string text, SceneObject parent)
    {
        var notice = UIPoolManager.Instance.Spawn(FloatingTextPlume.Path, parent);
        if (notice) notice.Get<FloatingTextPlume>()!.StartShow(text);
        else FloatingTextPlume.currentShowingCount--;
    }
}
