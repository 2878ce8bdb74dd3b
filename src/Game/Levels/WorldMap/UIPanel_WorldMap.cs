/*
 * Stacks sky, clouds, hill and the places around it in one container. The constructor only builds
 * these layers; OnRefresh fills them with the player's progress.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The whole hill on one page, and the other places around it.</summary>
[Panel(Path)]
public sealed class UIPanel_WorldMap : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_WorldMap";

    readonly WorldMapManager _map;
    readonly WorldMap_UIEventHandler _around;

    public UIPanel_WorldMap()
    {
        Put(new Backdrop(1, SleepingHill.PaintSky));
        Put(new WorldMapCloudFly());
        Put((_map = SceneObject.Add<WorldMapManager>()).Land);
        _around = new SceneObject("Around", mainContainer).Add<WorldMap_UIEventHandler>();

        void Put(Widget widget) => new Pinned(.5f, .5f, widget, border: 0).SceneObject.Parent = mainContainer;
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>
    /// The order counts: OnWorldFinishedLoading loads what was saved and settles which levels are
    /// awake, so whoever listens to OnHill finds the land up to date.
    /// </summary>
    public override void OnRefresh()
    {
        _around.UpdateUI();
        _map.OnWorldFinishedLoading();
        Feature.Tell(it => it.OnHill(_map.Land));
    }

    public override void GoBack() => UIManager.Instance.CloseUIPanel(this);
}
