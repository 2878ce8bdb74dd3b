namespace Corvalis.Brambleton;

/// <summary>Whoever arrives hears that his pass is over, once the clouds have parted and nothing else is in the way.</summary>
static class PassGreeting
{
    const float SecondsUntilGreeting = 1;

    /// <summary>A pass that is over may ask something before it goes.</summary>
    public const int Windows = 2;

    public static void Begin(ScoredPass pass, string panel) => CommonUISystem.Instance.StartRoutine(Greet(pass, panel));

    static IEnumerator<Wait?> Greet(ScoredPass pass, string panel)
    {
        yield return Wait.Seconds(SecondsUntilGreeting);
        yield return Wait.Until(static () => !CommonUISystem.Instance.IsOpeningCloudShowing);
        if (pass.CheckReclaim()) Turns.Ask(new(Moment.Gift, () => UIManager.Instance.OpenUIPanel(panel, UILayer.Normal)) { Windows = Windows });
    }
}
