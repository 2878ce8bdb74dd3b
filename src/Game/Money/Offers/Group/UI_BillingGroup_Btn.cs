using static Corvalis.Brambleton.UIPanel_BillingGroup;

namespace Corvalis.Brambleton;

/// <summary>The button that several offers share: it is there as long as one of them is open. Each of them is a property, in its own file.</summary>
public sealed partial class UI_BillingGroup_Btn() : OfferButton(order: 170, "1f3f7-fe0f", "HUD/Offers", HudPlace.Everywhere)
{
    /// <summary>Preference: how often they have shown themselves.</summary>
    internal const string PushesToday = "BG_DP";

    const int PushesOfADay = 2;
    const double FirstMinute = 60;

    /// <summary>By their rank: the first one that is open is shown first.</summary>
    public IReadOnlyList<UI_BillingGroup_Btn_Item> BillingGroupBtnItems => field ??= [.. typeof(UI_BillingGroup_Btn).GetProperties()
        .Where(static property => property.PropertyType.IsAssignableTo(typeof(UI_BillingGroup_Btn_Item)))
        .Select(property => (UI_BillingGroup_Btn_Item)property.GetValue(this)!)
        .OrderByDescending(static item => item.Rank)];

    /// <summary>Whether the common panel may open by itself now.</summary>
    /// <param name="Count">Whether that counts among those of the day.</param>
    public static bool ShouldPushedToday(out bool Count)
    {
        var button = CommonUISystem.Instance.mainPanel.BillingGroupBtn;
        bool isFree = button.BillingGroupBtnItems.Any(static item => item.IsPushedAtStart) && Clock.Uptime < FirstMinute;
        Count = !isFree;
        return button.isOpen() && (isFree || Prefs.GetInt(PushesToday) < PushesOfADay);
    }

    internal static Turn Greeting => new(Moment.Price, ShowItself) { Rank = 150, IsDue = static () => ShouldPushedToday(out _) };

    static void ShowItself()
    {
        ShouldPushedToday(out bool counts);
        if (counts) Prefs.SetInt(PushesToday, Prefs.GetInt(PushesToday) + 1);
        UIManager.Instance.OpenUIPanel(UIPanel_BillingGroup.Path);
    }

    public override void CheckStatus()
    {
        foreach (var item in BillingGroupBtnItems) item.Check();
        SceneObject.Active = isOpen();
        if (SceneObject.Active) UpdatePip();
    }

    /// <summary>Some of them have other dates each month.</summary>
    internal void AskAgain()
    {
        foreach (var item in BillingGroupBtnItems) item.AskAgain();
    }

    public bool isOpen() => Game.InAHomeArea && BillingGroupBtnItems.Any(static item => item.IsOpen());

    public void UpdatePip() => Face.News = BillingGroupBtnItems.Count(static item => item.HasGift);

    public bool ItemBtnPip(BillingGroupType groupType) => BillingGroupBtnItems.FirstOrDefault(item => item.BillingGroupType == groupType)?.ShouldShowPip() ?? false;

    public override void Event_BtnClicked() => UIManager.Instance.OpenUIPanel(UIPanel_BillingGroup.Path);
}

/// <summary>One of the offers that share a button. It lives as long as the HUD, knows whether it is open, and makes its page.</summary>
/// <param name="rank">Higher ones stand first.</param>
/// <param name="name">The term on its tab.</param>
public abstract class UI_BillingGroup_Btn_Item(BillingGroupType kind, int rank, string picture, string name)
{
    bool _hasStarted;

    public BillingGroupType BillingGroupType => kind;

    public int Rank => rank;

    /// <summary>Whether it may show itself in the first minute of a run, however often it has done so today.</summary>
    public virtual bool IsPushedAtStart => false;

    /// <summary>Whether something of it is his already, and waits: that is said from afar.</summary>
    public virtual bool HasGift => false;

    /// <summary>Whether there is something new in it, which its tab says.</summary>
    public virtual bool ShouldShowPip() => false;

    /// <summary>Reads what it offers, once on each day of a run.</summary>
    public virtual void AStart() { }

    /// <summary>Asked often: also each second while the panel is open.</summary>
    public abstract bool IsOpen();

    /// <summary>Called when a place is ready.</summary>
    public virtual void CheckStatus() { }

    public abstract UI_BillingGroup_Item MakePage();

    /// <summary>Seasons may give it another name.</summary>
    public virtual UITab MakeTab() => new(picture, name);

    internal void AskAgain() => _hasStarted = false;

    internal void Check()
    {
        if (!_hasStarted) AStart();
        _hasStarted = true;
        CheckStatus();
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_BillingGroup_Btn BillingGroupBtn { get; } = new();
}
