namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>Seconds after a hit until its meter goes away.</summary>
    public const float k_secondsToTimeoutHPMeter = 6;

    public float HP;

    /// <summary>It had no hit points left.</summary>
    public bool Killed;

    /// <returns>Whether it dies of it.</returns>
    [NotBuilt]
    public bool DoDamage(float amount) => false;

    /// <returns>Whether it dies of it.</returns>
    [NotBuilt]
    public bool UpdateHP(float delta) => false;

    [NotBuilt]
    public void TryShowHealthMeter() { }

    [NotBuilt]
    public void UpdateHealthMeter() { }

    [NotBuilt]
    public virtual void DieFromNoHP() { }
}
