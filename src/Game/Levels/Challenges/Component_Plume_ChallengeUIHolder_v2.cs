using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The three prizes of a challenge, one for each win, and the time that there is for the next one.</summary>
public sealed class Component_Plume_ChallengeUIHolder_v2 : UIAssembly
{
    readonly UILabel ChallengeTimeLimit = Label("", Lead);
    readonly Component_Plume_ChallengeReward[] Rewards = [new(), new(), new()];

    public Component_Plume_ChallengeUIHolder_v2() => Whole = Column(Gap, Row(Near, Icon("23f0", 60, 4), ChallengeTimeLimit), Row(4, Rewards[0], Then(), Rewards[1], Then(), Rewards[2]), Label("UI/Challenge/Stars", Small, Soft));

    /// <summary>They aren't a choice, but follow each other.</summary>
    static Widget Then() => new Drawing(34, 34, static (canvas, place) => canvas.Sign(Sign.Next, place, Paper));

    public void Init(LevelData level)
    {
        for (int i = 0; i < Rewards.Length; i++)
            Rewards[i].Init(level.GetChallengeReward(i), isComplete: i < level.TimesWon, isNext: i == level.TimesWon, (int)level.GetChallengeTimeLimit(i));
        float left = QVSaveLoad.LoadTimeLeft(level.LevelID) ?? level.GetChallengeTimeLimit(level.TimesWon);
        ChallengeTimeLimit.Text = Terms.Join("{0} {1}", Terms.Find("Script/Time Limit"), UIGlobal.GetFormatTime((long)left));
    }
}

/// <summary>One of them under its star: still to be won, or won already.</summary>
public sealed class Component_Plume_ChallengeReward : UIAssembly
{
    const float Width = 220;

    readonly UIStar _star = new(64, 0);
    readonly UIPrize RewardIcon = new(140);
    readonly UILabel RewardDescription = Text(size: Small);

    public Component_Plume_ChallengeReward() =>
        Whole = new Surface(static (_, _) => { }, default, Column(Near, _star, RewardIcon, Wide(RewardDescription))) { Width = Width };

    /// <param name="isNext">Whether it is played for now.</param>
    /// <param name="timeTaken">Seconds that there were for it.</param>
    public void Init(MatchObjectDefinition? reward, bool isComplete, bool isNext, int timeTaken)
    {
        if (reward is null) return;
        RewardIcon.Show(reward.PrefabName, 1, isComplete ? PrizeState.Taken : isNext ? PrizeState.Ready : PrizeState.Locked);
        _star.IsWon = isComplete;
        string pluck = reward is MonsterDefinition ? $"\n({Terms.Find("Script/DragonPower")} {reward.DragonPower})" : "";
        string time = UIGlobal.GetFormatTime(timeTaken);
        RewardDescription.Text = isComplete ? time : $"{reward.Name}{pluck}\n{time}";
    }
}
