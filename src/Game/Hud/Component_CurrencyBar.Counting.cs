namespace Corvalis.Brambleton;

public sealed partial class Component_CurrencyBar
{
    /// <summary>In each frame it goes this part of the way: gains are to be enjoyed, prices are not.</summary>
    const int PartUp = 25, PartDown = 5;

    int m_previousMax;
    int currentSelfCount = -1;
    int currentParticle;

    /// <summary>Whether it sparkles while it counts.</summary>
    public bool ShowParticle { get; set; } = true;

    /// <summary>For a while it costs nothing, and nobody counts.</summary>
    public bool IsEndless
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            RefreshInfo();
        }
    }

    /// <summary>The most effects that play on it at a time. Each is a whole burst: more would hide the number.</summary>
    public int ParticleMaxCount { get; init; } = 3;

    protected override void OnUpdate()
    {
        if (Game.GameState != GameStateID.InLevel || !Currencies.currentShowCountDict.ContainsKey(m_currencyType)) return;
        Update_Fill(forceUpdate: Update_NumberLabel());
        m_previousMax = MaxValue;
    }

    /// <summary>Shows at once how far the count is, and a new cap.</summary>
    public void RefreshInfo()
    {
        if (!Currencies.currentShowCountDict.TryGetValue(m_currencyType, out int shown)) return;
        m_previousMax = MaxValue;
        Write(shown);
        Update_Fill(forceUpdate: true);
    }

    /// <summary>Tea takes the player to the levels: while everybody sleeps at home it says so, and without a cup it doesn't.</summary>
    public void showAnim()
    {
        if (m_currencyType != CurrencyID.Energy) return;
        var hud = CommonUISystem.Instance.mainPanel;
        if (CurrencyAmount < 1) hud.Headline_DragonsAsleep_WorldMapArrowReminder.HideImmediate();
        else if (Monster.AllMonstersAlseep) hud.PointToLevels();
    }

    public void Update_Fill(bool forceUpdate)
    {
        if (!Currencies.currentShowCountDict.TryGetValue(m_currencyType, out int shown)) return;
        int cap = MaxValue;
        if (!forceUpdate && shown == CurrencyAmount && cap == m_previousMax) return;
        if (shown < 0) EngineLog.Error($"Error in {Name}: amount ({shown}) is negative.");
        maxObject.Text = ShowsCap && !IsEndless && shown >= cap ? Terms.Find("HUD/Full") : "";
        if (ShowsCap) Write(shown);
        _fill = shown >= cap ? 1 : MathF.Max(0, (float)shown / cap);
        Repaint();
    }

    /// <returns>Whether it has counted on.</returns>
    public bool Update_NumberLabel()
    {
        if (!UpdateNumIncrementally_FromTo(m_currencyType, CurrencyAmount)) return false;
        Sparkle();
        if (AudioManager.Exists) AudioManager.Instance.PlayAtGui(AudioManager.Instance.CurrencyHitUI_SFX.GetValueOrDefault(m_currencyType), Icon);
        if (!Tween.IsRunning(Icon)) OrrinTween.PunchScale(Icon, $"Punch {m_currencyType}", 1, .25f);
        return true;
    }

    bool UpdateNumIncrementally_FromTo(CurrencyID currencyID, int toAmount)
    {
        if (!Currencies.currentShowCountDict.TryGetValue(currencyID, out int shown)) return false;
        int gap = toAmount - shown;
        if (gap == 0)
        {
            if (currentSelfCount == toAmount) return false;
            Write(toAmount);
            Update_Fill(forceUpdate: true);
            return false;
        }
        shown += Math.Sign(gap) * Math.Max(1, Math.Abs(gap) / (gap > 0 ? PartUp : PartDown));
        Currencies.currentShowCountDict[currencyID] = shown;
        Write(shown);
        if (shown == toAmount) showAnim();
        return true;
    }

    void Write(int shown)
    {
        currentSelfCount = shown;
        int most = Math.Max(shown, ShowsCap ? MaxValue : CurrencyAmount);
        _longest = ShowsCap ? $"{most}/{MaxValue}" : $"{most:n0}";
        m_valueLabel.Text = IsEndless ? "∞" : ShowsCap ? $"{shown}/{MaxValue}" : $"{shown:n0}";
    }

    void Sparkle()
    {
        if (currentParticle >= ParticleMaxCount || !ShowParticle || CommonUISystem.Instance.mainPanel.IsMainPanelHide) return;
        if (PrefabDB.GetCurrencyHitUIParticles(m_currencyType) is not { } template) return;
        currentParticle++;
        UIEffect.Play(template, Icon, ended: () => currentParticle--);
    }
}
