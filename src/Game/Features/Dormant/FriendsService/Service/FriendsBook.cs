/*
 * Keeps friends in a list and invited users in a map by id, both in memory. Populate replaces both
 * and stamps the time; after ten minutes IsPopulated turns false, though the old data stays
 * readable. Single changes don't renew the stamp.
 */
namespace Corvalis.Brambleton;

/// <summary>The friends that a back end has told of, and who was asked to be one.</summary>
public sealed class FriendsBook
{
    static readonly TimeSpan Fresh = TimeSpan.FromMinutes(10);

    List<QVUserModel.Friend> friends = [];
    Dictionary<string, QVUserModel> pending = [];
    bool isPopulated;
    DateTime lastUpdate;

    /// <summary>
    /// Keeps the caller's own friends list, so later removals and acceptances change that list too.
    /// Pending users go into a new map, where the last of equal ids wins.
    /// </summary>
    public void Populate(List<QVUserModel.Friend> friends, IEnumerable<QVUserModel> pending)
    {
        (this.friends, isPopulated, lastUpdate) = (friends, true, Clock.UtcDate);
        this.pending = [];
        foreach (var user in pending) AddPending(user);
    }

    public bool IsPopulated() => isPopulated && !IsStale();

    public bool IsStale() => Clock.UtcDate - lastUpdate > Fresh;

    public List<QVUserModel.Friend> GetList() => friends;

    public QVUserModel.Friend? GetFriendById(string id) => friends.Find(it => it.Id == id);

    public QVUserModel.Friend? GetFriendByTag(string tag, bool includeBlocked) => friends.Find(it => it.Tag == tag && (includeBlocked || !it.IsBlocked));

    public bool IsFriend(string id) => GetFriendById(id) is not null;

    public QVUserModel? GetPending(string id) => pending.GetValueOrDefault(id);

    public bool IsPending(string id) => pending.ContainsKey(id);

    public void AddPending(QVUserModel user) => pending[user.Id] = user;

    public void RemovePending(string id) => pending.Remove(id);

    public void RemoveFriend(string id) => friends.RemoveAll(it => it.Id == id);

    public void AcceptPending(string id)
    {
        // An unknown id changes nothing; a known one moves from the map to the list.
        if (pending.Remove(id, out var user)) friends.Add(new(user));
    }

    public void Clear()
    {
        // A new list rather than an emptied one, so lists handed out by GetList keep their
        // contents.
        friends = [];
        pending = [];
        isPopulated = false;
    }
}
