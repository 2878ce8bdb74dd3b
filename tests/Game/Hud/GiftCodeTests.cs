/*
 * Enters a gift code in the redeem panel while Publisher answers for the web, and checks that its
 * 5 are paid once, even if the confirmation goes astray. Each call of Enter runs a new game on the
 * same folder, and the Publisher outlives them too, so a second call is the player's return after
 * a restart.
 */
using System.Text;

namespace Corvalis.Brambleton.Tests;

public sealed class GiftCodeTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>The publisher strikes it out, but his answer is lost, or he never hears of it. The player tries again, also after a new start.</summary>
    [Theory]
    [InlineData(true, true, 5)]
    [InlineData(true, false, 0)]
    [InlineData(false, false, 0)]
    public void ItPaysOnce(bool isHeard, bool isAnswered, int dewAtFirst)
    {
        var publisher = new Publisher { IsHeard = isHeard, IsAnswered = isAnswered };
        Assert.Equal(dewAtFirst, Enter(publisher));
        publisher.IsHeard = publisher.IsAnswered = true;
        // The same code, untidily typed. After (true, false) the publisher already answers 202,
        // yet the 5 still have to come; after (true, true) they are there and must not become 10.
        Assert.Equal(5, Enter(publisher, "Tu lip!"));
        Assert.Equal(5, Enter(publisher));
    }

    int Enter(Publisher publisher, string code = "TULIP")
    {
        using var game = new HeadlessGame("....", _folder.Path, isHome: true);
        OrrinHttpHelper.Home = publisher;
        UIManager.Instance.OpenUIPanel(UIPanelRedeemCode.Path);
        game.Step(60);
        Input.Type(code); // the field is ready for it
        game.Step();
        Interface.Find("requestBtn")!.Tapped!();
        game.Step(30);
        return Currencies.Premium;
    }

    sealed class Publisher : IWebTransport
    {
        bool _isUsed;

        public bool IsHeard { get; set; }
        public bool IsAnswered { get; set; }

        public Task<byte[]?> Send(WebRequest request)
        {
            // Chosen before the confirmation is noted, so the first confirmation itself still gets
            // 200, and only later requests get 202.
            string? answer = _isUsed ? """{"status":202}""" : """{"status":200,"data":[{"goods_type":3,"goods_id":"","goods_num":5}]}""";
            if (request.Url.Contains("confirmRedCodeReward"))
            {
                _isUsed |= IsHeard;
                // Only the answer to a confirmation is lost; the question before it is answered in
                // any case.
                if (!IsAnswered) answer = null;
            }
            return Task.FromResult(answer is null ? null : Encoding.UTF8.GetBytes(answer));
        }
    }
}
