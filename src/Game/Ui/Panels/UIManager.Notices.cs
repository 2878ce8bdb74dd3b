namespace Corvalis.Brambleton;

public sealed partial class UIManager
{
    const float BetweenNotices = .5f;

    /// <summary>Until when each is being read.</summary>
    static Dictionary<string, double> _notices = [];

    /// <summary>Tells something that needs no answer. Several notices come one after the other, but nobody needs the same one twice at a time.</summary>
    /// <param name="picture">Of what it is about, for whoever doesn't know its name yet.</param>
    public static void ShowUIFloatingText(string text, UILayer layer = UILayer.PopupFront, string picture = "")
    {
        if (_notices.TryGetValue(text, out double end) && Clock.RealTime < end) return;
        float wait = FloatingTextPlume.currentShowingCount++ * BetweenNotices;
        _notices[text] = Clock.RealTime + wait + FloatingTextPlume.SecondsToRead(text);
        Instance.StartRoutine(Instance.ShowNotice(text, picture, GetUIParent(layer), wait));
    }

    IEnumerator<Wait?> ShowNotice(string text, string picture, SceneObject parent, float wait)
    {
        if (wait > 0) yield return Wait.Seconds(wait);
        StartShowUIFloatingText(text, picture, RootOver(GetLastShowingUI(), parent));
    }

    public void StartShowUIFloatingText(string text, string picture, SceneObject parent)
    {
        var notice = UIPoolManager.Instance.Spawn(FloatingTextPlume.Path, parent);
        if (notice) notice.Get<FloatingTextPlume>()!.StartShow(text, picture);
        else FloatingTextPlume.currentShowingCount--;
    }
}
