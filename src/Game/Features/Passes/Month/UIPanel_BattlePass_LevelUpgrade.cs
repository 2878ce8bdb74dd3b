/*
 * Celebrates a higher VIP level: the sticker starts with the old number, and Rise swaps in the new
 * one with a punch and two sounds. VipLevel must be raised before this opens, since the old number
 * is reckoned as one less. Closing waits for the animation and then calls ShowNewLevels.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The great pass has raised the VIP level, and opened the next prizes.</summary>
[Panel(Path)]
public sealed class UIPanel_BattlePass_LevelUpgrade : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_BattlePass_LevelUpgrade";

    const float TimeOfOldLevel = 1, TimeOfNewLevel = 1.3f;

    readonly UISticker level = new("", Violet, 280);
    readonly UILabel _note = Text();
    Routine? _rising;

    public UIPanel_BattlePass_LevelUpgrade() => Window("UI/Pass/Great", 820, close: Event_OnBtnCloseClicked, isFeast: true, content: Column(Gap,
        Over(new UISun(380), .5f, .5f, level), _note, Button(Green, "UI/Pass/GoOn", Event_OnBtnCloseClicked, 320)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        level.Words.Text = $"{BattlePassActivity.VipLevel - 1}";
        string rank = Terms.Say("UI/BattlePass/Unlock/AddPassLevelsTips", BattlePassActivity.VipLevel);
        // The line about newly opened prizes is added only with the post boat on and something to
        // receive.
        _note.Text = Game.GoodsShipOn && BattlePassActivity.CanReceiveCount(countVIP: true) > 0 ? Terms.Join("{0}\n{1}", rank, Terms.Find("UI/Pass/GreatOpened")) : rank;
    }

    /// <summary>
    /// The finished routine stays in the field, so it runs only once in the life of the panel.
    /// </summary>
    public override void OnShowBegin() => _rising ??= StartRoutine(Rise());

    IEnumerator<Wait?> Rise()
    {
        PlaySound("BattlePassUpgrade_01");
        yield return Wait.Seconds(TimeOfOldLevel);
        level.Words.Text = $"{BattlePassActivity.VipLevel}";
        OrrinTween.PunchScale(level.SceneObject, "Rise", .4f, .5f);
        yield return Wait.Seconds(TimeOfNewLevel);
        PlaySound("BattlePassUpgrade_02");
    }

    static void PlaySound(string name) => Sounds.Play(name);

    void Event_OnBtnCloseClicked()
    {
        // Refuses to close until Rise has ended, about 2.3 seconds after it began (1 + 1.3).
        if (_rising is { IsDone: false }) return;
        UIManager.Instance.CloseUIPanel(this);
        BattlePassSystem.ShowNewLevels();
    }
}
