namespace Corvalis.Brambleton;

public sealed partial class Game
{
    /// <summary>Does something as soon as no panel, lesson or tip is in its way. Whatever shows itself goes this way.</summary>
    /// <param name="onlyAtHome">Not at all if the player has left home by then.</param>
    /// <param name="waitsForReturn">What was asked for at home isn't forgotten when he leaves, but comes when he is back.</param>
    internal static void WhenNothingShows(Action action, bool onlyAtHome = false, bool waitsForReturn = false)
    {
        if (UIManager.Exists) UIManager.Instance.TryShowTipActionWithoutUI(canChangeScene: waitsForReturn, Do);
        else Do();

        void Do()
        {
            if (!onlyAtHome || IsAtHome) action();
        }
    }
}
