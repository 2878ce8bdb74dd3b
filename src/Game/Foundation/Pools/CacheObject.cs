namespace Corvalis.Brambleton;

/// <summary>A copy of a template, or rather that part of it that is wanted.</summary>
sealed class CacheObject<T> where T : Component
{
    public readonly T? component;

    public CacheObject(string templateName)
    {
        var root = Globals.CreateFromPrefab(templateName);
        if (root) component = root.GetAll<T>(inactive: true).FirstOrDefault();
    }

    /// <summary>Whether somebody has it.</summary>
    public bool IsUsed { get; set; }
}
