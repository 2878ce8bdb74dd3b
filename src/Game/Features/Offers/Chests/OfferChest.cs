namespace Corvalis.Brambleton;

/// <summary>A chest on the board that offers something for a while, and then is gone. If the player's next pocket money will pay for it,
/// its time only begins once he has that. In a friend's camp it is only a picture.</summary>
public abstract class OfferChest : Component, ICaller
{
    const string Bar = "Prefabs/Plume/InWorld/WorldUI_TimedownMeter_Dupe";

    DateTime bornTime;
    bool allowUpdate;
    int _frames;

    public DrawnObject drawnObject { get; private set; } = null!;

    /// <summary>As text, in words.</summary>
    public string ChestTimeLeft => UIGlobal.GetFormatTime(SecondsLeft);

    public long SecondsLeft => Math.Max(0, (long)(bornTime + keepingTime - Clock.LocalDate).TotalSeconds);

    Vector2? ICaller.Room => new(2.5f, 1.9f);

    protected abstract TimeSpan keepingTime { get; }

    protected abstract OfferPack? Offered { get; }

    /// <summary>Under which its birth is remembered: one chest from the other.</summary>
    protected abstract string BornKey { get; }

    /// <summary>Shows what it offers.</summary>
    public abstract void Event_ChestClicked();

    /// <summary>Whether it waits for the player's pocket money.</summary>
    string WaitKey => KeyOf("wait");

    protected string KeyOf(string prefix) => prefix + drawnObject.Definition.PrefabName + drawnObject.m_guid;

    /// <summary>It was found for the first time.</summary>
    protected virtual void OnBorn() { }

    protected override void OnCreated()
    {
        drawnObject = SceneObject.Get<DrawnObject>()!;
        LanguageManager.Changed += ShowPrice;
    }

    protected override void OnDestroyed() => LanguageManager.Changed -= ShowPrice;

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
        WaitForMoney();
        if (SecondsLeft > 0 && !drawnObject.GetProgressBar()) ShowTimeAndPrice();
    }

    protected override void OnUpdate()
    {
        if (!allowUpdate) return;
        if (++_frames % Clock.Rate == 0 || SecondsLeft == 0) WaitForMoney();
        if (SecondsLeft > 0) return;
        allowUpdate = false;
        drawnObject.DestroyDrawnObject_Immediate();
    }

    /// <summary>As long as he can't pay, it counts as found on the day when he will. Who comes back later than that still has all of its time.</summary>
    void WaitForMoney()
    {
        int days = Offered is { } pack ? VantorSdk.DaysUntilMoney(pack.BillingID) : 0;
        if (days > 0)
        {
            bornTime = Clock.LocalDate.Date.AddDays(days);
            if (!Prefs.HasKey(WaitKey)) Prefs.SetInt(WaitKey, 1);
        }
        else if (Prefs.HasKey(WaitKey))
        {
            bornTime = Clock.LocalDate;
            DateForm.Second.Store(BornKey, bornTime);
            Prefs.DeleteKey(WaitKey);
        }
    }

    /// <summary>It stands among what is the player's own, so it says before the tap that it isn't.</summary>
    void ShowTimeAndPrice()
    {
        drawnObject.AttachProgressBar(Bar).CountDown(clock => (clock.m_duration, clock.m_secondsLeft) = (MathF.Max((float)keepingTime.TotalSeconds, SecondsLeft), SecondsLeft));
        ShowPrice();
    }

    void ShowPrice()
    {
        var bar = drawnObject.GetProgressBar();
        if (bar && Offered is { } pack) bar.Header = UIGlobal.TellPrice(Offer.PriceOf(pack.BillingID));
    }
}
