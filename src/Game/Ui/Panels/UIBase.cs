namespace Corvalis.Brambleton;

/// <summary>The base of whatever is made from a template of the interface.</summary>
public abstract class UIBase : Component
{
    public bool IsInit { get; protected set; }

    /// <summary>The path that it was opened by.</summary>
    public string prefabName { get; private set; } = "";

    /// <summary>Runs once, before it is shown for the first time.</summary>
    public virtual void InitPanel() { }

    /// <summary>Runs when it is shown after it was opened, but not when it only comes back from behind another panel.</summary>
    public virtual void OnRefresh() { }

    public virtual void SetUIInfo(string path) => prefabName = path;

    /// <returns>Whether it had still to be done.</returns>
    internal bool SetUp()
    {
        if (IsInit) return false;
        IsInit = true;
        InitPanel();
        return true;
    }
}
