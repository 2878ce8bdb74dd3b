using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An event of the old kind: prizes along one bar, and the next of them large above it.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/LiveEvent/UIPanel_LiveEvent")]
public class Component_Plume_ModalLiveEvent : PopupUIBase
{
    const int Points = 80;

    protected readonly UILabel titleLabel;
    protected readonly UILabel howToPlayLabel = Text(size: Lead, left: true);
    readonly UILabel currentRewardNameLabel = Label("", Title, left: true);
    readonly Component_Plume_DrawnObjectIcon currentRewardImage = new(230);
    readonly Column rewardsContainer = Column(0);

    public Component_Plume_ModalLiveEvent() : this("UI/LiveEvent/Title", Button(Green, "UI/GoThere", static () => { }, 320), SampleEvent.SecondsLeft) { }

    /// <param name="below">What can be done.</param>
    /// <param name="timeLeft">None where it is over.</param>
    protected Component_Plume_ModalLiveEvent(string title, Widget below, Func<long>? timeLeft = null)
    {
        var words = Column(Gap, Left(currentRewardNameLabel), howToPlayLabel, timeLeft is null ? null : Left(new UICountdown(timeLeft)));
        titleLabel = Window(title, 1240, close: OnCancelButtonClick, content: Column(Far,
            Wide(Row(Far, Sized(Shells.Spotlit(Yellow, currentRewardImage), 340), Fill(words))), rewardsContainer, below));
    }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        (int Amount, string Name)[] tiers =
            [(10, "Magic_Coin_3_Root"), (25, "Vuzozuzazed_5"), (45, "Premium_2_Root"), (70, "Dragon_Owl_0"), (100, "Dragon_Owl_Nest")];
        rewardsContainer.Clear();
        rewardsContainer.Add(new UITrack(Yellow, 1100, [.. tiers.Select(static tier =>
            (tier.Amount, new UIPrize(120).Show(tier.Name, 0, tier.Amount <= Points ? PrizeState.Taken : PrizeState.Coming)))]) { Value = Points });
        currentRewardImage.Show(tiers[^1].Name);
        currentRewardNameLabel.Text = MatchObjectDefinition.GetDefinition(tiers[^1].Name)?.Name ?? "";
        howToPlayLabel.Text = Terms.Find("UI/LiveEvent/HowTo");
    }

    static Row Left(Widget widget) => Wide(new Row(0, widget) { IsLeft = true });

    void OnCancelButtonClick() => UIManager.Instance.CloseUIPanel(this);
}
