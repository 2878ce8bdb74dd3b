/*
 * Grows a monument one step along its chain by monster labour. OnStarted sets how much work this
 * level needs and looks up the successor; a confirmed tap sends monsters, and OnUpdate swaps the
 * object once the work is done.
 */
namespace Corvalis.Brambleton;

/// <summary>A monument that everybody works on. When enough is done, it is the next of its chain.</summary>
public sealed class GlimmerholdMonument : Component
{
    public const string K_CHAIN_NAME = "Glimmerhold Monuments";

    static readonly float[] WorkRequiredPerLevel = [0, 10, 100, 200, 400, 1000, 2000, 3500, 5000, 7500, 10000, 15000, 25000, 50000];

    DrawnObject m_owner = null!;
    WorkableOn m_workComponent = null!;
    MatchObjectDefinition? m_nextMonumentDef;

    public bool HasNextMonument => m_nextMonumentDef is not null;

    public void Tapped() => UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
        Terms.Find("UI/Monument/Title"), Terms.Find("UI/Monument/Body"), Terms.Find("UI/Monument/Send"), Terms.Find("Script/Button_Cancel"),
        Event_SendConfirmed, null, null, closeWithExternalTap: true, obscureScreen: true));

    protected override void OnStarted()
    {
        m_owner = SceneObject.Get<DrawnObject>()!;
        m_workComponent = SceneObject.Get<WorkableOn>()!;
        // The clamp keeps odd levels inside the table: level 3 needs 200, and level 20 falls back
        // to the last entry, 50000.
        m_workComponent.Init(WorkRequiredPerLevel[Math.Clamp(m_owner.Definition.ItemLevel, 0, WorkRequiredPerLevel.Length - 1)]);
        // Null if the chain is unknown or the position lies past its end; then no replacement ever
        // happens.
        m_nextMonumentDef = DiscoveryChain.GetChainsListByChainName(K_CHAIN_NAME)?.ElementAtOrDefault(m_owner.Definition.ChainPosition);
    }

    protected override void OnUpdate()
    {
        if (!m_workComponent.Done || m_nextMonumentDef is not { } next) return;
        IsOn = false; // it is still there while it fades
        m_owner.DestroyAndReplaceWith(next, wasConstructed: false);
    }

    void Event_SendConfirmed() => Monster.SendAllAvailableToWorkOn(m_owner);
}
