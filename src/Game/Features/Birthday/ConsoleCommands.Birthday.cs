namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Looks again whether it is somebody's birthday.</summary>
    public static void Celebrate()
    {
        UI_Birthday_Shop_Btn.ResetInit();
        Feature.TellDate();
        CommonUISystem.Instance.mainPanel.BirthdayShopBtn.CheckStatus();
    }
}
