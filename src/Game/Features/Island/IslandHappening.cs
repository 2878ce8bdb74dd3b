/*
 * Answers for the island in the list of happenings by passing the questions on to
 * DemonIslandManager, Level and RewardItem.
 */
namespace Corvalis.Brambleton;

/// <summary>The island among all that is on. Once it is open, it stays.</summary>
sealed class IslandHappening() : Happening(order: 40)
{
    public override bool IsOpen => DemonIslandManager.IsOpen;

    public override bool IsDaily => IsOpen;

    /// <summary>
    /// IsNew counts even while the island is closed; the reward tip needs it open, since &amp;&amp;
    /// binds before ||.
    /// </summary>
    public override bool HasNews => DemonIslandManager.IsNew || IsOpen && DemonIslandManager.HaveIslandRewardTip;

    public override RemoteItem MakeCard() => new RemoteDemonIslandItem();

    protected override MailCategory? Letters => MailCategory.DemonIsland;

    public override RewardFromType Cargo => RewardFromType.DemonIsland;

    public override void Keep(IReadOnlyList<GoodsData> goods) => Level.SaveIslandRewardItemList(goods);

    public override IEnumerable<string> Waiting => RewardItem.LookAt(Consts.SendItemsToDemonIsland, isFestival: false, NameOf);
}
