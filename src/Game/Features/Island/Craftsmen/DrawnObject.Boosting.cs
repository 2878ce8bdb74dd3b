namespace Corvalis.Brambleton;

/// <summary>The magic craftsman of the island, who helps where somebody works, and his gem, which is one more of whatever it is put to.</summary>
public partial class DrawnObject
{
    /// <summary>Those that glow as long as the craftsman or his gem is held.</summary>
    public List<DrawnObject>? m_boostPartners;

    bool IsCraftsmansGem => OriginalDefinition is { IsBoostCR: true };

    /// <summary>The craftsman is taken up: where he could help, it glows.</summary>
    public void SelectSomeOneMatchWR() =>
        Light([.. Builds.Where(static site => site && site.IsCanBuild), .. AllMineList.Where(static mine => mine && mine.IsCanBuild)]);

    public void ClearBoostMatchsLight()
    {
        foreach (var lit in m_boostPartners ?? [])
            if (lit) lit.SceneObject.Get<Component_LightFlash>()!.IsOn = false;
        m_boostPartners = null;
    }

    public bool IsInBoostPartners(DrawnObject obj) => m_boostPartners?.Contains(obj) ?? false;

    /// <summary>The gem takes on the kind that it merges with.</summary>
    public void CheckBoostCRMatchingDefinition()
    {
        if (!IsCraftsmansGem || m_matchPartners.Count == 0) return;
        var kind = m_matchPartners[0].Definition;
        if (kind != OriginalDefinition && kind.m_locKey_Chain != OriginalDefinition!.m_locKey_Chain) Definition = kind;
    }

    /// <summary>While the gem is held over something, it already is of that kind.</summary>
    void TakeKindOf(MetaCell target)
    {
        if (!IsCraftsmansGem) return;
        var (gem, below) = (OriginalDefinition!, target.Anchor.Occupant);
        bool isMergeable = below && below.OriginalDefinition is { Matchable: true } kind && kind.m_locKey_Chain != gem.m_locKey_Chain && kind.IsSameSize(gem);
        Definition = isMergeable ? below!.Definition : gem;
    }

    void Light(List<DrawnObject> partners)
    {
        m_boostPartners = partners;
        foreach (var partner in partners)
        {
            var light = partner.SceneObject.Get<Component_LightFlash>();
            if (light) light.IsOn = true;
            else partner.SceneObject.Add<Component_LightFlash>();
        }
    }
}
