namespace Corvalis.Brambleton.Tests;

/// <summary>He begins the small pass, and takes what it pays.</summary>
sealed class PassHabit : Habit
{
    public override (string Gift, Action Take)? Look(Resident player)
    {
        if (!MiniBattlePassSystem.Exists || MiniBattlePassSystem.Instance is not { UIIsOpen: true } pass) return null;
        if (!MiniBattlePassSystem.HasOpened) return ("small pass", pass.Begin);
        return pass.TaskFinishedButNotReceived ? ("small pass", () => pass.ReceiveAllUnlockedReward()) : null;
    }
}
