/*
 * Leads from the current scene into a friend's camp. LoadFriendCamp saves, clears the level and
 * shows the transition, then starts EnterCamp, which swaps the scene, fills its QVCamp and hides
 * the transition.
 */
namespace Corvalis.Brambleton;

/// <remarks>The way into a garden that a service of friends has brought.</remarks>
public sealed partial class Game
{
    public static void LoadFriendCamp(QVUserModel user, QVFriendCamp camp)
    {
        IsChangingScenes = true;
        // Has to come before the clearing and the scene change, while the player's own level is
        // still there to save.
        SaveCurrentSceneAndPlayerData();
        GoodsShipManager.PreChangeLevelClearData();
        LockGoals();
        (GameState, m_currentScene, UpdateSceneLoading) = (GameStateID.LoadingFriendCamp, SceneID.SCENE_SWITCH, false);
        ShowScreenTransition(ScriptLocalization.Get("Script/Load_EnteringCamp"), isDemonIsland: false);
        Instance.StartRoutine(EnterCamp(user, camp));
    }

    static IEnumerator<Wait?> EnterCamp(QVUserModel user, QVFriendCamp camp)
    {
        UIManager.Instance.CloseAllUI(progressCB: false, isUseTween: false);
        Feature.Tell(static it => it.OnLeaving());
        QVCamp.DefineScene();
        Scenes.Load(QVCamp.Scene);
        // Gives the loaded scene two steps of the routine before its QVCamp is looked up.
        yield return null;
        yield return null;

        GameState = GameStateID.InFriendCamp;
        SceneChangeCleanup();
        CommonUISystem.Instance.mainPanel.SceneObject.Active = false;
        Scenes.Components.OfType<QVCamp>().First().LoadCamp(user, camp);
        UpdateSceneLoading = true;
        HideScreenTransition();
    }
}
