namespace Corvalis.Brambleton;

/// <summary>An offer's button on the HUD. It counts the time that is left, and goes when that is over.</summary>
public abstract class OfferButton : HudFeature
{
    int _frames;

    /// <param name="name">One word.</param>
    protected OfferButton(int order, string picture, string name, HudPlace places = HudPlace.Home) : base(HudGroup.Offers, order, places) =>
        Whole = Face = new UIHudButton(picture, name, () => Event_BtnClicked());

    public UIHudButton Face { get; }

    /// <summary>What is at home and yet stands among all that is on has a name and a picture there.</summary>
    public virtual (string Name, string Picture)? Entry => null;

    /// <summary>Whether it leads to where leaves can be earned.</summary>
    public virtual bool BringsLeaves => false;

    /// <summary>What its clock says.</summary>
    public string Time => TimeLeft is not { } time ? Terms.Find(NoTimeYet) : time > TimeSpan.Zero ? UIGlobal.GetFormatTime((long)time.TotalSeconds) : Terms.Find(EndTerm);

    /// <summary>Null where no clock runs.</summary>
    protected virtual TimeSpan? TimeLeft => null;

    /// <summary>The term of what is said then.</summary>
    protected virtual string NoTimeYet => "";

    /// <summary>The same for when it has run out.</summary>
    protected virtual string EndTerm => "UI/Event/End";

    public override void OnPlaceReady() => CheckStatus();

    /// <summary>Looks whether it is open here and now.</summary>
    public abstract void CheckStatus();

    public abstract void Event_BtnClicked();

    /// <summary>At home, what only sells something waits in the drawer, which tells of its news. Where the player earns something, he wants to see how far he is.</summary>
    public override bool IsOfUse => !Game.InAHomeArea;

    protected override void OnEnabled() => ShowTime();

    protected override void OnUpdate()
    {
        if (++_frames % Clock.Rate == 0) ShowTime();
    }

    /// <summary>Once a second, and whenever it is known to have changed.</summary>
    protected virtual void ShowTime()
    {
        Face.TimeLeft = Time;
        if (TimeLeft <= TimeSpan.Zero) CheckStatus();
    }
}
