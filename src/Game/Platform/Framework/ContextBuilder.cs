namespace Corvalis.Module.Core;

/// <summary>Fills contexts in one long sentence.</summary>
public sealed class ContextBuilder
{
    string _name = "";

    public static ContextBuilder Create() => new();

    /// <summary>What follows goes into this one. If it exists, it is added to.</summary>
    public ContextBuilder BeginContext(string name)
    {
        _name = name;
        Context.GetInstance().CreateContext(name);
        return this;
    }

    public ContextBuilder PutData(string key, object? value, bool updateIfExists = false)
    {
        Context.GetInstance().PutData(_name, key, value, updateIfExists);
        return this;
    }
}
