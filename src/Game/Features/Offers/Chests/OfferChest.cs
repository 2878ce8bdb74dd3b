namespace Corvalis.Brambleton;

/// <summary>A chest on the board that offers something for a while, and then is gone. In a friend's camp it is only a picture.</summary>
public abstract class OfferChest : Component
{
    const string Bar = "Prefabs/Plume/InWorld/WorldUI_TimedownMeter_Dupe";

    DateTime bornTime;
    bool allowUpdate;

    public DrawnObject drawnObject { get; private set; } = null!;

    /// <summary>As text, in words.</summary>
    public string ChestTimeLeft => UIGlobal.GetFormatTime(SecondsLeft);

    public long SecondsLeft => Math.Max(0, (long)(bornTime + keepingTime - Clock.LocalDate).TotalSeconds);

    protected abstract TimeSpan keepingTime { get; }

    protected abstract OfferPack? Offered { get; }

    /// <summary>Under which its birth is remembered: one chest from the other.</summary>
    protected abstract string BornKey { get; }

    /// <summary>Shows what it offers.</summary>
    public abstract void Event_ChestClicked();

    protected string KeyOf(string prefix) => prefix + drawnObject.Definition.PrefabName + drawnObject.m_guid;

    /// <summary>It was found for the first time.</summary>
    protected virtual void OnBorn() { }

    protected override void OnCreated() => drawnObject = SceneObject.Get<DrawnObject>()!;

    protected override void OnStarted()
    {
        if (Game.GameState == GameStateID.InFriendCamp || !drawnObject.OnAnyCell()) return;
        if (!Prefs.HasKey(BornKey))
        {
            DateForm.Second.Store(BornKey, Clock.LocalDate);
            OnBorn();
        }
        bornTime = DateForm.Second.Past(BornKey, Clock.LocalDate) ?? default;
        allowUpdate = true;
        if (SecondsLeft > 0 && !drawnObject.GetProgressBar()) ShowTimeAndPrice();
    }

    protected override void OnUpdate()
    {
        if (!allowUpdate || SecondsLeft > 0) return;
        allowUpdate = false;
        drawnObject.DestroyDrawnObject_Immediate();
    }

    /// <summary>It stands among what is the player's own, so it says before the tap that it isn't.</summary>
    void ShowTimeAndPrice()
    {
        var bar = drawnObject.AttachProgressBar(Bar).CountDown(clock => (clock.m_duration, clock.m_secondsLeft) = ((float)keepingTime.TotalSeconds, SecondsLeft));
        if (Offered is { } pack) bar.Header = UIGlobal.TellPrice(Offer.PriceOf(pack.BillingID));
    }
}
