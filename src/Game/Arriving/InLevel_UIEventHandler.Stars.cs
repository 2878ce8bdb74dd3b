/*
 * Recounts the stars and writes the two tallies on the HUD, stars and power. The labels take their
 * star count from LevelDataManager, so OnNextQuestClick recounts first and updates them
 * afterwards. Both steps check the place themselves and do nothing to the numbers where tallies
 * don't belong.
 */
namespace Corvalis.Brambleton;

/// <remarks>The tallies of stars and pluck, which belong to home.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    /// <summary>Stars count where they are won one after the other.</summary>
    public static void NewUI_RetallyTotalStarCount()
    {
        if (Game.InAHomeArea || Game.InDemonIsland) LevelDataManager.ReTallyNumStarsEarned();
    }

    public static void ForceUpdateHomeStarTally(bool playFeedback) => TryUpdateHomeStarTally(playFeedback);

    public static void TryUpdateHomeStarTally(bool playFeedback)
    {
        bool isShown = Game.InDemonIsland || (Game.InAHomeArea && HudRules.HasBegun());
        Goals.StarTally_Obj.SceneObject.Active = isShown;
        // Hidden labels keep their old text, and the next showing is compared with that.
        if (!isShown) return;
        if (Game.IsAtHome) CommonUISystem.Instance.mainPanel.IntroducePluck();
        Goals.StarTally_Label.SceneObject.Active = LevelDataManager.TotalStarsEarned > 0;
        // The single | runs both counts even when the first has changed; with || the power would
        // then keep its old number. On the island the power comes from the stored home data.
        bool hasChanged = Count(Goals.StarTally_Label, LevelDataManager.TotalStarsEarned, playFeedback)
            | Count(Goals.ElfTally_Label, Game.InDemonIsland ? LocalDB.GetHomeDataBeforeEnterLevel()[0] : DrawnObject.TotalDragonPower, playFeedback);
        // One sound serves both tallies, however many changed.
        if (hasChanged && playFeedback && AudioManager.Exists)
            AudioManager.Instance.PlayAtGui(AudioManager.Instance.SFX_HomeStarCountIncreased, Goals.StarTally_Obj.SceneObject);
    }

    public static void StarTallyTapped() => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
        Terms.Find("Script/Dialog_LevelStarsEarned_Title"),
        Terms.Say("Script/Dialog_LevelStarsEarned_Body", LevelDataManager.TotalStarsEarned, LevelDataManager.TotalStarsPossible),
        Terms.Find("Script/Button_Okay"), obscureScreen: true, MatchObjectDefinition.GetDefinition("Tutorial_GoalStar"),
        showSpinningRaysForFocalObject: true, modalClosedCallback: null), ShowUIType.AddFirst, hideFirstUI: false, UILayer.MostTop);

    static bool Count(UITally tally, int count, bool playFeedback)
    {
        string text = $"x{count}";
        // The shown text is the only memory of the last count: from "x12", a 13 writes "x13" and
        // returns true, and a second 13 returns false without a punch.
        if (tally.Text == text) return false;
        tally.Text = text;
        if (playFeedback) OrrinTween.PunchScale(tally.SceneObject, "PunchStarTally", .3f, .25f);
        return true;
    }
}
