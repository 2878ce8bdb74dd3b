namespace Corvalis.Brambleton.Tests;

public sealed class DayWithFriendsTests
{
    /// <summary>Before that, nobody has heard that somebody is up; unless there is pluck enough to be heard.</summary>
    [Theory]
    [InlineData(2, 39, false)]
    [InlineData(2, 40, true)]
    [InlineData(3, 0, true)]
    public void TheNeighboursComeOnTheThirdDay(int day, int pluck, bool come)
    {
        using var game = new HeadlessGame("...", isHome: true);
        Prefs.SetInt("LoginDayCount", day);
        Assert.Equal(come, LocalDB.AreNeighboursUp(pluck));
    }

    [Fact]
    public void EachDayIsCountedAnew()
    {
        using var folder = new TemporaryFolder();
        int[] counts = [.. ((int[])[1, 1, 2]).Select(day =>
        {
            using var run = new GameRun(folder.Path, now: new(2026, 5, day, 9, 0, 0));
            run.Enter();
            run.Until(static () => DateForm.Day.Past("DayTold", Clock.LocalDate) is { } told && Globals.IsToday(told));
            int before = LocalDB.GetFriendHelpCount() + LocalDB.GetFriendHelpRewardCount();
            LocalDB.UpdateFriendHelpIDs("Pip", save: true);
            if (before == 0) LocalDB.AddFriendHelpRewardCount();
            return before;
        })];
        Assert.Equal([0, 2, 0], counts);
    }

    /// <summary>He has taken ten gifts, and another friend has one. It waits for tomorrow, and he can still give him his.</summary>
    [Fact]
    public void WhatIsTooMuchForTodayDoesntKeepHimFromGiving()
    {
        using var game = new HeadlessGame("...", isHome: true);
        FirestoreSocialDataManager.MsgGiftList.Add("Pip");
        var row = new FriendInfo((UIPanel_Friend)UIManager.Instance.OpenUIPanel(UIPanel_Friend.Path)!, new("Pip", "Pip", "", 0, 0, 0), FriendItemType.eFriend);
        Assert.Equal(["UI/Friend/Give", "UI/Friend/Visit"], row.SceneObject.GetAll<UIButton>().Select(static it => it.Text).Where(static it => it != ""));
    }
}
