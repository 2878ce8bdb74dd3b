namespace Corvalis.Brambleton;

/// <summary>The base of feature systems that are called once to set themselves up.</summary>
public abstract class SystemBase : Component
{
    protected bool isInit;

    public abstract void InitSystem();
}
