namespace Corvalis.Brambleton;

/// <remarks>Taps that something else on the object answers.</remarks>
public sealed partial class Component_OnTapBehavior
{
    public void CustomCall_EggNestTapped()
    {
        Tell<Component_Nest>(nest => nest.UpdateEggVisibility(m_owner.m_tapsLeft));
        Flasher.FlashWhite(m_owner);
    }

    public void CustomCall_NeighborHealerActivate() => CustomCalls.NeighborHealerActivate_Tapped(m_owner);

    /// <summary>Lifts fog, or tells what it asks for.</summary>
    public void CustomCall_FogAreaTapped() => Tell<Component_FogArea>(static fog => fog.Tapped());

    public void CustomCall_FogAreaTapped_CloudDungeon() => Tell<Component_FogArea>(Modal_MysticCloudLock.Show);

    public void CustomCall_KeyTapped_CloudDungeon() => Tell<Component_KeyIndicator>(static key => key.ShowInfoPopup());

    /// <summary>Lets out what is in it, whether there is room or not, and is gone.</summary>
    public void Drop_Loot_CustomLootOnly()
    {
        for (var dropped = m_owner.CustomLootBundle.DropPrefabLoot(); dropped; dropped = m_owner.CustomLootBundle.DropPrefabLoot())
        {
            Flasher.FlashWhite(m_owner);
            Place(dropped);
        }
        if (m_owner.HasCustomLoot) DropLoot_UseLootOrbs(); // finished things travel in a parcel
        m_owner.DestroyDrawnObject();
    }

    void Tell<T>(Action<T> news, string complaint = "") where T : Component
    {
        var part = SceneObject.Get<T>();
        if (part) news(part);
        else if (complaint != "") EngineLog.Error(complaint);
    }
}
