namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>As if the player had been away for so many days.</summary>
    public static void ComeBackAfter(int days)
    {
        DateForm.Second.Store("LLoginDate", Clock.LocalDate.AddDays(-days));
        Prefs.DeleteKey(Consts.ReturnReward_StartTime);
        var gifts = CommonUISystem.Instance.mainPanel.FreeRewardsBtn;
        gifts.CheckAndOpenReturnRewardSystem();
        gifts.CheckStatus();
    }
}
