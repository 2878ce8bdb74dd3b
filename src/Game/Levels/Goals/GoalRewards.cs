namespace Corvalis.Brambleton;

/// <summary>What is given for all goals of an event or a festival: three things, of which the second is the best.</summary>
public sealed class GoalRewards
{
    public List<GoalRewardData> Event = [], Festival = [];
}
