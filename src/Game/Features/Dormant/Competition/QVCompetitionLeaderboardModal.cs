using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton.Components.QVCompetition;

/// <summary>What each rank of the old competition was worth. It is long over, so only the console leads here.</summary>
[Panel(Path)]
public sealed class QVCompetitionLeaderboardModal : PopupUIBase
{
    public const string Path = "Prefabs/Plume/Competition/UIPanel_CompetitionLeaderboard";

    static readonly (string Prize, int Count)[] Prizes = [("Premium_4_Root", 3), ("Premium_4_Root", 1), ("Premium_3_Root", 1), ("Premium_2_Root", 1), ("Magic_Coin_3_Root", 1)];

    public QVCompetitionLeaderboardModal()
    {
        var rows = Prizes.Select(static (it, level) =>
        {
            var row = new Component_Plume_CompetitionWelcomeRewardItem();
            row.InitForEventOver(it.Prize, it.Count, level);
            return (Widget)row;
        });
        Window("UI/Competition/Title", 1100, close: Hide, content: Column(Far, Row(Gap, [.. rows]), new Currency_Lives()));
    }

    public static void Show() => UIManager.Instance.OpenUIPanel(Path);

    /// <summary>Wherever it was opened.</summary>
    public static void CloseWindow()
    {
        if (UIManager.GetUIByPrefabName(Path) is var open && open) UIManager.Instance.CloseUIPanel(open);
    }

    void Hide() => UIManager.Instance.CloseUIPanel(this);
}

/// <summary>A prize with its name, and above it the rank that it was for.</summary>
public sealed class Component_Plume_CompetitionWelcomeRewardItem : UIAssembly
{
    /// <summary>From the best one.</summary>
    static readonly (string Id, Tone Tone)[] Tiers = [("Diamond", Blue), ("Platinum", Violet), ("Gold", Yellow), ("Silver", Paper), ("Bronze", Red)];

    readonly UIRibbon _header = Ribbon("", Violet, 120, 150, Small);
    readonly Component_Plume_DrawnObjectIcon rewardIcon = new(130);
    readonly UILabel rewardDescription = Text(size: Small), itemCountText = Label("", Body);

    public Component_Plume_CompetitionWelcomeRewardItem() => Whole = Sized(Column(Near, _header, rewardIcon, itemCountText, Sized(rewardDescription, height: 80)), 190);

    public void Init(string rewardId, int itemCount)
    {
        rewardIcon.Show(rewardId);
        rewardDescription.Text = MatchObjectDefinition.Definitions.GetValueOrDefault(rewardId)?.Name ?? "";
        itemCountText.Text = $"×{itemCount}";
    }

    /// <param name="level">0 is the best rank. Beyond the last, the last counts.</param>
    public void InitForEventOver(string rewardId, int itemCount, int level)
    {
        var (id, tone) = Tiers[Math.Clamp(level, 0, Tiers.Length - 1)];
        (_header.Title.Text, _header.Tone) = (Terms.Find($"Script/Competition_Dec_2017_Tier_{id}"), tone);
        Init(rewardId, itemCount);
    }
}

/// <summary>How many tries were left.</summary>
public sealed class Currency_Lives : UIAssembly
{
    readonly UILabel label = Label("", Lead);

    public Currency_Lives() => Whole = Row(Near, Icon("2764-fe0f", 56), label);

    protected override void OnUpdate() => label.Text = $"{Currencies.Life}";
}
