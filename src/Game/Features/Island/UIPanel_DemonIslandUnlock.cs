using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>How the player gets to the island, and where it lies.</summary>
[Panel(Path)]
public sealed class UIPanel_DemonIslandUnlock : PopupUIBase
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_DemonIslandUnlock";

    readonly UIButton btn_find;

    public UIPanel_DemonIslandUnlock() => Window("UI/DemonIsland/Unlock/Title", 860, close: OnBtnClick_Close, content: Column(Far,
        Wide(Row(Far, Icon("1f3dd-fe0f", 200, 6), Fill(Column(Gap,
            Text("UI/DemonIsland/Unlock/Body", left: true), new UIFact("1f525", $"{DemonIslandManager.openPowerNeeded:n0}"))))),
        btn_find = Button(Green, "UI/DailyQuest/Find", OnBtnClick_Find, 300)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>Once the ship has come, nothing is to be looked for any more.</summary>
    public override void OnRefresh() => btn_find.SceneObject.Active = Game.InAHomeArea && UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland2);

    /// <summary>It lies behind the last fog of home before the sea.</summary>
    void OnBtnClick_Find()
    {
        UIManager.Instance.CloseAllUI(static () => { });
        var fog = Board.Instance.m_fogMap.FogAreas.GetValueOrDefault(FogGroupID.Z3);
        if (fog) fog.Point();
        else if (InLevel_UIEventHandler.Instance.HomeDemonIslandArea is var island && island) CameraManager.Instance.SwoopTo(island.SceneObject.Position.AsVector2());
    }

    void OnBtnClick_Close() => UIManager.Instance.CloseUIPanel(this);
}
