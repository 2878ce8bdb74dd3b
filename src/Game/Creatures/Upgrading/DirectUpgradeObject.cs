/*
 * Lets a board object turn into the next of its chain for premium currency. A tap toggles a button
 * over the object; clicking it opens the confirmation dialog, whose answer comes back to Confirm
 * or HideButton. Confirm plays the effects and starts UpgradeLater, which waits, pays through
 * Deal.Buy and has Upgrade replace the object. While _isTempleUpgrading is set, further clicks and
 * confirmations are ignored.
 */
namespace Corvalis.Brambleton;

/// <summary>Becomes the next of its chain for dew, if the player wants it to.</summary>
public sealed class DirectUpgradeObject : Component
{
    Component_Plume_DirectUpgrade m_directUpgradeUI = null!;
    DrawnObject _owner = null!;
    bool _isTempleUpgrading;

    /// <summary>
    /// Read anew from the owner at each use, so button, dialog and payment each take the strength
    /// of their own moment.
    /// </summary>
    int Cost => (int)_owner.Strength;

    public Component_Plume_DirectUpgrade GetDirectUpgradeUI() => m_directUpgradeUI;

    /// <summary>Shows the button with its price, or hides it.</summary>
    public void Toggle()
    {
        var button = m_directUpgradeUI.SceneObject;
        // The price is written only when the button is about to appear, so that it is up to date
        // each time.
        if (!button.Active) m_directUpgradeUI.Init(Cost);
        button.Active = !button.Active;
    }

    public void OnUpgradeClicked()
    {
        // The last of a chain has no next one, so its button opens nothing.
        if (_isTempleUpgrading || DiscoveryChain.GetNextAfter(_owner.Definition) is not { } next) return;
        var spawner = next.SpawnDefinition;
        var bonus = MatchObjectDefinition.GetDefinition(spawner?.SpawnNearby_LootTable?.GetDefaultLootPrefab());
        // The least that the next object's spawner yields: 3 charges with a minimum of 2 per pulse
        // make 6. Without a spawner it is 0, which hides the bonus row in the dialog.
        int bonusQuantity = spawner is null ? 0 : spawner.SpawnCycleCharges * spawner.SpawnCountPerPulse.Min;
        UIManager.Instance.OpenUIPanel(new UpgradeConfirmationDefinition(_owner.Definition, next, bonus, bonusQuantity, Cost)
        {
            ConfirmCallback = Confirm,
            CloseCallback = HideButton,
        });
    }

    protected override void OnStarted()
    {
        _owner = SceneObject.Get<DrawnObject>()!;
        m_directUpgradeUI = new SceneObject("WorldUI_DirectUpgrade", _owner.m_root).Add<Component_Plume_DirectUpgrade>(it => it.SetTarget(this));
        HideButton();
    }

    void Confirm()
    {
        // The dialog may be answered late, when this component is gone or an upgrade already runs.
        if (!this || _isTempleUpgrading) return;
        // Checked before light and sound start, since the payment itself only comes after the
        // wait.
        if (!Currencies.CanAfford(CurrencyID.Premium, Cost))
        {
            Currencies.ShowNotEnoughPremiumCurrency();
            return;
        }
        EffectRenderer.Play("TempleFX", _owner.DrawnObjectPosition2D);
        _owner.PlaySound(static audio => audio.SFX_TempleUpgrade);
        HideButton();
        StartRoutine(UpgradeLater());
    }

    /// <summary>The dew is taken when the light has done its work, together with what it is for.</summary>
    IEnumerator<Wait?> UpgradeLater()
    {
        const float SecondsOfLight = 3;
        // Set before the wait, so that a second confirmation during those three seconds is turned
        // away.
        _isTempleUpgrading = true;
        yield return Wait.Seconds(SecondsOfLight);
        // Kept in a local, so that the sum paid and the sum that Upgrade records are the same.
        int cost = Cost;
        // If the purchase fails the flag drops to false, and the player can try again.
        _isTempleUpgrading = Deal.Buy(CurrencyID.Premium, cost, EnumEconSpendType.UPGRADE_ZEN_TEMPLE, () => Upgrade(cost), _owner.Definition);
    }

    void Upgrade(int cost)
    {
        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.UpgradeBuilding, cost);
        var grown = _owner.DestroyAndReplaceWith(DiscoveryChain.GetNextAfter(_owner.Definition), wasConstructed: false);
        if (!grown) return;
        EffectRenderer.Play("ParticleRoot_OpenChest2", grown.Position2D);
        EffectRenderer.Play("ParticleRoot_EarthImpact", grown.Position2D);
        grown.PlaySound(static audio => audio.SFX_StarImpact);
        OrrinTween.ShakeCamera_VerticalImpact();
    }

    void HideButton()
    {
        // Also serves as the dialog's close callback, which can come after this component is gone.
        if (this) m_directUpgradeUI.SceneObject.Active = false;
    }
}

/// <summary>The button over it, with its price.</summary>
public sealed class Component_Plume_DirectUpgrade : Component
{
    static readonly Vector3 _offset = new(0, 1, 0);

    WordsRenderer UpgradeCost = null!;
    DirectUpgradeObject _target = null!;

    public void Init(int upgradeCost) => UpgradeCost.Text = $"{upgradeCost}";

    public void SetTarget(DirectUpgradeObject target) => _target = target;

    public void OnUpgradeClicked() => _target.OnUpgradeClicked();

    protected override void OnCreated()
    {
        // Runs before Init can be of use, because the text that Init writes to is made here.
        SceneObject.LocalPosition = _offset;
        WorldButton.Create(SceneObject, default, "1f4a7", Tokens.Yellow, OnUpgradeClicked);
        UpgradeCost = new SceneObject("Cost", SceneObject) { LocalPosition = new(0, -.4f, -.2f) }
            .Add<WordsRenderer>(static it => (it.Layer, it.Style) = (BoardLayer.Texts, new(Tokens.Small, Tokens.White, Tokens.Ink)));
    }
}

public sealed partial class Component_OnTapBehavior
{
    public void CustomCall_DirectUpgrade()
    {
        var upgrade = m_owner.SceneObject.Get<DirectUpgradeObject>();
        if (upgrade) upgrade.Toggle();
    }
}
