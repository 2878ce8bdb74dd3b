namespace Corvalis.Brambleton;

/// <remarks>The way to those who help, and what they have answered.</remarks>
public sealed partial class UIPanel_MainPanel
{
    public UIHudButton helpBtn { get; } = new("1f4ac", "HUD/Help", EventClick_AIHelp, SmallSize);

    protected override void OnStarted()
    {
        VantorSdkListener.OnAIHelpUnreadMessageEvent += OnAIHelpUnreadMsgCountCallback;
        VantorSdk.LoadAIHelpUnreadMessageCount(onlyOnce: false);
    }

    protected override void OnDestroyed() => VantorSdkListener.OnAIHelpUnreadMessageEvent -= OnAIHelpUnreadMsgCountCallback;

    /// <summary>What is read there is no news any more.</summary>
    public static void EventClick_AIHelp()
    {
        Game.ShowAIHelp();
        VantorSdk.LoadAIHelpUnreadMessageCount(onlyOnce: false);
    }

    void OnAIHelpUnreadMsgCountCallback(int count)
    {
        helpBtn.News = count;
        InfoldBtn.UpdatePip();
    }
}
