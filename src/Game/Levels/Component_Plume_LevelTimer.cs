using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A level's time as a bar that runs out. When it runs short, more can be bought.</summary>
public sealed class Component_Plume_LevelTimer : UIAssembly
{
    const float Plenty = .5f, Short = .25f;

    readonly UIProgress Slider = Progress(Green, 320);
    readonly UIButton btn;

    public Component_Plume_LevelTimer()
    {
        btn = Round(Green, Sign.Plus, OnTimerClicked, 56);
        btn.SceneObject.Active = false;
        Whole = Row(Near, Icon("23f0", 56), Slider, btn);
    }

    /// <summary>Whether the plus offers time now.</summary>
    public bool isBuyTimeActive => btn.SceneObject.Active;

    /// <summary>"1m 1s", "59s". Hours aren't told: nobody has that long.</summary>
    public static string FormatTimeSpan(TimeSpan time)
    {
        string seconds = time.Seconds + Terms.Find("UI/Time/Second");
        return time.Minutes == 0 ? seconds : $"{time.Minutes}{Terms.Find("UI/Time/Minute")} {seconds}";
    }

    public static string FormatTimeSpan(float seconds) => FormatTimeSpan(TimeSpan.FromSeconds(seconds));

    public void SetTimerValue(float currentTimeInSeconds, float totalTimeInseconds, bool isPaused)
    {
        float share = Math.Clamp(currentTimeInSeconds / totalTimeInseconds, 0, 1);
        Slider.Value = share;
        Slider.Tone = share >= Plenty ? Green : share >= Short ? Yellow : Red;
        Slider.Text = isPaused ? Terms.Find("Script/Paused") : FormatTimeSpan(MathF.Max(0, currentTimeInSeconds));
        btn.SceneObject.Active = share < Short && Game.CanMakePurchase;
    }

    public void OnTimerClicked()
    {
        if (isBuyTimeActive) InLevel_UIEventHandler.ShowBuyTimePopup();
    }
}
