using Merge.Proto.ConnectGoogleProto;

namespace Corvalis.Brambleton;

/// <summary>Opens what the game server's answer leads to: there is a garden for this account, or there is none yet.</summary>
public sealed class CloudSaveMismatchPopupDefinition(CloudSaveMismatchPopupDefinition.Type type, ConnectGoogle message)
    : ModalDialogDefinition(type == Type.SAVE_FOUND ? Modal_CloudSaveFound.Path : Modal_CloudSaveUploadChoice.Path)
{
    public enum Type { SAVE_FOUND, LOCAL_CHOICE }

    public ConnectGoogle Message => message;
}
