/*
 * Keeps a tappable sign with the picture of the goal and a count such as "2 / 5". ShowLevelGoal
 * sets the picture and counts what is on the board already; UpdateGoalCount then takes each new
 * number and writes it beside the amount the level wants.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What wins the level, and how many there are of it.</summary>
public sealed class Component_TopLevelGoal : Widget
{
    readonly Component_Plume_DrawnObjectIcon TopLevelGoalObj = new(92);
    readonly UILabel TopLevelGoalText = Label("", Title);
    readonly Surface _ground;

    public Component_TopLevelGoal(Action tapped) => _ground = Hold(new Surface(
        static (canvas, place) => canvas.Frame(place, 40, 9), new(26, 16, 30, 16),
        Row(Near, TopLevelGoalObj, Column(0, Label("SceneUI/ToLevelWin/Title", Small, Soft), TopLevelGoalText))) { Tapped = tapped });

    public void ShowLevelGoal()
    {
        if (Game.CurrentLevel?.Data is not { LevelCompletion_PrefabName: { Length: > 0 } wanted }) return;
        TopLevelGoalObj.Show(wanted, anchorToBottomOfBounds: false);
        // Dead things, those in fog and mere icons don't count towards the goal. Where no list is
        // found for the name, the count is 0.
        UpdateGoalCount(DrawnObject.GetDefObject(wanted)?.Count(static it => it && !it.Dead && !it.InFog && !it.IsIcon) ?? 0);
    }

    public void UpdateGoalCount(int num)
    {
        string text = $"{num} / {Game.CurrentLevel?.Data.LevelCompletion_PrefabAmount}";
        // The same number again changes nothing, so the sign only jumps when the text differs, as
        // from "2 / 5" to "3 / 5".
        if (text == TopLevelGoalText.Text) return;
        TopLevelGoalText.Text = text;
        OrrinTween.PunchScale(SceneObject, "TopLevelGoal", .3f, .15f);
    }

    protected override Vector2 Measure(float room) => _ground.Want(room);

    protected override void Arrange(Vector2 size) => Put(_ground, SKRect.Create(size.X, size.Y));
}
