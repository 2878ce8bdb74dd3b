/*
 * Builds the chat request with the speaker's id and name; the caller has to send it.
 */
using Merge.Proto.CommonChatProto;

namespace Corvalis.Brambleton;

/// <summary>Says something to everybody.</summary>
public static class CmdSendCommonChat
{
    /// <summary>Whoever speaks hears the others, too.</summary>
    public static CmdBase Creator(string text)
    {
        ModelChat.Load();
        // Without a friend service or a name, FromName is empty, since the message refuses null.
        return new(MergeProtocolConstant.CS_SEND_WORLD_CHAT, new CommonChat
        {
            FromId = SyncDataParse.GetSyncMyUid(),
            FromName = QVServices.GetFriendService()?.GetMyUserModel()?.Name ?? "",
            Content = text,
        });
    }
}
