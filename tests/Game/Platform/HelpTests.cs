/*
 * Tests the contact with the helpers and the reminders. A scripted transport gives the same reply
 * to every request and notes which player was asked about. The other tests read the player's data
 * as it is handed to the helpers, and the marks that reminders leave in the preferences.
 */
using System.Text;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Tests;

/// <summary>Whoever needs help is heard, and whoever is away isn't disturbed.</summary>
public sealed class HelpTests
{
    /// <summary>
    /// Flags may come as true or as "True", but the result must be "ok" in small letters. Without
    /// news the content is dropped, and a reply that can't be read, or none, counts as a failure.
    /// </summary>
    [Theory]
    [InlineData("""{"result":"ok","response":{"success":"True","hasnew":"true","content":"Hello"}}""", true, true, "Hello")]
    [InlineData("""{"result":"ok","response":{"success":true,"hasnew":false,"content":"Hello"}}""", true, false, null)]
    [InlineData("""{"result":"OK","response":{"success":true,"hasnew":true,"content":"Hello"}}""", false, false, null)]
    [InlineData("tea", false, false, null)]
    [InlineData(null, false, false, null)]
    public void HelpersAreAskedAgainAndAgainForOnePlayer(string? reply, bool success, bool hasNew, string? content)
    {
        const string Setting = "BRAMBLETON_ENGAGEMENT_SERVER";
        using var game = new HeadlessGame("...");
        Environment.SetEnvironmentVariable(Setting, "/help");
        var helper = new Helper(reply);
        var heard = new List<(bool, bool, string?)>();
        try
        {
            OrrinHttpHelper.Home = helper;
            // The next call takes the place of this one before any time has passed, so this player
            // must never be asked about.
            SDKHelper.HelpEngagement("project", "somebody else", "{}", 5, (_, _, _) => heard.Add(default));
            SDKHelper.HelpEngagement("project", "me", "{}", 5, (worked, news, text) => heard.Add((worked, news, text)));
            // 25 seconds leave room for three questions; a fourth would be due at 33.
            game.Step(Clock.Rate * 25);
        }
        finally
        {
            // The asking goes on until it is stopped, so this has to happen even if the test
            // fails.
            SDKHelper.StopCheckHelpEngagementCoroutine();
            Environment.SetEnvironmentVariable(Setting, null);
        }
        Assert.Equal(["me", "me", "me"], helper.Asked); // after 3, 13 and 23 seconds
        Assert.All(heard, it => Assert.Equal((success, hasNew, content), it));
    }

    [Fact]
    public void HelpersAreToldHowTheGameStands()
    {
        using var game = new HeadlessGame("...");
        LocalDB.UpdateHomeDataBeforeEnterLevel(40, 2, 30, 4, 5, 6, 7, 8);
        // The price is told as a whole number, so .99 becomes "1".
        InnerMetrics.TotalPurchasePrice = .99f;
        var told = JsonNode.Parse(Game.AIHelpPlayerDataJson())!;
        Assert.Equal(("30", "40", "1", "0"), ((string)told["Land"]!, (string)told["Elf Power"]!, (string)told["Pay"]!, (string)told["PlayTime"]!));
        // The order of the keys counts here too. "Elf Power" is a single key with a blank in it.
        Assert.Equal("AppId UserId FirebaseId HasNotch Level Land Pay Elf Power Gems Country Version LoginState PlayTime Device",
            string.Join(' ', told.AsObject().Select(static it => it.Key)));
    }

    [Fact]
    public void AReminderIsNotedOnceADayAndSettledWhenItsTimeHasCome()
    {
        using var game = new HeadlessGame("...", isHome: true);
        Currencies.k_energyEveryNSeconds = 600;
        Currencies.SetBaseCurrencyCaps(CurrencyID.Energy, 7);
        List<int> states = [];
        // Empty cups note a reminder as 1, and a second look on the same day changes nothing. With
        // 1000 cups it is settled as 2, and stays so when they are empty again.
        foreach (int cups in (int[])[0, 0, 1000, 0])
        {
            // 1000 is far above the cap of 7 and would not be kept without the overflow.
            Currencies.SetCurrencyAmount(CurrencyID.Energy, cups, allowOverflowOfCap: true);
            NotificationManager.CancelAllNotification();
            NotificationManager.CheckSendAllNotification();
            states.Add(Prefs.GetInt("LvEnergyP"));
        }
        Assert.Equal([1, 1, 2, 2], states);
        Assert.Equal(0, Prefs.GetInt("MonsterWakeP"));
    }

    sealed class Helper(string? reply) : IWebTransport
    {
        public List<string> Asked { get; } = [];

        public Task<byte[]?> Send(WebRequest request)
        {
            // Other addresses get the same reply but aren't noted, so the list holds questions for
            // help alone.
            if (request.Url == "/help") Asked.Add(request.Fields!.First(static it => it.Key == "customerId").Value);
            return Task.FromResult(reply is null ? null : Encoding.UTF8.GetBytes(reply));
        }
    }
}
