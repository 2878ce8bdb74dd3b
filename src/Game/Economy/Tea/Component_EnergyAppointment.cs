using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Says below the tea when the next cup is ready, and pours it. Nothing stands there while the pot is full.</summary>
/// <param name="isLevelUI">Whether it says so when the pot is full.</param>
public sealed class Component_EnergyAppointment : UIAssembly
{
    readonly UILabel _words = Label("", Small, Tints.Rgb(0xFFEFB8));
    readonly bool isLevelUI;
    int _shown = -1;
    bool _hasLooked;

    public Component_EnergyAppointment(bool isLevelUI = false)
    {
        this.isLevelUI = isLevelUI;
        Whole = new Surface(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(16, 0, 16, 2), _words) { IsSolid = false };
        Whole.SceneObject.Active = false;
    }

    /// <summary>Looks anew what has become ready meanwhile.</summary>
    public void SyncTimer() => _hasLooked = false;

    /// <summary>A developer has changed the time.</summary>
    public void Cheat_ApptChanged() => SyncTimer();

    protected override void OnPaused(bool isPaused)
    {
        if (!isPaused) SyncTimer();
    }

    /// <summary>Looks once a second.</summary>
    protected override void OnUpdate()
    {
        if (Game.GameState != GameStateID.InLevel || (_hasLooked && Clock.Frame % Clock.Rate != 0)) return;
        bool isDue = Currencies.s_nextEnergyTime is not { Going: true };
        if (!_hasLooked || isDue) Currencies.UpdateEnergyFromAppointment();
        _hasLooked = true;
        bool isFull = Currencies.IsFull(CurrencyID.Energy);
        if (isFull) Currencies.ResetEnergyFromFullEnergy();
        int left = isFull ? -1 : Currencies.s_nextEnergyTime!.SecondsLeft;
        if (left == _shown && Whole.SceneObject.Active == (isLevelUI || !isFull)) return;
        _shown = left;
        _words.Text = isFull ? Terms.Find("HUD/Full") : UIGlobal.GetFormatCountDownTime_Two(left);
        Whole.SceneObject.Active = isLevelUI || !isFull;
    }
}
