using Google.Protobuf;

namespace Corvalis.Brambleton;

/// <summary>Makes messages of the game server from saved records, and records from messages.</summary>
public static class SyncDataParse
{
    /// <exception cref="ArgumentNullException">The record lacks a text that the server can't do without.</exception>
    public static M? Parse<M>(SaveRecord? record) where M : class, IMessage, new()
    {
        if (record is null) return null;
        var message = new M();
        message.Descriptor.FindFieldByName("Uid")?.Accessor.SetValue(message, GetSyncMyUid());
        record.Fill(message);
        return message;
    }

    /// <param name="current">The record of today. Messages don't speak of everything, and what they leave out stays.</param>
    /// <exception cref="ArgumentException">A value makes no sense.</exception>
    public static R? ParseS2C<R>(IMessage? message, R? current = null) where R : SaveRecord<R>, new()
    {
        if (message is null) return null;
        var record = current ?? new();
        record.Take(message);
        return record;
    }

    /// <summary>Who the player is for the server: whom his friends know, or else whom his account does.</summary>
    public static string GetSyncMyUid() => QVServices.GetFriendService()?.GetMyUserModel()?.Id ?? LocalDB.firebaseID;
}
