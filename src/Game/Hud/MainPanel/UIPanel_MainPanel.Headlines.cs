using System.Diagnostics.CodeAnalysis;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <remarks>Words across the upper part of the screen, which come and go by themselves.</remarks>
public sealed partial class UIPanel_MainPanel
{
    const float FadeIn = .25f, FadeOut = .4f;

    readonly UILabel _asleep = Label("", Lead, White, Night);
    UIRibbon Headline_Generic;
    Surface Headline_UnLockHome;
    Surface Headline_DragonsAsleep;

    public UILabel HeadlineGeneric_Label => Headline_Generic.Title;
    public Component_Plume_UITransition HeadlineGeneric_Transitioner { get; private set; }

    /// <summary>Whether a ribbon stands across the screen: the name of the place, or great news.</summary>
    public bool IsBannerUp => Headline_Generic.SceneObject.Active;

    bool IsAdviceUp => Headline_UnLockHome.SceneObject.Active || Headline_DragonsAsleep.SceneObject.Active;

    /// <summary>Advice that stays for a few seconds.</summary>
    public UILabel Headline_Text { get; private set; }
    public Component_Plume_UITransition Headline_TipTransitioner { get; private set; }

    public Component_Plume_UITransition Headline_DragonsAsleep_Transitioner { get; private set; }

    [MemberNotNull(nameof(Headline_Generic), nameof(HeadlineGeneric_Transitioner), nameof(Headline_UnLockHome), nameof(Headline_Text))]
    [MemberNotNull(nameof(Headline_TipTransitioner), nameof(Headline_DragonsAsleep), nameof(Headline_DragonsAsleep_Transitioner))]
    void BuildHeadlines()
    {
        const float Seconds = 2.5f, SecondsForAdvice = 5;

        Headline_Text = Label("", Lead, White, Night);
        Pin(.5f, .17f, Column(Gap,
            Headline_Generic = Ribbon("", Violet, 560, 1200),
            Headline_UnLockHome = Strip(Headline_Text),
            Headline_DragonsAsleep = Strip(Row(Near, Icon("1f4a4", 52), _asleep))));
        HeadlineGeneric_Transitioner = Passing(Headline_Generic, Seconds);
        Headline_TipTransitioner = Passing(Headline_UnLockHome, SecondsForAdvice);
        Headline_DragonsAsleep_Transitioner = Passing(Headline_DragonsAsleep, SecondsForAdvice);
    }

    /// <summary>Says that nobody is left to work, once that is so, and leads to the levels whoever still has tea.</summary>
    public static void ShowAllMonsterSleepTips()
    {
        var hud = CommonUISystem.Instance.mainPanel;
        if (!Game.InAHomeArea || hud.Headline_DragonsAsleep_Transitioner.IsShowing) return;
        if (Monster.ActiveMonsters.Exists(static creature => creature.m_workCapacityLeft > 0)) return;
        hud._asleep.Text = Terms.Find($"SceneUI/Headline/AllDragonAsleep{(hud.CanLeaveHome ? "_New" : "")}");
        hud.Headline_DragonsAsleep_Transitioner.Show();
        hud.PointToLevels();
    }

    static Surface Strip(Widget words) => new(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(36, 12, 36, 12), words);

    /// <summary>Comes and goes when it is told to.</summary>
    static Component_Plume_UITransition Hidden(Widget widget)
    {
        widget.SceneObject.Active = false;
        return new(widget, FadeIn, FadeOut);
    }

    static Component_Plume_UITransition Passing(Widget widget, float seconds)
    {
        widget.SceneObject.Active = false;
        return new(widget, FadeIn, FadeOut) { m_triggerTransOutAfterTransIn = true, m_delayTransOutBySeconds = seconds };
    }
}
