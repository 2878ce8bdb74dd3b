/*
 * Carries out a tap on a board object, or asks for payment. ActivateTapBehavior turns away leaf
 * objects other than maple chests once the leaf fog is gone, sends those that need payment to the
 * dialog, and otherwise lets the object's Component_OnTapBehavior act. TryCollectTapPayment only
 * opens the dialog; the rest happens in callbacks on the object.
 */
namespace Corvalis.Brambleton;

public sealed partial class OnTapBehaviorDefinition
{
    /// <summary>Uses up one tap, if there is one, or asks to be paid first.</summary>
    public void ActivateTapBehavior(DrawnObject tapped)
    {
        if (tapped.Definition is { IsLeafActivityObject: true } kind && !kind.HasCategory(CategoryID.MapleChest) && FogMap.IsLeafFogGone) return;
        // Comes before the taps are counted, so opening the dialog uses up none.
        if (tapped.OnTapRequiresPayment())
        {
            TryCollectTapPayment(tapped);
            return;
        }
        if (!tapped || !(tapped.m_tapsLeft > 0 || tapped.Definition.InfiniteTaps)) return;

        var behavior = tapped.SceneObject.Get<Component_OnTapBehavior>();
        if (!behavior) behavior = tapped.SceneObject.Add<Component_OnTapBehavior>();
        // Counted before Tap runs, which therefore finds the lower number already.
        if (!tapped.Definition.InfiniteTaps) UseTap(tapped);
        behavior.Tap();
    }

    /// <summary>Offers to unlock the object for gems; if the player doesn't want to, it stays selected.</summary>
    public void TryCollectTapPayment(DrawnObject tapped)
    {
        var kind = tapped.Definition;
        // An object that is paid for gets the same dialog at cost 0, and confirming calls OpenPaid
        // instead of TapPaymentConfirmed.
        bool isPaid = tapped.m_onTapCostPaid;
        var dialog = new ModalConfirmPurchaseWithPreviewDefinition
        {
            HeaderText = isPaid ? kind.Name : ScriptLocalization.Get("Script/UnlockAsk"),
            BodyText = isPaid ? kind.DescriptionShort_Base : Terms.Say("Script/Dialog_ConfirmUnlock_Body", kind.Name),
            CurrencyType = CurrencyID.Premium,
            Cost = isPaid ? 0 : OnTapGemCost,
            ObscureScreen = true,
            FocalObjectDefinition = kind,
            ShowRaysForFocalObject = true,
            ConfirmCallback = isPaid ? tapped.OpenPaid : tapped.TapPaymentConfirmed,
            CloseCallback = tapped.Select,
            adRewardType = kind.HasCategory(CategoryID.TreasureChests) ? ADRewardType.ReduceOpenChestCost : ADRewardType.WaitForSet,
            guidString = tapped.GUID_String,
            DrawnObject = tapped,
        };
        UIManager.Instance.OpenUIPanel(dialog);
    }

    static void UseTap(DrawnObject tapped)
    {
        tapped.m_tapsLeft--;
        tapped.RefreshShrinkScaleFromTapOrHarvest();
        // The last tap takes the count from 1 to 0, and the particle goes with it.
        if (tapped.m_tapsLeft == 0) tapped.TryRemoveTapParticle();
    }
}
