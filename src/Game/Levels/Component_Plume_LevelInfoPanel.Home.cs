/*
 * Fills the widgets that the panel otherwise uses for a level with what is remembered of a home,
 * and explains those numbers when tapped. ShowForLevel ends after ShowHome, so ShowHome itself
 * must hide whatever belongs to levels alone. Without a visit the numbers read 0 and the slot for
 * healed land stays away.
 */
namespace Corvalis.Brambleton;

/// <remarks>Of a home it tells who lives there, and how far it is awake.</remarks>
public sealed partial class Component_Plume_LevelInfoPanel
{
    /// <summary>As of the player's last visit; null before the first.</summary>
    SaveData_HomeStats? Home => m_currentLevelData.HomeStats;

    void ShowHome()
    {
        // The first name goes to the middle place, and it alone decides between the two headings
        // below.
        string?[] best = [Home?.m_bestDragon2, Home?.m_bestDragon1, Home?.m_bestDragon3];
        for (int i = 0; i < best.Length; i++) ShowReward(i, MatchObjectDefinition.GetDefinition(best[i]), PrizeState.Coming);
        VictoryChestIcon.SceneObject.Active = Obj_LabelRewards.SceneObject.Active = _overChest.SceneObject.Active = _time.SceneObject.Active = _noRoom.SceneObject.Active = false;
        NoneLevelRewardsTitle2.SceneObject.Active = best[1] is null or "";
        Obj_LabelBestDragons.SceneObject.Active = !NoneLevelRewardsTitle2.SceneObject.Active;
        Label_BestTime.Text = $"{Home?.m_dragonPower ?? 0}";
        Label_HighScore.Text = $"{Home?.m_runningScore ?? 0:n0}";
        Slot3Container.SceneObject.Active = Home is not null;
        if (Home is not { m_healedLand: var healed, m_unhealedLand: var unhealed }) return;
        DrawnIcon3.Show("HomeInfo_HealLand", 1);
        _winsLeft.Text = Terms.Find("Script/Dialog_LevelInfo_HealedLand_Title");
        Slot3ProgressSlider.Text = $"{healed} / {healed + unhealed}";
        // With 30 healed and 90 unhealed the bar stands at .25; with no land at all the 1 prevents
        // a division by zero.
        Slot3ProgressSlider.Value = (float)healed / Math.Max(1, healed + unhealed);
    }

    void TellOfHome(string about, string picture)
    {
        string title = about == "DragonPower" ? "Script/TotalDragonPower" : $"Script/Dialog_LevelInfo_{about}_Title";
        // Only dragon power has a text in two parts, joined by a space.
        string[] tally = Home is null ? ["None"] : about == "DragonPower" ? ["TallyA", "TallyB"] : ["Tally"];
        string body = string.Join(' ', tally.Select(part => Terms.Find($"Script/Dialog_LevelInfo_{about}_{part}")))
            .Replace("{DRAGONPOWER}", $"{Home?.m_dragonPower:n0}").Replace("{HIGHSCOREPOINTS}", $"{Home?.m_runningScore:n0}")
            .Replace("{TOTALHEALEDLAND}", $"{Home?.m_healedLand}");
        Explain(Terms.Find(title), body, MatchObjectDefinition.GetDefinition(picture), hasRays: about == "DragonPower");
    }
}
