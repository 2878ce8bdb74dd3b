/*
 * Reacts to things that have just been created, and carries news to a neighbour healer. Fireworks
 * need a merge, and the tip needs the third level. Both healer calls go through TellHealer to the
 * component, where NeighborWasHealed starts the countdown and Tapped skips it.
 */
namespace Corvalis.Brambleton;

public static partial class CustomCalls
{
    public static void Created_PlayFireworks_1(DrawnObject created)
    {
        if (created.CreatedByMatch) Globals.PlayFireworksAt(1, created.Position2D);
    }

    /// <summary>In the third level, grass that is merged is a good moment to say how one sends a creature to work.</summary>
    public static void Created_DragonGrass_1_Root(DrawnObject created)
    {
        if (Game.GameState != GameStateID.InLevel || !Consts.IsThirdLevel(Game.CurrentLevelID)) return;
        // Either kind will do. IsThere wants a known definition and at least one such object in
        // the lists.
        if (IsThere("Vuzozuzazed_4") || IsThere("Vuzozuzazed_3")) TomeTip.ShowDialog("Tip_DoubleTap");

        static bool IsThere(string prefabName) =>
            MatchObjectDefinition.GetDefinition(prefabName) is { } kind && DrawnObject.DrawnObjectLists.GetValueOrDefault(kind) is { Count: > 0 };
    }

    public static void NeighborHealerActivate(DrawnObject healer) => TellHealer(healer, static it => it.NeighborWasHealed());

    public static void NeighborHealerActivate_Tapped(DrawnObject healer) => TellHealer(healer, static it => it.Tapped());

    static void TellHealer(DrawnObject obj, Action<Component_NeighborHealer> news)
    {
        // A dying healer is passed over silently; only one that isn't dying and lacks the
        // component is an error.
        if (obj.IsDying) return;
        var healer = obj.SceneObject.Get<Component_NeighborHealer>();
        if (healer) news(healer);
        else EngineLog.Error($"Neighbor Healer had a meta didn't have a Component_NeighborHealer. {obj}");
    }
}
