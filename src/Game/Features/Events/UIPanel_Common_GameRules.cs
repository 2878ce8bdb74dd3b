/*
 * Explains an event in three pictures with arrows between them. The constructor lays out empty
 * pictures and texts, and OnRefresh fills them from the feast, so the same window serves whichever
 * event it is opened for.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>How an event goes, in one picture that is read from left to right: it grows, it is gathered, and it brings prizes.</summary>
[Panel(Path)]
public sealed class UIPanel_Common_GameRules : FeastPanel
{
    public const string Path = "Prefabs/Plume/EventUI/Common/PointPanel/UIPanel_Event_GameRules";

    /// <summary>
    /// The constructor names steps 0, 1 and 2 itself. A fourth entry would get a picture and a text
    /// but no place in the window; with fewer than three, Step would throw.
    /// </summary>
    static readonly (string Thing, string Term)[] Steps =
        [("Event_PointMaker_2", "UI/Halloween/GameRules/Tips"), ("Event_Point_3", "UI/Halloween/GameRules/Step1"), ("Event_Elf1_0", "UI/Halloween/GameRules/Step2")];

    readonly UILabel _title;
    readonly UICommonIconItem[] _pictures = [.. Steps.Select(static _ => new UICommonIconItem(210))];
    readonly UILabel[] _texts = [.. Steps.Select(static _ => Text())];

    public UIPanel_Common_GameRules() => _title = Window("", 1400, close: Close, content: Column(Far,
        Row(Gap, Step(0), Arrow(), Step(1), Arrow(), Step(2)), Button(Green, "Script/Button_GotIt", Close, 320)));

    public static void Open() => UIManager.Instance.OpenUIPanel(Path, UILayer.Normal);

    /// <summary>
    /// The filler below takes the rest of the fixed height, so short and long texts start at the
    /// same line.
    /// </summary>
    Widget Step(int i) => Column(Gap, _pictures[i], Sized(Column(0, _texts[i], Fill(Space(0))), 350, 170));

    static Widget Arrow() => Icon("27a1-fe0f", 70, 3);

    public override void OnRefresh()
    {
        base.OnRefresh();
        _title.Text = Feast.Name;
        for (int i = 0; i < Steps.Length; i++)
        {
            _pictures[i].InitIcon(Feast.NameOf(Steps[i].Thing), count: 0);
            _texts[i].Text = Terms.Say(Steps[i].Term, Feast.PointsName);
        }
    }
}
