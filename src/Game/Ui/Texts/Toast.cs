namespace Corvalis.Brambleton;

/// <summary>One short notice for the whole screen; the next one takes its place.</summary>
public static class Toast
{
    static FloatingTextPlume? m_screenTip;

    public static void ShowTip(string text, InfoTextColorID color = InfoTextColorID.White, TextTypeID type = TextTypeID.Text)
    {
        if (!m_screenTip) m_screenTip = new SceneObject("Toast", UIManager.GetUIParent(UILayer.MostTop)).Add<FloatingTextPlume>();
        var toast = m_screenTip.SceneObject;
        toast.Active = true;
        m_screenTip.Play(type == TextTypeID.LocKey ? Terms.Find(text) : text, InfoTones.Of(color), () => toast.Active = false);
    }
}
