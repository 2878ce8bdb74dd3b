namespace Corvalis.Brambleton;

public static partial class BattlePassActivity
{
    /// <summary>Whether the golden pass is bought.</summary>
    [NotBuilt]
    public static bool m_isPayGoldPass => false;

    /// <summary>Whether the golden pass is bought, with all that it brings on top.</summary>
    [NotBuilt]
    public static bool m_isPayGoldPass_Vip => false;
}
