namespace Corvalis.Brambleton;

/// <summary>The small pass of the home camp.</summary>
sealed class SmallPassFeature() : Feature(order: 100)
{
    /// <summary>What was bought for dew beside it, and until when the golden row is paid.</summary>
    protected override IEnumerable<string> Memories => [Consts.DiamondShop_Time_, Consts.MBP_VIPBuy + ScoredPass.Days];

    protected internal override void OnLoaded(SaveData_PlayerData? saved)
    {
        if (MiniBattlePassSystem.Exists) MiniBattlePassSystem.Instance.LoadDataAfterSyncCloud();
    }

    protected internal override void OnTakingOver(QVSyncObject preferences) => MiniBattlePassSystem.TakeOver(preferences);

    protected internal override IEnumerable<Turn> GetGreetings() => [new(Moment.Offer, Greet) { Rank = 400, IsDue = MiniBattlePassSystem.ShouldPopup }];

    /// <summary>What can be claimed greets the player. Else he sees his garden first, and in the first week no golden row unless he asks.</summary>
    static void Greet()
    {
        const int Rank = 55;
        if (MiniBattlePassSystem.Instance.TaskFinishedButNotReceived) Open();
        else if (Patience.MayNamePrices) Turns.Ask(new(Moment.Word, Open) { Rank = Rank, IsDue = MiniBattlePassSystem.ShouldPopup });
    }

    static void Open() => UIManager.Instance.OpenUIPanel(UIPanel_MiniBattlePass.Path, UILayer.Normal);
}
