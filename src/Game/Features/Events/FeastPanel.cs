using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>A panel of an event or a festival: the same for both, in the colours of the one that is on.</summary>
public abstract class FeastPanel : PopupUIBase, IShowsPrizes
{
    /// <summary>At home, festivals open it under a name of their own.</summary>
    protected Feast Feast => Feast.Here ?? (prefabName.Contains("Festival", StringComparison.Ordinal) ? Feast.Festival : Feast.Event);

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh() => Dress(this, Feast.Theme);

    /// <summary>Something has become of the prizes.</summary>
    public virtual void ShowPrizes() { }

    /// <summary>Gives a window the colours of an event.</summary>
    internal static void Dress(PopupUIBase panel, EventTheme? theme)
    {
        if (theme is not null && panel.Ribbon is var ribbon && ribbon) ribbon.Tone = theme.Tone;
    }

    /// <summary>Puts what the event is about into the light.</summary>
    internal static void ShowPoster(Column place, EventTheme? theme, float size)
    {
        place.Clear();
        if (theme is not null) place.Add(Fill(Shells.Spotlit(theme.Tone, Icon(theme.Sign, size, 14))));
    }
}
