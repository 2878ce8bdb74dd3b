namespace Corvalis.Brambleton;

/// <summary>Shows the dialogs about the player's data, one at a time, and says what he has chosen. What comes of it is up to whoever listens.</summary>
public sealed class GDPRDialogController
{
    readonly LinkedList<(DialogType Type, DialogOptions? Options, Action? Callback)> _queue = [];

    DataPolicyDialog? currentDialog;
    DialogOptions? currentDialogOptions;
    bool _hasQueued;

    public enum DialogType
    {
        None, Consent, PrivacySettings, ShowMyData, Confirmation, Success, DeleteMyData, DeleteMyDataConfirmation, DeletedData, Error,
    }

    public event Action? OnQueueCompleted;
    public event Action<bool>? OnConsentResult;

    /// <summary>Whether he has changed it, and how it is now.</summary>
    public event Action<bool, ConsentStatus>? OnConsentResultWithImmediateSync;

    /// <summary>An address that wants to see its data.</summary>
    public event Action<string>? OnShowMyData;

    /// <summary>An address, and the code that was sent there.</summary>
    public event Action<string, string>? OnConfirmation;

    /// <summary>He has a code already. The address may be missing.</summary>
    public event Action<string?>? OnRequestCode;

    public event Action<string>? OnRequestNewCode;
    public event Action? OnShowMyDataRequest;
    public event Action<bool>? OnDeleteDataRequest;
    public event Action<bool>? OnDeleteDataConfirmedRequest;
    public event Action? OnDeletedDataResult;
    public event Action<DialogType>? OnShow;

    /// <summary>Whether the player has closed it himself.</summary>
    public event Action<DialogType, bool>? OnHide;

    public event Action<DialogType>? OnTermsOfServiceOpenRequest;
    public event Action<DialogType>? OnPrivacyPolicyOpenRequest;
    public event Action<DialogType>? OnLegalAdsOpenRequest;

    public DialogType CurrentDialogType => currentDialog ? currentDialog.Type : DialogType.None;

    /// <summary>Takes the place of the one that is open, which says nothing about it.</summary>
    public void ShowDialog(DialogType type, DialogOptions? options = null)
    {
        if (type == CurrentDialogType) return;
        var last = currentDialog;
        (currentDialog, currentDialogOptions) = (null, options);
        if (type == DialogType.None)
        {
            UIManager.Instance.CloseUIPanel(last);
            return;
        }
        var dialog = currentDialog = (DataPolicyDialog)UIManager.Instance.OpenUIPanel(
            DataPolicyDialog.PathOf(type), UILayer.Popup, last ? ShowUIType.ReplaceFirst : ShowUIType.AddFirst)!;
        if (dialog.RequestShow(options ?? new())) OnShow?.Invoke(type);
    }

    /// <param name="closeAction">Whether the player has closed it, and answers nothing.</param>
    public void HideDialog(bool closeAction)
    {
        var dialog = currentDialog;
        if (!dialog) return;
        currentDialog = null;
        OnHide?.Invoke(dialog.Type, closeAction);
        UIManager.Instance.CloseUIPanel(dialog, firstUIShowTween: false);
        ShowNext();
    }

    public static void ShowLoading() => UIMostTopInteractiveMask.Instance.Open();

    public static void HideLoading() => UIMostTopInteractiveMask.Instance.Close();

    // ---- What comes when the one that is open has closed ----

    public void Add(DialogType type, DialogOptions? options = null) => _hasQueued = _queue.AddLast((type, options, null)) is not null;

    public void Add(Action callback) => _hasQueued = _queue.AddLast((DialogType.None, null, callback)) is not null;

    public void Promote(DialogType type, DialogOptions? options = null) => _hasQueued = _queue.AddFirst((type, options, null)) is not null;

    public void PutCurrentIntoQueue() => Add(CurrentDialogType, currentDialogOptions);

    public void PromoteCurrentIntoQueue() => Promote(CurrentDialogType, currentDialogOptions);

    // ---- What the player has chosen: it is said first, and then the dialog goes ----

    internal void HideDialogWithConsentResult(bool allowed) => Hide(() => OnConsentResult?.Invoke(allowed));

    internal void HideDialogWithConsentResultWithImmediateSync(bool changed, ConsentStatus status) => Hide(() => OnConsentResultWithImmediateSync?.Invoke(changed, status));

    internal void HideDialogWithShowMyDataResult(string email) => Hide(() => OnShowMyData?.Invoke(email));

    internal void HideDialogWithEnterCodeRequest(string? email) => Hide(() => OnRequestCode?.Invoke(email));

    internal void HideDialogWithConfirmationResult(string email, string code) => Hide(() => OnConfirmation?.Invoke(email, code));

    internal void HideDialogWithNewCodeRequest(string email) => Hide(() => OnRequestNewCode?.Invoke(email));

    internal void HideDialogWithShowMyDataRequest() => Hide(OnShowMyDataRequest);

    internal void HideDialogWithDeleteMyDataRequestResult(bool confirmed) => Hide(() => OnDeleteDataRequest?.Invoke(confirmed));

    internal void HideDialogWithDeleteMyDataResult(bool confirmed) => Hide(() => OnDeleteDataConfirmedRequest?.Invoke(confirmed));

    internal void HideDialogWithDeletedDataResult() => Hide(OnDeletedDataResult);

    internal void HandleTermsOfServiceOpenRequest(DialogType from) => OnTermsOfServiceOpenRequest?.Invoke(from);

    internal void HandlePrivacyPolicyOpenRequest(DialogType from) => OnPrivacyPolicyOpenRequest?.Invoke(from);

    internal void HandleLegalAdsOpenRequest(DialogType from) => OnLegalAdsOpenRequest?.Invoke(from);

    void Hide(Action? tell)
    {
        tell?.Invoke();
        HideDialog(closeAction: false);
    }

    void ShowNext()
    {
        if (_queue.First?.Value is { } next)
        {
            _queue.RemoveFirst();
            if (next.Callback is null) ShowDialog(next.Type, next.Options);
            else next.Callback();
        }
        else if (_hasQueued) OnQueueCompleted?.Invoke();
    }
}
