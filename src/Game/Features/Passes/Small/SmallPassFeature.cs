namespace Corvalis.Brambleton;

/// <summary>The small pass of the home camp.</summary>
sealed class SmallPassFeature() : Feature(order: 100)
{
    /// <summary>What was bought for dew beside it, and until when the golden row is paid.</summary>
    protected override IEnumerable<string> Memories => [Consts.DiamondShop_Time_, Consts.MBP_VIPBuy + ScoredPass.Days];

    protected internal override void OnLoaded(SaveData_PlayerData? saved) => ReadAgain();

    protected internal override void OnDay(bool isNew) => ReadAgain();

    protected internal override void OnTakingOver(QVSyncObject preferences) => MiniBattlePassSystem.TakeOver(preferences);

    protected internal override IEnumerable<Turn> GetGreetings() => [new(Moment.Offer, Open) { Rank = 400, IsDue = static () => MiniBattlePassSystem.ShouldPopup() && IsOfUse }];

    /// <summary>In the first week, nobody is shown a golden row unless there is something to claim.</summary>
    static bool IsOfUse => Patience.MayNamePrices || MiniBattlePassSystem.Instance.TaskFinishedButNotReceived;

    static void ReadAgain()
    {
        if (MiniBattlePassSystem.Exists) MiniBattlePassSystem.Instance.LoadDataAfterSyncCloud();
    }

    static void Open() => UIManager.Instance.OpenUIPanel(UIPanel_MiniBattlePass.Path, UILayer.Normal);
}
