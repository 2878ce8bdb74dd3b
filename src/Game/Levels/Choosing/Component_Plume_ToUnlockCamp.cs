using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Says how many levels are left until won ones give suitcases. Whoever has just begun has enough to think of.</summary>
public sealed class Component_Plume_ToUnlockCamp : UIAssembly
{
    const int WinsToTell = 3, WinsWanted = 6;

    readonly UILabel _words = Label("", Body, White);

    public Component_Plume_ToUnlockCamp() =>
        Whole = new Surface(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(30, 10, 30, 10), Row(Near, Icon("1f9f3", 46, 3), _words));

    public void CheckStats()
    {
        int won = LevelDataManager.GetNumLevelsWon();
        SceneObject.Active = won is >= WinsToTell and < WinsWanted && !LevelDataManager.UnlockedBoxRewardsYet();
        _words.Text = Terms.Say("Script/ToUnlockCamp", WinsWanted - won);
    }
}
