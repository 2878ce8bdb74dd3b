namespace Corvalis.Brambleton;

/// <remarks>Presents.</remarks>
public static partial class ConsoleCommands
{
    /// <summary>Gives what a text promises: "gems,5;Mystery_Egg_1,2".</summary>
    public static void GiveReward(string promise) => Deal.Close(() =>
        RewardItemSystem.GiveReward(new RewardItemSystem.ParseRewardGroup().ParseData(promise)?.groupData, RewardFromType.None));
}
