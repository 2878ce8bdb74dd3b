namespace Corvalis.Brambleton.Desktop;

/// <summary>How the player has left the window. The preferences of his town know it, so it is forgotten with them.</summary>
/// <param name="Free">Where it stands while it doesn't fill the screen, without its frame.</param>
readonly record struct WindowPlace(SKRectI Free, bool IsMaximized, bool IsFull)
{
    /// <summary>Has to stay in sight, too: he moves the window by it.</summary>
    public const int HeightOfTitle = 40;

    const string Left = "Window.Left", Top = "Window.Top", Width = "Window.Width", Height = "Window.Height", Maximized = "Window.Maximized", Full = "Window.Full";

    /// <returns>Null if he has never been here. Older versions kept a width of 0 if the system had maximised it at once.</returns>
    public static WindowPlace? Recall() => Prefs.GetInt(Width) == 0 ? null : new(
        SKRectI.Create(Prefs.GetInt(Left), Prefs.GetInt(Top), Prefs.GetInt(Width), Prefs.GetInt(Height)), Prefs.GetInt(Maximized) != 0, Prefs.GetInt(Full) != 0);

    public void Remember()
    {
        Prefs.SetInt(Left, Free.Left);
        Prefs.SetInt(Top, Free.Top);
        Prefs.SetInt(Width, Free.Width);
        Prefs.SetInt(Height, Free.Height);
        Prefs.SetInt(Maximized, IsMaximized ? 1 : 0);
        Prefs.SetInt(Full, IsFull ? 1 : 0);
    }

    /// <summary>The display may be another one by now. What it would hide moves into sight, and gets smaller only if there is no room for it.</summary>
    /// <param name="room">What the display has free for windows.</param>
    public SKRectI FitInto(SKRectI room)
    {
        if (room.Contains(Free)) return Free;
        int width = Math.Min(Free.Width, room.Width), height = Math.Min(Free.Height, room.Height - HeightOfTitle);
        int left = Math.Clamp(Free.Left, room.Left, room.Right - width), top = Math.Clamp(Free.Top, room.Top + HeightOfTitle, room.Bottom - height);
        return SKRectI.Create(left, top, width, height);
    }
}
