/*
 * Two steps for the lessons on the monthly pass: one stops the movement of its first prize, the
 * other closes the pass and queues the elf's introduction. Both look the panel up by its path and
 * leave it alone if it isn't found.
 */
namespace Corvalis.Brambleton;

public sealed partial class UI_TutorDoAction
{
    const string WasIntroduced = "BP_NST";

    /// <summary>The first prize of the open pass holds still, so that a lesson can point at it.</summary>
    public static void DisableBattlePassItemTween()
    {
        var pass = UIManager.GetUIByPrefabName(UIPanel_BattlePass.Path);
        var first = pass ? pass.SceneObject.GetAll<UI_BattlePassItem>().FirstOrDefault() : null;
        if (first) Tween.Stop(first!.SceneObject);
    }

    public static void BattlePass_ShowNewElfIntro()
    {
        var pass = UIManager.GetUIByPrefabName(UIPanel_BattlePass.Path);
        if (!Game.GoodsShipOn && pass) UIManager.Instance.CloseUIPanel(pass, firstUIShowTween: false);
        Turns.Ask(Moment.Gift, static () =>
        {
            // Tested when the turn comes, not when it is asked for, so two waiting requests open
            // the panel only once.
            if (Prefs.GetInt(WasIntroduced) != 0) return;
            Prefs.SetInt(WasIntroduced, 1);
            UIManager.Instance.OpenUIPanel(UIPanel_BattlePass_ElfIntroduce.Path, UILayer.PopupNear, hideOpenUI: false);
        });
    }
}
