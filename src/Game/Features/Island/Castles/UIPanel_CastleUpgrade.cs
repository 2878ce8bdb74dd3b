/*
 * Presents a newly built castle with the coins and gems that came with it. InitFromDefinition adds
 * up the rewards, shows them and keeps both sums, which OnGoOn then needs to send the collect
 * effects to the bars of the main panel.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A new castle stands, and this is what came with it. The player has it already.</summary>
[Panel(Path)]
public sealed class UIPanel_CastleUpgrade : CastleFeast
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_CastleUpgrade";

    readonly UILabel castleNameText;
    readonly UITally coinsRewardCount, gemsRewardCount;
    /// <summary>
    /// Set by InitFromDefinition and read by OnGoOn. At 0 the tally is hidden and no effect starts
    /// from it.
    /// </summary>
    int coins, gems;

    public UIPanel_CastleUpgrade() : this(Label("", Title, White, Night), new("1fa99", 190, 72), new("1f4a7", 150, 72)) { }

    UIPanel_CastleUpgrade(UILabel name, UITally coins, UITally gems) : base("UI/Castle/Built", name, Row(Gap, coins, gems)) =>
        (castleNameText, coinsRewardCount, gemsRewardCount) = (name, coins, gems);

    protected override string Fanfare => "CastleUpgrade";

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        string castleName = ((UIPanelData_CastleUpgrade)definition).castleName;
        castleNameText.Text = MatchObjectDefinition.GetDefinition(castleName)!.Name;
        ShowCastle(castleName, level: 1);
        VantorSdk.TrackEvent("max_build", $"id,{castleName},{QVAnalyticsHelper.premiumUser}");
        // A castle without a reward yields an empty list, so both sums are 0 and both tallies stay
        // hidden.
        var rewards = DemonIslandManager.GetCastleUnlockReward(castleName)?.groupData ?? [];
        coins = Show(coinsRewardCount, nameof(CurrencyID.Emblems));
        gems = Show(gemsRewardCount, nameof(CurrencyID.Premium));

        int Show(UITally tally, string type)
        {
            // The list may hold several entries of one type, so they are added up: 50 and 20
            // Emblems show as +70.
            int count = rewards.Where(it => it.type == type).Sum(static it => it.count);
            (tally.SceneObject.Active, tally.Text) = (count > 0, $"+{count:n0}");
            return count;
        }
    }

    protected override void OnGoOn()
    {
        var hud = CommonUISystem.Instance.mainPanel;
        if (coins > 0) UICollectEffect.StartPlay(UICollectEffectType.sell, coinsRewardCount.SceneObject, hud.Bar_Coins.Icon, coins);
        if (gems > 0) UICollectEffect.StartPlay(UICollectEffectType.Premium, gemsRewardCount.SceneObject, hud.Bar_Premium.Icon, gems);
    }
}

public sealed class UIPanelData_CastleUpgrade(string castleName) : ModalDialogDefinition(UIPanel_CastleUpgrade.Path)
{
    public string castleName { get; } = castleName;
}
