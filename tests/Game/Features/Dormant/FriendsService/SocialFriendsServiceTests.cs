/*
 * Tests the friend service's daily limits, its cached suggestions and its conversion of back-end
 * profiles. Each test gets fresh statics, a fixed clock and the mock back end, and moves time on
 * by stepping the clock. The limits live partly in Game.player, which the tests read and write
 * directly beside the service. A test also fails if it leaves a logged error behind.
 */
using Corvalis.Module.Core;

namespace Corvalis.Brambleton.Tests;

public sealed class SocialFriendsServiceTests : IDisposable
{
    readonly LoggedErrors _errors;
    readonly QVSocialFriendsService _service = new();
    readonly QVUserModel _ada = new() { Id = "ada" };

    /// <summary>Behind it is a back end that says yes to everything, and nothing else.</summary>
    public SocialFriendsServiceTests()
    {
        // The service and Ada are made before this, as field initializers run ahead of the
        // constructor's body. The error log is opened after the statics are restored.
        FreshStatics.Restore();
        _errors = [];
        Clock.Set(new(2026, 3, 4, 5, 6, 7, TimeSpan.Zero));
        QVServices.Init();
        ContextBuilder.Create().BeginContext("ctx/gamebackend").PutData("gameBackendAdapter", "Mock", updateIfExists: true);
        GameBackend.KHSocialModule!.OnAwake();
        ServiceLocator.Instance.BootService(typeof(QVSocialFriendsService), _service);
    }

    public void Dispose()
    {
        _errors.Dispose();
        Assert.Empty(_errors);
    }

    [Fact]
    public void FiveGiftsADay()
    {
        int sent = 0;
        for (int i = 0; i < 7; i++) Send(new() { Id = $"{Math.Max(1, i)}" });
        // The ids are 1, 1, 2, 3, 4, 5, 6, and five calls report success. giftsSent still reads 6,
        // so don't take it for the number of gifts that went through.
        Assert.Equal((5, 6, 0), (sent, Game.player.giftsSent, _service.GetNumberOfGiftsLeftToSend()));
        Assert.True(_service.IsGiftingInCooldown() && _service.HasUserBeenSentGift(new() { Id = "1" }) && !_service.HasUserBeenSentGift(_ada));
        Clock.Step(24 * 3600 + 1);
        // The service is asked first and the player's counter read after it; keep that order, as
        // the question may be what starts the new day.
        Assert.Equal((5, 0), (_service.GetNumberOfGiftsLeftToSend(), Game.player.giftsSent));

        void Send(QVUserModel user) => _service.SendGiftToUser(user, new(user.Id, "Coin"), () => sent++, null);
    }

    [Fact]
    public void OneInvitationADayCountsAndFourBringACreature()
    {
        var counted = new List<bool>();
        for (int day = 0; day < 4; day++)
        {
            // Asked before the day's invitations, so even three counted days aren't enough for the
            // creature.
            Assert.False(_service.CanClaimSocialDragon());
            for (int i = 0; i < 2; i++) _service.SocialInviteSent(counted.Add);
            // A day here is 23 hours: one second more and the next invitation counts again.
            Clock.Step(23 * 3600 + 1);
        }
        Assert.Equal(Enumerable.Repeat((bool[])[true, false], 4).SelectMany(static it => it), counted);
        for (int i = 0; i < 2; i++) _service.TryClaimSocialDragon(counted.Add);
        // The last two answers are those of the claims: the first succeeds and uses up the
        // invitations, so the second is refused.
        Assert.Equal((true, false, 0), (counted[^2], counted[^1], _service.GetSocialInvitesSent()));
    }

    /// <summary>The one who was greeted isn't offered again.</summary>
    [Fact]
    public void ForADayTheSamePlayersAreOffered()
    {
        int answers = 0;
        _service.GetFindFriendsList(5, _ => answers++, null);
        Game.player.cachedFindFriendsIds = ["ada", "bo", "bo"];
        _service.InviteFriend(_ada, "INGAME", request => Assert.Null(request), null);
        // Inviting Ada strikes her from the cached ids, and the doubled "bo" comes out single.
        Assert.Equal(["bo"], Game.player.cachedFindFriendsIds);
        _service.GetFindFriendsList(5, _ => answers++, null);
        Assert.Equal((2, true), (answers, _service.IsFindFriendsResetInCooldown()));
        _service.RespondFriendRequest(new(_ada, null, "key", "INGAME", 0), 1, null, null);
        Assert.False(_service.NeedsRefresh());
        _service.RespondFriendRequest(new(_ada, null, "key", "INGAME", 0), 0, null, null);
        // An answer of type 1 leaves the friend list as it is, while type 0 marks it for a
        // refresh.
        Assert.True(_service.NeedsRefresh());
    }

    [Fact]
    public void WhoHasNoProfileIsNobody()
    {
        var ada = new PlayerProfileRO("ada", "TAG", "Profile_picture_2", "Oaks", QVUserModel.Friend.Npc, new(1, 2, 3, 4, "Level_1"));
        // The entry with a null profile is dropped without an error. The source comes from the
        // entry around the profile, and the power of 2 from the second number in it.
        var friends = QVSocialFriendsService.convertFriendPlayerProfileListROToUserModelList([new(null, "", 0), new(ada, "INGAME", 1)])!;
        Assert.Equal(("ada", "Oaks", 2, QVUserModel.Friend.Npc, "INGAME"),
            (friends.Single().Id, friends[0].CampName, friends[0].DragonPower, friends[0].ProfileType, friends[0].Source));
        // An empty list turns into null, not into an empty list, so callers have to check.
        Assert.Null(QVSocialFriendsService.convertPlayerProfileROListToUserModelList([]));
    }
}
