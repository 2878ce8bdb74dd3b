/*
 * Keeps the number of things waiting at home, shows it on a button in the level, and explains it
 * in a window when the button is pressed. The number is static, and both sides only copy it: the
 * button in Show, the window in OnRefresh. Changing it therefore doesn't alter a button that is
 * already visible until Show runs again.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>Tells in a level how many things wait at home.</summary>
public sealed class Component_Plume_LevelLootWorldButton : HudFeature
{
    readonly UIHudButton _button;

    public Component_Plume_LevelLootWorldButton() : base(HudGroup.Shelves, order: 35, HudPlace.Level) =>
        Whole = _button = new UIHudButton("1f4ee", "HUD/Waiting", Event_Pressed);

    /// <summary>Below 0 as long as nobody knows.</summary>
    public static int CurrentLevelRewardCount { get; set; } = -1;

    static Component_Plume_LevelLootWorldButton Instance => CommonUISystem.Instance.mainPanel.LevelLootButton;

    /// <summary>The player is at home, and has it all.</summary>
    public static void ClearLevelLootCount() => CurrentLevelRewardCount = 0;

    /// <summary>Something has been sent home from here.</summary>
    public static void ShowIfHidden()
    {
        // Instance goes through the main panel, so this has to be asked first. The number must be
        // up to date before the call, as Show copies it and doesn't count.
        if (!CommonUISystem.Exists) return;
        Instance.Show();
        OrrinTween.PunchScale(Instance.SceneObject, "PunchRewardChestIconCount", 1.5f, .5f);
    }

    public override void OnPlaceReady()
    {
        // Hides the button for 0 as well as for -1, when the number isn't known yet.
        if (CurrentLevelRewardCount < 1) SceneObject.Active = false;
        else Show();
    }

    static void Event_Pressed() => UIManager.Show(Component_Plume_Modal_LevelLootInfo.Path);

    void Show() => (SceneObject.Active, _button.News) = (true, CurrentLevelRewardCount);
}

public sealed partial class UIPanel_MainPanel
{
    public Component_Plume_LevelLootWorldButton LevelLootButton { get; } = new();
}

/// <summary>Says what the number means.</summary>
[Panel(Path)]
public sealed class Component_Plume_Modal_LevelLootInfo : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_LevelLootInfo";

    readonly UIBadge m_labelCount = Badge("", 64);
    readonly UILabel m_labelBody = Text(left: true);

    public Component_Plume_Modal_LevelLootInfo() => Window("HUD/Waiting", 820, close: Event_Close, content: Column(Tokens.Far,
        Wide(Row(Tokens.Far, Over(Icon("1f4ee", 150, 6), .85f, .2f, m_labelCount), m_labelBody)),
        Button(Tokens.Green, "Script/Button_Okay", Event_Close, 320)));

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal);

    public override void OnRefresh()
    {
        // The number is set first, since the sentence below takes it from this label.
        m_labelCount.Text = $"{Component_Plume_LevelLootWorldButton.CurrentLevelRewardCount}";
        m_labelBody.Text = Terms.Say("Script/Dialog_LevelLootInfo_Body", m_labelCount.Text);
    }

    void Event_Close() => UIManager.Instance.CloseUIPanel(this);
}
