namespace Corvalis.Brambleton;

/// <summary>One short notice for the whole screen; the next one takes its place.</summary>
public static class Toast
{
    static FloatingTextPlume? m_screenTip;

    /// <param name="holds">Asked in each frame, if the words are about something that can pass. They go with it.</param>
    public static void ShowTip(string text, InfoTextColorID color = InfoTextColorID.White, TextTypeID type = TextTypeID.Text, Func<bool>? holds = null)
    {
        if (!m_screenTip) m_screenTip = new SceneObject("Toast").Add<FloatingTextPlume>();
        var toast = m_screenTip.SceneObject;
        (toast.Parent, toast.Active) = (UIManager.GetUIParent(UILayer.MostTop), true); // over whatever was opened there since the last one
        m_screenTip.Play(type == TextTypeID.LocKey ? Terms.Find(text) : text, InfoTones.Of(color), () => toast.Active = false, holds: holds);
    }
}
