namespace Corvalis.Brambleton;

/// <remarks>A case that is paid for already. The player breaks the glass himself.</remarks>
public static partial class QVProgressionDupeController
{
    public static void OnProgressionDupeCasePurchasedCreation(DrawnObject glass)
    {
        glass.DetachProgressBar();
        ShowCopy(glass);
        glass.ShowConfirmationPopup();
        glass.PlaySound(static audio => audio.SFX_DupeGlassCracks_1);
        glass.PlaySound(static audio => audio.SFX_DupeGlassCracks_2);
    }

    public static void CustomCall_ProgressionDupePurchasedTap(DrawnObject glass) => Game.Instance.StartRoutine(AwardDupe(glass));

    /// <summary>It trembles, bursts, and what was in it stands there. Whoever leaves meanwhile finds it as it was.</summary>
    static IEnumerator<Wait?> AwardDupe(DrawnObject glass)
    {
        const float UntilItBursts = .8f, UntilItIsGone = .2f, UntilItIsHis = .75f;
        var level = Game.CurrentLevel;
        ObjectAnim.PlayTapBehaviorJitter(glass);
        yield return Wait.Seconds(UntilItBursts);
        if (IsGone()) yield break;
        glass.PlaySound(static audio => audio.SFX_DupeGlassShatters);
        yield return Wait.Seconds(UntilItIsGone);
        if (IsGone()) yield break;
        EffectRenderer.Play("ParticleRoot_EarthImpact", glass.Position2D);
        glass.Renderer.IsOn = false;
        yield return Wait.Seconds(UntilItIsHis);
        if (!IsGone() && GetLoot(glass) is { } copy) Replace(glass, copy);

        bool IsGone() => Game.CurrentLevel != level || !glass || glass.IsDying;
    }
}
