using System.Globalization;
using System.Text.Json;
using static Corvalis.Brambleton.VantorSdk;

namespace Corvalis.Brambleton;

/// <summary>Sells what costs money. Packs of the catalogue are bought by their store id, all others with a record of what is in them,
/// which comes back with the store's answer.</summary>
public static partial class Billing
{
    const float SecondsUntilQuestion = 10, SecondsUntilUpload = 1;

    /// <summary>What is being bought. It isn't saved: whatever arrives later brings its own record.</summary>
    static BillingData? currentBillingData;

    public static BillingStateID State { get; private set; }

    public static event Action? OnReady;

    /// <summary>Whether the store can be asked.</summary>
    public static bool Ready => State == BillingStateID.Ready;

    public static void Initialize()
    {
        if (Ready) return;
        PremiumCurrencyPackDefinition.LoadDefinitions();
        PremiumCurrencyPackDefinition.UpdateWithRemoteStoreData();
        PaidOffer.LoadAll();
        State = BillingStateID.Ready;
        OnReady?.Invoke();
        VantorSdkListener.OnPaymentEvent += OnPaymentResult;
        VantorSdkListener.OnPaymentWithPayloadEvent += OnPaymentWithPayloadResult;
    }

    /// <summary>Asks the store for a pack of the catalogue.</summary>
    public static void TryMakePurchase(PremiumCurrencyPackDefinition premiumPack)
    {
        if (RefuseLockedPurse()) return;
        if (Ready && int.TryParse(premiumPack.KilnID, CultureInfo.InvariantCulture, out int billingId))
        {
            AskLater();
            Pay(billingId);
            return;
        }
        if (Ready) EngineLog.Error($"The pack {premiumPack.SaveID} has no store id: '{premiumPack.KilnID}'.");
        string reason = State == BillingStateID.Initializing ? "Script/Dialog_Purcahase_NotInitialized_Body" : "Script/Dialog_Purcahase_NotAvailable_Body";
        UIManager.Show(
            ModalGeneric1ButtonDefinition.Presets.Message("Script/Dialog_Purchase_Error", reason), uiLayer: UILayer.PopupNear);
    }

    /// <summary>Sells a pack that isn't in the catalogue.</summary>
    public static void PayWithPayload(BillingData? data)
    {
        if (data is null || RefuseLockedPurse()) return;
        currentBillingData = data;
        AskLater();
        VantorSdk.PayWithPayload(data.billingId, JsonSerializer.Serialize(data));
    }

    /// <summary>Nothing is sold that could be restored: goods are in the saved game.</summary>
    public static void RestorePurchases() => HasPaid(-1);

    /// <summary>The store has answered, or somebody gives the pack away: what is in it arrives.</summary>
    public static void OnPaymentResult(PaymentResult result, int billingId)
    {
        if (result != PaymentResult.Success) return;
        GiveCataloguePack(billingId);
        Finish(billingId);
    }

    /// <param name="payload">The record of what is in the pack.</param>
    public static void OnPaymentWithPayloadResult(PaymentResult result, int billingId, string? payload)
    {
        var asked = currentBillingData;
        currentBillingData = null;
        if (result != PaymentResult.Success) return;
        if ((ReadPayload(payload) ?? (asked?.billingId == billingId ? asked : null)) is not { } pack)
        {
            EngineLog.Error($"Nobody knows what was bought with {billingId}: {payload}");
            return;
        }
        GivePack(billingId, pack);
        Finish(billingId);
    }

    /// <summary>Whoever has locked it, for his children or for himself, wants no offer to get past the lock. The player is told so.</summary>
    /// <returns>Whether it is locked.</returns>
    static bool RefuseLockedPurse()
    {
        if (!Game.CanMakePurchase) UIManager.Show(ModalDialogDefinition.Presets.NoPurchase(), uiLayer: UILayer.PopupNear, hideFirstUI: false);
        return !Game.CanMakePurchase;
    }

    /// <summary>Some stores say nothing by themselves.</summary>
    static void AskLater() => DelayInvoke.DelayDo(static () => HasPaid(-1), SecondsUntilQuestion, ignoreTimeScale: true);

    static BillingData? ReadPayload(string? payload)
    {
        const int Shortest = 10;

        return payload is { Length: >= Shortest } ? QVJson.TryRead<BillingData>(payload) : null;
    }

    static void Finish(int billingId)
    {
        Try(billingId, RewardItem.SaveHomeRewardListData);
        Feature.Tell(it => it.OnDelivered(billingId));
        DelayInvoke.DelayDo(QVSaveLoad.UploadAll, SecondsUntilUpload);
    }

    /// <summary>Whatever fails, the rest of what was paid for arrives.</summary>
    static void Try(int billingId, Action step)
    {
        try
        {
            step();
        }
        catch (Exception mistake)
        {
            EngineLog.Error($"Something of purchase {billingId} went wrong: {mistake}");
        }
    }
}

/// <summary>How the store is doing.</summary>
public enum BillingStateID { Initializing, Ready, Error }
