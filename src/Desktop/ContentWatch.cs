namespace Corvalis.Brambleton.Desktop;

/// <summary>For authors: shows changed texts as soon as the content has been made anew. What else has changed comes with the next start.</summary>
sealed class ContentWatch
{
    const int FramesBetweenLooks = Clock.Rate;

    DateTime _made = LastMade;
    int _nextLook;

    static DateTime LastMade => File.GetLastWriteTimeUtc(ResourceList.FileOf(Resources.Folder));

    public void Look()
    {
        if (Clock.Frame < _nextLook) return;
        _nextLook = Clock.Frame + FramesBetweenLooks;
        if (LastMade <= _made) return; // or it is being made just now
        _made = LastMade;
        ScriptLocalization.Load(ScriptLocalization.Language);
    }
}
