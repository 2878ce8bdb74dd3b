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

    /// <summary>As if the player had taken a gift and then stayed away for a month.</summary>
    public static void ComeBack()
    {
        LocalDB.ClaimNormalLoginReward7Day();
        PassHours(31 * 24);
        CommonUISystem.Instance.mainPanel.FreeRewardsBtn.CheckAndOpenReturnRewardSystem();
    }
}
