/*
 * Shows a window that explains horns and offers the way to one. OnRefresh sets the text and both
 * buttons from three things: whether a lesson runs, whether mist is left and where the player is.
 * The find button looks for a horn again when tapped and leads the camera to it. Both buttons, the
 * window's close button and GoBack run through Event_OnBtnCloseClicked, because closing also moves
 * the horn lesson on.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What horns are good for, and where there is one.</summary>
[Panel(Path)]
public sealed class UIPanel_Rules_Horn : PopupUIBase
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_Rules_Horn";

    readonly UIButton _find, _home;
    readonly UILabel _body;

    public UIPanel_Rules_Horn() => Window("UI/DemonIsland/Horn/Title", 860, close: Event_OnBtnCloseClicked, content: Column(Far,
        Wide(Row(Far, Icon("1f4ef", 190, 6), Fill(_body = Text(left: true)))),
        Row(Gap, _home = Button(Paper, "HUD/Camp", Event_ExitBtn, 240), _find = Button(Green, "UI/DailyQuest/Find", Event_FindHorn, 300))));

    /// <summary>Whether one lies about that could be taken.</summary>
    public static bool IsAnyThere => First;

    /// <summary>
    /// Searched anew on each call, so a horn seen at refresh may be gone by the tap; Event_FindHorn
    /// therefore checks its result again.
    /// </summary>
    static DrawnObject? First => DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.mana).Find(static it => it && !it.Dead && !it.InFog);

    public override void OnRefresh()
    {
        bool isLesson = UI_TutorManager.IsTutoring;
        _body.Text = Terms.Find(DemonIslandManager.NextMist is null ? "UI/Event/Island/Clear" : "UI/DemonIsland/Horn/Body");
        // Hidden only on the island, outside a lesson, with no horn to take. The home button is
        // shown in just that case, so one of the two stays.
        _find.SceneObject.Active = isLesson || IsAnyThere || !Game.InDemonIsland;
        // Reads the state set in the line above, so it has to come after it.
        _home.IsFocused = !_find.SceneObject.Active;
        _find.Text = Terms.Find(isLesson ? "Script/Button_Okay" : "UI/DailyQuest/Find");
        _home.SceneObject.Active = Game.InDemonIsland && !isLesson;
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    void Event_FindHorn()
    {
        // Read before closing, since closing may move the lesson on and change the answer.
        bool isLesson = UI_TutorManager.IsTutoring;
        Event_OnBtnCloseClicked();
        if (isLesson) return;
        var horn = First;
        if (!horn) UIManager.ShowUIFloatingText(Terms.Find("UI/DemonIsland/NotFind"));
        else
        {
            CameraManager.Instance.SetFollowTarget(horn, useGlide: true);
            horn.AddTapArrowObstacle(liveTime: 3, arrowOffset: 0);
        }
    }

    /// <summary>Most of them turn up at home.</summary>
    void Event_ExitBtn()
    {
        Event_OnBtnCloseClicked();
        InLevel_UIEventHandler.LevelOptionsButtonClicked(challengePurchaseRejected: false);
    }

    /// <summary>Whoever has just learnt it sees where horns are kept.</summary>
    void Event_OnBtnCloseClicked()
    {
        UIManager.Instance.CloseUIPanel(this);
        if (UI_TutorManager.currentTutorStep != TutorStep.Tip_DemonIsland_Horn) return;
        CommonUISystem.Instance.mainPanel.ShowHornFlyToUI();
        UI_TutorManager.GoNextTutor();
    }

    public override void GoBack() => Event_OnBtnCloseClicked();
}
