namespace Corvalis.Brambleton;

/// <summary>The scenes that the game can stand in; most are loaded under their member's name.</summary>
public enum SceneID
{
    APP_LOADER,
    GAME_LOADER,

    /// <summary>No scene: one goes and another comes.</summary>
    SCENE_SWITCH,
    Scene_Level,
    Scene_WorldMap,
    Scene_Camp,
    Scene__Error,
    Scene_WorldMap_v3,
    Scene_WorldMap_v2,
}
