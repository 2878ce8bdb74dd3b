using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Tests;

/// <summary>The player's pocket money, as his town remembers it.</summary>
static class Savings
{
    const string Name = "World.PocketMoney";

    public static int Spent => JsonNode.Parse(Prefs.GetString(Name))!["Spent"]!.GetValue<int>();

    /// <summary>His town is so old that he can buy whatever he wants.</summary>
    public static void Inherit()
    {
        if (!Prefs.HasKey(Name)) Prefs.SetString(Name, """{"Beginnings":["1900-01-01"],"Spent":0}""");
    }
}
