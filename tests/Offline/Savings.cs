using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Tests;

/// <summary>The player's pocket money, as his town remembers it.</summary>
static class Savings
{
    const string Name = "World.PocketMoney";

    public static int Spent => JsonNode.Parse(Prefs.GetString(Name))!["Spent"]!.GetValue<int>();

    /// <summary>He begins to save today, and has spent his first flowers already.</summary>
    public static void SpendAll() => Prefs.SetString(Name, $$"""{"Beginnings":["{{Clock.LocalDate:yyyy-MM-dd}}"],"Spent":2}""");

    /// <summary>His town is so old that he can buy whatever he wants.</summary>
    public static void Inherit()
    {
        if (!Prefs.HasKey(Name)) Prefs.SetString(Name, """{"Beginnings":["1900-01-01"],"Spent":0}""");
    }
}
