/*
 * Counts down the work left on a site and puts the finished object in its place. Time runs only
 * through AddProgress, which whoever builds here must keep calling; OnUpdate merely shows the
 * progress and notices when the calls stop. Paying for a speed-up moves the timer on to its last
 * second, and the next work done finishes the site in the usual way. Target, time left and price
 * travel with the save.
 */
namespace Corvalis.Brambleton;

/// <summary>A site on which creatures build. Nothing gets done there without them.</summary>
public sealed class Component_Constructible : Component, ISavedPart
{
    /// <summary>
    /// AddProgress sets the count to 0 and each update adds 1: the bar still shows at 1 and 2, and
    /// goes at 3 if no work came between.
    /// </summary>
    const int FramesUntilIdle = 3;

    DrawnObject m_foundation = null!;
    MatchObjectDefinition? m_targetDefinition;
    Timer m_timeLeft = new();
    Component_ProgressMeter? m_progressMeter;
    int m_updatesSinceLastProgress;
    int m_speedUpCost = 99;
    bool m_spedUp;

    public bool Done { get; private set; }

    /// <summary>What it becomes.</summary>
    public MatchObjectDefinition? Target => m_targetDefinition;

    /// <param name="target">What is built here.</param>
    /// <param name="seconds">Of work.</param>
    public void Init(MatchObjectDefinition? target, float seconds, int speedUpCost)
    {
        (m_targetDefinition, m_speedUpCost) = (target, speedUpCost);
        m_timeLeft.Set(seconds);
    }

    /// <summary>
    /// Each call takes off its own seconds, so two builders giving .02 each in a frame take off
    /// .04.
    /// </summary>
    public void AddProgress(float secondsOfProgress)
    {
        // Another builder may still call in the frame in which the site was finished; it must not
        // be replaced twice.
        if (Done) return;
        m_updatesSinceLastProgress = 0;
        // The bar comes with the first work, and again when work resumes after a break.
        if (!m_progressMeter)
        {
            m_progressMeter = m_foundation.AttachProgressBar("Prefabs/Plume/InWorld/WorldUI_Slider_Build");
            // Once paid for, a new bar gets no button, so the speed-up isn't offered again.
            if (!m_spedUp) m_progressMeter.TryInitSpeedUpButton(Event_SpeedUpClicked);
        }
        if (m_timeLeft.IsUpdateDone(secondsOfProgress)) Finish();
    }

    public void Event_SpeedUpClicked() => UIManager.Instance.OpenUIPanel(ModalDialogDefinition.Presets.PurchaseConfirmation(
        ScriptLocalization.Get("Script/Dialog_SpeedUpConstruction_Title"), ScriptLocalization.Get("Script/Dialog_SpeedUpConstruction_Body"),
        CurrencyID.Premium, m_speedUpCost, obscureScreen: true, focalObject: null, showSpinningRaysForFocalObject: false,
        Event_SpeedUpConfirmed, eventCancelled: null));

    /// <summary>The last second is left to the builders.</summary>
    public void Event_SpeedUpConfirmed()
    {
        // The dialog can stay open while building goes on, so by now the site may be gone,
        // finished or already paid for. Checked before any money is taken.
        if (!this || Done || m_spedUp) return;
        if (!Deal.Buy(CurrencyID.Premium, m_speedUpCost, EnumEconSpendType.SPEEDUP, HurryUp, m_foundation.Definition)) Currencies.ShowNotEnoughPremiumCurrency();
    }

    /// <returns>Null when nobody has said what is built here.</returns>
    public SaveData_Constructible? GetSaveDataObject()
    {
        // The record then holds no site data, and RestoreFrom passes over it.
        if (m_targetDefinition is null)
        {
            EngineLog.Error($"SaveData_Constructible GetSaveDataObject error, match obj def is null, {m_foundation}");
            return null;
        }
        return new() { m_targetPrefabName = m_targetDefinition.PrefabName, m_timeLeft = m_timeLeft.GetSaveDataObject(), m_speedUpCost = m_speedUpCost };
    }

    public void InitFromSaveData(SaveData_Constructible data)
    {
        // Without a name the target stays as it was, while time and price are still restored.
        if (string.IsNullOrEmpty(data.m_targetPrefabName)) EngineLog.Error("Component_Constructible InitFromSaveData error, data.m_targetPrefabName is null");
        else m_targetDefinition = MatchObjectDefinition.GetDefinition(data.m_targetPrefabName);
        if (data.m_timeLeft is { } left) m_timeLeft = new(left);
        m_speedUpCost = data.m_speedUpCost;
    }

    public void SaveTo(SaveData_DrawnObject record) => record.m_constructibleData = GetSaveDataObject();

    public void RestoreFrom(SaveData_DrawnObject record)
    {
        if (record.m_constructibleData is { } site) InitFromSaveData(site);
    }

    protected override void OnCreated() => m_foundation = SceneObject.Get<DrawnObject>()!;

    protected override void OnUpdate()
    {
        m_updatesSinceLastProgress++;
        if (!m_progressMeter) return;
        if (m_updatesSinceLastProgress < FramesUntilIdle) m_progressMeter.Value = m_timeLeft.PercentElapsed;
        else RemoveBar();
    }

    void HurryUp()
    {
        const float LastSecond = 1;
        // Set before the work goes on, since AddProgress and Finish both read it.
        m_spedUp = true;
        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.UpgradeBuilding, m_speedUpCost);
        if (m_progressMeter) m_progressMeter.ActivateSpeedUp();
        EffectRenderer.Play("ParticleRoot_SpeedUp", m_foundation.DrawnObjectPosition2D);
        m_foundation.PlaySound(static audio => audio.SFX_SpeedUpBuild);
        m_timeLeft.TimeTravelTo(LastSecond);
    }

    void Finish()
    {
        // Set before the replacement, so that an AddProgress call set off by it returns at once.
        Done = true;
        RemoveBar();
        m_foundation.PlaySound(static audio => audio.SFX_BuildingFinished);
        m_foundation.DestroyAndReplaceWith(m_targetDefinition, wasConstructed: true);
        if (m_spedUp) OrrinTween.ShakeCamera_VerticalImpact();
    }

    void RemoveBar()
    {
        m_foundation.DetachProgressBar();
        // Forgetting the bar is what lets AddProgress attach a new one.
        m_progressMeter = null;
    }
}
