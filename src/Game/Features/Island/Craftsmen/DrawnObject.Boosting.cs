namespace Corvalis.Brambleton;

/// <summary>The magic craftsman of the island helps where somebody works.</summary>
public partial class DrawnObject
{
    /// <summary>Those that glow as long as the craftsman or his gem is held.</summary>
    public List<DrawnObject>? m_boostPartners;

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
