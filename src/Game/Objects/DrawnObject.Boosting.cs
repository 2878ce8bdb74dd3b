namespace Corvalis.Brambleton;

/// <summary>What a magic craftsman and his gem could help on the island.</summary>
public partial class DrawnObject
{
    public List<DrawnObject>? m_boostPartners;

    [NotBuilt]
    public void CheckBoostCRMatchingDefinition() { }

    [NotBuilt]
    public void SelectSomeOneMatchWR() { }

    [NotBuilt]
    public void ClearBoostMatchsLight() { }

    public bool IsInBoostPartners(DrawnObject obj) => m_boostPartners?.Contains(obj) ?? false;
}
