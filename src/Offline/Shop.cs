using System.Globalization;
using Corvalis.Module.SceneAttach;

namespace Corvalis.Brambleton.Offline;

/// <summary>Sells for pocket money, and takes no other. What was bought arrives exactly once and is paid once, even if the game is cut off meanwhile.</summary>
sealed class Shop(OrderJournal journal)
{
    const float NextFrame = 1f / Clock.Rate;

    static readonly TimeSpan Subscription = TimeSpan.FromDays(30);

    readonly PocketMoney _pocketMoney = new();

    /// <summary>The player's wallet is there from his first time at home on; before, it would lose what arrives.</summary>
    bool _hasBeenHome;

    IEnumerable<Order> Waiting => journal.Orders.Where(static order => !order.IsDelivered);

    /// <summary>What has not arrived yet is paid already.</summary>
    int Promised => Waiting.Where(static order => !Prefs.HasKey(MarkOf(order))).Sum(static order => order.Price);

    public int MoneyLeft => Math.Max(0, _pocketMoney.Left - Promised);

    /// <returns>0 if he can pay now, or if the next flower isn't enough.</returns>
    public int DaysUntilMoney(int billingId)
    {
        int missing = PriceList.CostOf(billingId) - (_pocketMoney.Left - Promised);
        return missing == 1 ? _pocketMoney.DaysUntilNext : 0;
    }

    /// <summary>Asks the player, and tells the game what he says.</summary>
    public void Offer(int billingId, string? payload)
    {
        bool isWanted = false;
        int price = PriceList.CostOf(billingId);
        var end = PaidOffer.Of(billingId)?.TimeLeft is { } left ? Clock.LocalDate + left : EndOfOffer();
        var question = UIManager.Instance.OpenUIPanel(!IsOffered() ? Tell(Terms.Find("Offline/Shop_Over")) : CanPay() ? Ask() : TellWhen());
        SceneAttachment.AttachCoroutine(WaitForAnswer());

        bool IsOffered() => PaidOffer.Of(billingId) is not { IsOffered: false };

        bool CanPay() => price <= _pocketMoney.Left - Promised;

        string Say(string term, int money, int days) => Terms.Say(term, PriceList.TagOf(price), PriceList.TagOf(money), days);

        ModalDialogDefinition Ask() => ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            Terms.Find("Offline/Shop_Title"), Say("Offline/Shop_Body", MoneyLeft - price, _pocketMoney.DaysUntilNext),
            Terms.Find("Offline/Shop_Take"), Terms.Find("Script/Button_Cancel"), () => isWanted = true, null, null,
            closeWithExternalTap: false, obscureScreen: true);

        ModalDialogDefinition TellWhen()
        {
            int days = _pocketMoney.DaysUntil(price + Promised);
            bool isTooLate = Clock.LocalDate.Date.AddDays(days) >= end;
            return Tell(Say(isTooLate ? "Offline/Shop_TooLate" : "Offline/Shop_Later", MoneyLeft, days));
        }

        static ModalDialogDefinition Tell(string words) => ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            Terms.Find("Offline/Shop_Title"), words, Terms.Find("Script/Button_Okay"), obscureScreen: true);

        IEnumerator<Wait?> WaitForAnswer()
        {
            while (UIManager.GetAllShowingUI().Contains(question)) yield return null;
            if (isWanted && IsOffered() && CanPay()) Sell(billingId, payload, price);
            else if (isWanted) Offer(billingId, payload); // it is over by now, or another yes was quicker
            else VantorSdkListener.Post("onPaymentCanceled", Write(billingId)); // also when he was taken elsewhere
        }
    }

    /// <summary>Brings what was paid and has not arrived.</summary>
    /// <param name="billingId">-1 for everything.</param>
    public void BringWhatWaits(int billingId)
    {
        _hasBeenHome |= Game.InAHomeArea;
        if (!_hasBeenHome) return;
        _pocketMoney.FindBeginning();
        Settle();
        foreach (var order in Waiting)
            if (billingId < 0 || order.BillingId == billingId) BringSoon(order);
    }

    /// <summary>What was paid while the clock was far ahead, the game counts by itself from the day on which it is right.</summary>
    public void TellSubscription(int billingId)
    {
        bool isActive = journal.Orders.Any(order => order.BillingId == billingId
            && Clock.UtcDate - order.PaidAt < Subscription && !Globals.IsFromWrongClock(order.PaidAt, Clock.UtcDate));
        VantorSdkListener.Post("onSubscriptionState", isActive ? "1" : "0");
    }

    public IEnumerable<string> Files => journal.Files;

    public void Forget() => journal.Clear();

    /// <summary>The window with the price says how long it is there, if it isn't for ever.</summary>
    static DateTime? EndOfOffer()
    {
        var window = UIManager.GetLastShowingUI();
        var clock = window ? window.SceneObject.GetAll<UICountdown>().FirstOrDefault(static it => it.IsOfEnd && it.SecondsLeft > 0) : null;
        return clock ? Clock.LocalDate.AddSeconds(clock!.SecondsLeft) : null;
    }

    void Sell(int billingId, string? payload, int price)
    {
        var order = new Order(Guid.NewGuid(), billingId, payload, Clock.UtcDate, price);
        if (TryWrite(order)) BringSoon(order);
        else VantorSdkListener.Post("onPaymentFail", Write(billingId));
    }

    void BringSoon(Order order) => DelayInvoke.DelayDo(() => Bring(order.Id), NextFrame, ignoreTimeScale: true);

    void Bring(Guid id)
    {
        if (Waiting.FirstOrDefault(order => order.Id == id) is not { } order || Prefs.HasKey(MarkOf(order))) return;
        if (Deal.Close(() => HandOver(order))) Settle();
    }

    void HandOver(Order order)
    {
        bool isTaken = order.Payload is null
            ? VantorSdkListener.Receive("onPaymentSuccess", Write(order.BillingId))
            : VantorSdkListener.Receive("onPaymentSuccessWithPayload", $"{Write(order.BillingId)}|{order.Payload}");
        if (!isTaken) return;
        Prefs.SetInt(MarkOf(order), 1);
        _pocketMoney.Spend(order.Price);
    }

    /// <summary>Orders whose goods are on the disk are done.</summary>
    void Settle()
    {
        var taken = Waiting.Where(static order => Prefs.HasKey(MarkOf(order))).ToArray();
        if (taken.Length == 0) return;
        QVSyncManager.Instance?.SavePreferences();
        if (QVSyncManager.Instance?.Flush() != true) return;
        foreach (var order in taken) TryWrite(order with { IsDelivered = true }); // their marks stay, should the journal lose its end
    }

    bool TryWrite(Order order)
    {
        try
        {
            journal.Write(order);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"An order could not be written down: {e.Message}");
            return false;
        }
    }

    static string MarkOf(Order order) => $"Order.{order.Id}";

    static string Write(int billingId) => billingId.ToString(CultureInfo.InvariantCulture);
}
