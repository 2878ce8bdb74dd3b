namespace Corvalis.Brambleton;

/// <remarks>What the buttons of a place lead to.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    public static void CampOptionsButtonClicked() => CommonUISystem.Instance.Modal_LevelOptions.ShowCampOptions();

    public static void DevConsoleButtonClicked() => DeveloperConsole.ShowConsoleButtonPressed = true;

    /// <summary>Does what a tap on the thing would do that is being described.</summary>
    public static void ObjectInfoActionButtonClicked() => Hud.ObjectInfoBar.TryTriggerObjectAction();

    public static void ShowDragonBook() => UIManager.Instance.OpenUIPanel(Doors.Book, UILayer.Normal);

    /// <summary>Three of them, one after the other.</summary>
    public void PlayZezoFireworks() => StartRoutine(Co_PlayZezoFireworks());

    static IEnumerator<Wait?> Co_PlayZezoFireworks()
    {
        PlaySingleFirework(offset: false);
        for (int i = 0; i < 2; i++)
        {
            yield return Wait.Seconds(Globals.Random(.2f, .4f));
            if (!Game.InLevelOrHome) yield break;
            PlaySingleFirework(offset: true);
        }
    }

    /// <param name="offset">Beside the middle of the screen, mostly above it.</param>
    static void PlaySingleFirework(bool offset)
    {
        var place = GuiManager.GetScreenCenterInWorldSpace().AsVector2();
        if (offset) place += new Vector2(Globals.Random(-2f, 2), Globals.Random(-1f, 3));
        Globals.PlayFireworksAt(1, place);
    }
}
