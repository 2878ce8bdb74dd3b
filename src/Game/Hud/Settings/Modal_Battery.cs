/*
 * Switches the game between its lowest and highest frame rate. The toggle is only a draft: tapping
 * it moves the two bars, while OK copies it to IsHighPerformance and sets Game.MostFrameRate.
 * Closing with the X changes neither, and the next OnRefresh loads the toggle from the static
 * value again.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Lets the player choose between a fluent picture and a long battery life.</summary>
[Panel(Path)]
public sealed class Modal_Battery : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_Battery";

    /// <summary>
    /// Fixed fills that show more and less; nothing is measured.
    /// </summary>
    const float FillHigh = .9f, FillLow = .6f;

    readonly UIProgress Battery_Label = Progress(Green, 360), FPS_Label = Progress(Blue, 360);
    readonly UIToggle m_performanceToggle;

    public Modal_Battery()
    {
        m_performanceToggle = Shells.Toggle(_ => Event_PerformanceToggled());
        Window("ScreenUI/Setting/Battery", 820, close: Event_XPressed, content: Column(Far,
            Wide(Plate(Column(Gap,
                Wide(Row(Gap, Icon("1f50b", 60, 3), Fill(Label("Battery_Life", left: true)), Battery_Label)),
                Wide(Row(Gap, Icon("1f39e-fe0f", 60, 3), Fill(Label("Battery_Pictures", left: true)), FPS_Label)),
                Wide(Row(Gap, Fill(Label("Battery_Fluent", left: true)), m_performanceToggle))))),
            Button(Green, "Script/Button_Okay", Event_OkayPressed, 320)));
    }

    public static bool IsHighPerformance { get; private set; } = true;

    public static float GetPerformanceAsFloat() => IsHighPerformance ? 1 : 0;

    public static void InitPerformanceWithFloat(float ratio)
    {
        // Any ratio ends up as one of two states: .4 is stored as false and gives 30 pictures a
        // second, .5 as true and gives 60.
        IsHighPerformance = ratio >= .5f;
        SetApplicationFrameRate();
    }

    public override void OnRefresh()
    {
        m_performanceToggle.Value = IsHighPerformance;
        // Reads the toggle, so it has to come after the toggle is set.
        SetLabelFills();
    }

    /// <summary>
    /// Only 0 or 1 is looked up here, the places of the first and the last notch, so a match is
    /// found.
    /// </summary>
    static void SetApplicationFrameRate() => Game.MostFrameRate = BatterySliderNotch.GetNotchForSliderValue(GetPerformanceAsFloat()).FPS_Target;

    void SetLabelFills() => (Battery_Label.Value, FPS_Label.Value) = m_performanceToggle.Value ? (FillLow, FillHigh) : (FillHigh, FillLow);

    void Event_PerformanceToggled() => SetLabelFills();

    void Event_OkayPressed()
    {
        IsHighPerformance = m_performanceToggle.Value;
        SetApplicationFrameRate();
        UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
    }

    void Event_XPressed() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
