/*
 * Introduces the creature of this month's pass. OnRefresh looks it up by the month's index, shows
 * it, and takes its name and description from the drawn object. The two buttons lead to
 * Doors.Finds and to the purchase panel, and both close this panel first.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells who can be won this month.</summary>
[Panel(Path)]
public sealed class UIPanel_BattlePass_ElfIntroduce : PassBook
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_BattlePass_ElfIntroduce";

    readonly Component_Plume_DrawnObjectIcon IconItem = new(300);
    readonly UILabel elfName = Label("", Title);
    readonly UILabel elfDesc = Text();
    readonly UIButton _gold;
    readonly UILabel _title;

    public UIPanel_BattlePass_ElfIntroduce() => _title = Window("", 860, close: Event_OnBtnCloseClicked, isFeast: true, content: Column(Gap,
        Over(new UISun(340), .5f, .5f, IconItem), elfName, elfDesc,
        Row(Gap, Button(Blue, "UI/Pass/Book", Event_DiscoveryCheck, 320, "1f4d6"), _gold = Button(Yellow, "UI/Pass/Gold", Event_GetNow, 320, "1f3ab~200"))));

    protected override IEnumerable<Widget> Pictures => [IconItem];

    public override void OnRefresh()
    {
        // Written at each refresh, even if no creature can be shown below.
        Prefs.SetInt(Consts.BP_NewSeasonTip, 1);
        Sounds.Play("BpBook_Intro");
        _title.Text = BattlePassSystem.SeasonName;
        _gold.SceneObject.Active = !OpensByItself; // nobody is offered for money what he hasn't asked for
        // Name and description are read from the drawn object, so both stay as they were when the
        // month has no creature or it can't be shown.
        if (BattlePassMonth.GetCustomOsso(BattlePassActivity.MonthlyIndex) is not { } creature || !IconItem.Show(creature)) return;
        var kind = IconItem.DrawnObj!.Definition;
        (elfName.Text, elfDesc.Text) = (kind.Name, kind.DescriptionShort_Base);
    }

    void Event_OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);

    void Event_GetNow()
    {
        Event_OnBtnCloseClicked();
        UIManager.Instance.OpenUIPanel(UIPanel_BattlePass_Purchase.Path);
    }

    void Event_DiscoveryCheck()
    {
        Event_OnBtnCloseClicked();
        // The creature is looked up again at the tap; if the month has none, the panel just
        // closes.
        if (BattlePassMonth.GetCustomOsso(BattlePassActivity.MonthlyIndex) is { } creature) UIManager.Show(Doors.Finds, creature);
    }
}
