/*
 * Runs a tap from start to end. Tap drops the loot, shows sound and particles, calls the special
 * function if there is one, and then rewards the tap only if m_tapBehaviorSuccess still holds.
 * Last it checks whether the object is used up. Owner and definition are fetched in OnCreated, so
 * Tap needs an object with a DrawnObject whose definition has a tap behavior.
 */
namespace Corvalis.Brambleton;

/// <summary>Does what a tap on its object does.</summary>
public sealed partial class Component_OnTapBehavior : Component
{
    DrawnObject m_owner = null!;
    OnTapBehaviorDefinition m_behavior = null!;

    /// <summary>Whether everything found room.</summary>
    bool m_tapBehaviorSuccess = true;

    /// <summary>The special call of an exact name; null when there is none, which is reported.</summary>
    public static Action<Component_OnTapBehavior>? FindCall(string name)
    {
        // The empty list asks for a public method without parameters. The delegate is not bound to
        // an instance; the component to act on is passed with each call.
        var call = typeof(Component_OnTapBehavior).GetMethod(name, []);
        if (call is null) EngineLog.Error($"There is no tap script {name}.");
        return call?.CreateDelegate<Action<Component_OnTapBehavior>>();
    }

    public void Tap()
    {
        // A full board leaves this false, and without the reset the next tap would count as failed
        // too.
        m_tapBehaviorSuccess = true;
        if (m_behavior.CreateOnTap is { } loot) DropLoot(loot);
        ShowTap();
        m_behavior.Event_CustomTapFunction?.Invoke(this);
        if (m_tapBehaviorSuccess) Succeed();
        CheckForDoneWithAllTaps();
    }

    protected override void OnCreated()
    {
        m_owner = SceneObject.Get<DrawnObject>()!;
        m_behavior = m_owner.Definition.TapBehavior!;
    }

    void DropLoot(LootTable loot)
    {
        // Drawn anew for each tap, even when leftovers in the object mean that the number goes
        // unused.
        int count = m_behavior.CreationCount_Range.Random();
        if (m_behavior.UseLootOrb) DropLoot_UseLootOrbs(loot, count);
        else DropLoot_NotInOrbs(loot, count);
        if (!m_owner.Definition.IsLeafActivityPoint && !m_owner.Definition.IsLeafActivityBuild) Game.SaveLevelOrCamp(.3f);
    }

    void ShowTap()
    {
        if (AudioManager.Exists)
        {
            // An object's own sound plays even where the place has its own show; the definition's
            // sound and the particles then stay away.
            if (m_owner.OnTapAudioOverride is { } own)
                AudioManager.Instance.PlayAt(AudioManager.Instance.GetClipByVariableName(own), m_owner.DrawnObjectPosition2D);
            else if (!HasOwnShow)
                AudioManager.Instance.PlayAt(m_behavior.AudioClip?.AudioClip, m_owner.DrawnObjectPosition2D);
        }
        if (m_behavior.OnTapParticles != "" && !HasOwnShow) EffectRenderer.Play(m_behavior.OnTapParticles, m_owner.DrawnObjectPosition2D);
    }

    bool HasOwnShow => Game.Place.HasOwnShow(m_owner);

    void Succeed()
    {
        if (!m_owner) return; // a castle has taken it
        if (!HasOwnShow) GameActionHandler.RegisterAction(GameActionTypeID.Activate, m_owner);
        if (m_owner.HasCategory(CategoryID.LifeOrbs)) Component_LifeParticle.Follow(m_owner);
        // The jitter is only for objects that can be tapped again.
        if (m_owner.m_tapsLeft > 0) ObjectAnim.PlayTapBehaviorJitter(m_owner);
        if (m_owner.m_tapVisualizer) m_owner.m_tapVisualizer.TapAmountChanged();
    }

    void CheckForDoneWithAllTaps()
    {
        // A refund has already raised the count here. If the last tap meets a full board, 0
        // becomes 1, this returns, and the object lives on with its leftovers.
        if (m_owner.m_tapsLeft >= 1 || m_owner.Definition.InfiniteTaps) return;
        if (m_owner.HasCategory(CategoryID.IntegralCategories)) GameActionHandler.RegisterGain(GameActionTypeID.Activate, m_owner);
        if (m_behavior.DieOnTap) m_owner.TrySetToSetToDying(DeathReasonID.Tapped);
    }

    /// <summary>The board was full: the player gets his tap back.</summary>
    void RefundATap()
    {
        // With endless taps there is nothing to give back, and the message about the full board is
        // left out as well.
        if (m_owner.Definition.InfiniteTaps) return;
        FloatingText.TellOfFullBoard("Script/Info_NotEnoughSpace", m_owner);
        if (m_owner.Definition.PrefabName == "Elf_CrimsonElvess_Nest_Tutorial" && UI_TutorManager.IsPending(TutorStep.Tome_TapEggNests))
            UI_TutorManager.GoNextTutor();
        // Remembers the free cells of this moment. The tip holds while there are no more than
        // that: with 0 now, it lapses once one cell is free.
        int room = Board.Instance.EmptyLivingCells.Count;
        TomeTip.ShowGameTip(GameTipTypeID.Tip_LandFull, () => Board.Instance.EmptyLivingCells.Count <= room);
        m_owner.m_tapsLeft++;
        m_owner.TryAddTapParticle();
        // The count has changed, so what displays it must be told after the increase.
        if (m_owner.m_tapVisualizer) m_owner.m_tapVisualizer.TapAmountChanged();
        m_owner.RefreshShrinkScaleFromTapOrHarvest();
    }
}
