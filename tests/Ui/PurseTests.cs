/*
 * Opens the purchase lock twice, first to lock and then to unlock. Each round types a wrong code,
 * reads the number words on the label, types them as digits and checks both the switch and what
 * CurrencyID.Premium can pay for.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>The lock of the purse, which small children can't open.</summary>
public sealed class PurseTests
{
    /// <summary>
    /// The place of a word is its digit: "three seven" becomes "3 7". A word of another language
    /// would give -1, so English is loaded first.
    /// </summary>
    static readonly string[] Words = ["zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine"];

    [Fact]
    public void WhoeverCanReadNumbersLocksItAndUnlocksIt()
    {
        using var player = new Player();
        ScriptLocalization.Load("en");
        Currencies.Init();
        foreach (bool isLocked in (bool[])[true, false])
        {
            UIManager.Show(Modal_NoPurchaseModeEntry.Path);
            player.Step();
            player.Tap("toggleButton");
            string first = Code();
            Write(player, "12");
            Assert.Equal((!isLocked, true), (Game.NoPurchaseModeOn, Code() != first)); // wrong, so there are four new ones
            Write(player, string.Join(' ', Code().Split(' ').Select(static word => Array.IndexOf(Words, word))));
            Assert.Equal(isLocked, Game.NoPurchaseModeOn);
            Assert.Equal((!isLocked, true), (Currencies.CanAfford(CurrencyID.Premium, 1), Currencies.CanAfford(CurrencyID.Premium, 0)));
            player.Tap("okButton");
            // Gives the second round something to spend, as it expects to afford 1 once unlocked.
            Currencies.UpdateCurrencyAmount(CurrencyID.Premium, 5);
        }
    }

    static string Code() => ((UILabel)Player.Find("m_codeLabel")).Text;

    static void Write(Player player, string text)
    {
        player.Tap("m_input");
        Input.Type(text);
        // The text needs a frame of its own to arrive before Enter sends it off.
        player.Step();
        Input.Strike(Key.Enter);
        player.Step();
    }
}
