namespace Corvalis.Brambleton;

/// <summary>Says what an effect covers, and what covers it.</summary>
public sealed class Component_ParticleSortingLayer : Component
{
    /// <summary>A layer of the renderers.</summary>
    public int m_sortingLayer;

    public int m_orderInLayer;

    protected override void OnStarted()
    {
        foreach (var system in SceneObject.GetAll<EffectRenderer>(inactive: true)) (system.Layer, system.Order) = (m_sortingLayer, m_orderInLayer);
    }
}
