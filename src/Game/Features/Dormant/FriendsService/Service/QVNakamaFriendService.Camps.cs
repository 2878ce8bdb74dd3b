namespace Corvalis.Brambleton;

public sealed partial class QVNakamaFriendService
{
    /// <summary>Goes to somebody's garden by way of the older back end.</summary>
    public static void VisitCampGS(QVUserModel user, Action? success, Action? error) => QVFriendCamp.Visit(user, user.VelmarcId, success, error);
}
