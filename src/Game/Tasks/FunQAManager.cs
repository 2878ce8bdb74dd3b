namespace Corvalis.Brambleton;

/// <summary>The quiz of the week.</summary>
public static partial class FunQAManager
{
    [NotBuilt]
    public static void LoadData() { }
}
