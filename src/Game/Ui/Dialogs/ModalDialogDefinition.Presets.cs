/*
 * Builds the definitions of the dialogs that stand before a payment or an advertisement, and of
 * the refusals shown instead. The two PurchaseConfirmation methods ask IsForbidden first, and the
 * starter pack asks Game.CanMakePurchase directly. If spending is barred they return NoPurchase, a
 * plain message, in place of the question. Callers get a ModalDialogDefinition either way and
 * needn't tell the two apart to show it.
 */
namespace Corvalis.Brambleton;

public partial class ModalDialogDefinition
{
    /// <summary>
    /// Comes back as the base type, so it can be handed to UIManager.Show like the other
    /// definitions.
    /// </summary>
    public static ModalDialogDefinition GetCustomOpenChooseLevelDefine(
        bool showAssignLevel, string showLevelID, bool isFinishLevelCB = false, bool isShowUseTween = false, bool isHideUseTween = false) =>
        new ModalChooseLevelDefinition(showAssignLevel, showLevelID, isFinishLevelCB, isShowUseTween, isHideUseTween);

    /// <summary>The questions before something is paid.</summary>
    public static class Presets
    {
        /// <summary>
        /// Takes no cost, so it isn't put to IsForbidden and the question is built whatever
        /// Game.CanMakePurchase says. The reward type is kept in the definition itself and not set
        /// through SetAD, as the purchase questions do.
        /// </summary>
        public static ModalDialogDefinition AutoToAdDialog(
            string headerText, string bodyText, CurrencyID currencyType, float delay, MatchObjectDefinition? focalObject,
            bool showSpinningRaysForFocalObject, Action? eventPlayerConfirmed, Action? eventCancelled, ADRewardType aDRewardType = ADRewardType.None) =>
            new ModalAutoToAdDefinition { CurrencyType = currencyType, Delay = delay, adRewardType = aDRewardType }
                .SetTexts(headerText, bodyText).SetFocalObject(focalObject, showSpinningRaysForFocalObject)
                .SetCallbacks(eventPlayerConfirmed, eventCancelled);

        /// <summary>
        /// If Game.CanMakePurchase is false, a Premium cost of 20 gives the refusal, while a cost
        /// of 0 or 20 of another currency gives the question. The refusal carries neither callback,
        /// so a caller must not count on one of them being called.
        /// </summary>
        public static ModalDialogDefinition PurchaseConfirmation(
            string headerText, string bodyText, CurrencyID currencyType, int cost, bool obscureScreen, MatchObjectDefinition? focalObject,
            bool showSpinningRaysForFocalObject, Action? eventPlayerConfirmed, Action? eventCancelled, bool showAdButton = false,
            ADRewardType aDRewardType = ADRewardType.None, string guidString = "", bool firstUIShowTween = true,
            MatchObjectDefinition? SecondObject = null, MatchObjectDefinition? ThirdObject = null) => IsForbidden(currencyType, cost)
            ? NoPurchase()
            : new ModalConfirmPurchaseDefinition { CurrencyType = currencyType, Cost = cost, guidString = guidString, firstUIShowTween = firstUIShowTween }
                .SetTexts(headerText, bodyText).SetFocalObject(focalObject, showSpinningRaysForFocalObject)
                .SetSecondObject(SecondObject).SetThirdObject(ThirdObject)
                .SetCallbacks(eventPlayerConfirmed, eventCancelled).SetAD(showAdButton, aDRewardType);

        /// <summary>
        /// Keeps the same rule as PurchaseConfirmation and refuses in the same way. It hands on the
        /// tapped object, which may be null, where the other takes a second and a third focal
        /// object.
        /// </summary>
        public static ModalDialogDefinition PurchaseConfirmationWithPreview(
            string headerText, string bodyText, CurrencyID currencyType, int cost, bool obscureScreen, MatchObjectDefinition? focalObject,
            bool showSpinningRaysForFocalObject, Action? eventPlayerConfirmed, Action? eventCancelled, bool showAdButton = false,
            ADRewardType aDRewardType = ADRewardType.None, string guidString = "", DrawnObject? objTapped = null) => IsForbidden(currencyType, cost)
            ? NoPurchase()
            : new ModalConfirmPurchaseWithPreviewDefinition { CurrencyType = currencyType, Cost = cost, guidString = guidString, DrawnObject = objTapped }
                .SetTexts(headerText, bodyText).SetFocalObject(focalObject, showSpinningRaysForFocalObject)
                .SetCallbacks(eventPlayerConfirmed, eventCancelled).SetAD(showAdButton, aDRewardType).SetObscureScreen(obscureScreen);

        /// <summary>
        /// The price is a finished text here, so there is no amount to compare with zero and
        /// Game.CanMakePurchase alone decides. The refusal drops both callbacks here too.
        /// </summary>
        public static ModalDialogDefinition StarterPackPurchaseConfirmation(
            string headerText, string bodyText, string localizedCost, bool obscureScreen, MatchObjectDefinition? focalObject,
            bool showSpinningRaysForFocalObject, Action? eventPlayerConfirmed, Action? eventPlayerCancelled) => Game.CanMakePurchase
            ? new ModalConfirmStarterPackDefinition { LocalizedCost = localizedCost }
                .SetTexts(headerText, bodyText).SetFocalObject(focalObject, showSpinningRaysForFocalObject)
                .SetCallbacks(eventPlayerConfirmed, eventPlayerCancelled).SetObscureScreen(obscureScreen)
            : NoPurchase();

        /// <summary>Parents can forbid to spend gems; what costs none may always be had.</summary>
        static bool IsForbidden(CurrencyID currencyType, int cost) =>
            currencyType == CurrencyID.Premium && cost != 0 && !Game.CanMakePurchase;

        /// <summary>Nothing is sold to children, nor to whoever wants it so.</summary>
        public static ModalDialogDefinition NoPurchase() => ModalGeneric1ButtonDefinition.Presets.Message(
            "Script/Dialog_PurchaseFail_NoPurchaseMode_Title", "Script/Dialog_PurchaseFail_NoPurchaseMode_Body");

        /// <summary>The same about dew that he has already.</summary>
        public static ModalDialogDefinition NoSpending() => ModalGeneric1ButtonDefinition.Presets.Message(
            "Script/Dialog_CannotSpendGemsChild_Title", "Script/Dialog_CannotSpendGemsChild_Body");
    }
}
