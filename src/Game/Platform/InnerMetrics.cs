namespace Corvalis.Brambleton;

/// <summary>What the player has bought, spent and watched so far.</summary>
public static partial class InnerMetrics
{
    static SaveData_InnerMetrics m_data = new();

    public static int GemsSpent
    {
        get => m_data.GemsSpent;
        set => m_data.GemsSpent = value;
    }

    /// <param name="data">Null for a new player.</param>
    public static void Init(SaveData_InnerMetrics? data) => m_data = data ?? new();

    public static SaveData_InnerMetrics GetSaveDataObject() => m_data;
}
