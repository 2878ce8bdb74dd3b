namespace Corvalis.Brambleton;

/// <summary>The island of a feast as one sees it from the hill, as long as it is on.</summary>
abstract class FeastWay(string panel) : MapWay("1f38a", "HUD/Feast")
{
    public override string Picture => Feast.Theme?.Sign ?? base.Picture;

    public override bool IsThere => Feast is { IsHis: true, State: not EventState.Notice };

    protected abstract Feast Feast { get; }

    public override void Go() => UIManager.Instance.OpenUIPanel(panel, UILayer.Popup, hideOpenUI: false);
}

sealed class EventWay() : FeastWay(UIPanel_Common_EnterPanel.Path)
{
    protected override Feast Feast => Feast.Event;
}

sealed class FestivalWay() : FeastWay(UIPanel_Common_EnterPanel.FestivalPath)
{
    protected override Feast Feast => Feast.Festival;
}
