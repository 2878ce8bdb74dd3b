/*
 * Asserts that the packs in OfferPack.All have rewards, and that each item promised by them or by
 * the defaults of four remote config keys has a definition.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>Packs that are sold for money.</summary>
public sealed class OfferPackTests
{
    /// <summary>Whoever pays for something gets something.</summary>
    [Fact]
    public void EachPackHoldsThingsThatThereAre()
    {
        using var folder = new TemporaryFolder();
        using var run = new GameRun(folder.Path);
        run.Until(() => Game.IsLoaded);
        var promises = OfferPack.All.Select(static pack => pack.Rewards).Concat(PromisesFromAfar());
        // Nothing is read yet: the query runs in the last assert, while the game is still loaded
        // and the definitions can be found.
        var things = promises.SelectMany(static promise => promise).Where(static reward => reward.type == "Item").Select(static reward => reward.name).Distinct();
        Assert.All(OfferPack.All, static pack => Assert.NotEmpty(pack.Rewards));
        Assert.Equal([], things.Where(static name => MatchObjectDefinition.GetDefinition(name) is null));
    }

    /// <summary>
    /// Walks down to the leaves of each default and parses those with a comma as reward groups;
    /// other texts, such as a lone number, are passed over.
    /// </summary>
    static IEnumerable<List<RewardItemSystem.RewardID>> PromisesFromAfar()
    {
        foreach (var key in (RemoteConfigKey[])[RemoteConfigKey.booster_pack, RemoteConfigKey.threedays_pack, RemoteConfigKey.deluxe_optional_chest, RemoteConfigKey.endless_bundle])
            foreach (var text in TextsIn(RemoteConfigData.DefaultOf(key)!))
                if (text.Contains(',')) yield return new RewardItemSystem.ParseRewardGroup().ParseData(text)!.groupData;
    }

    /// <summary>
    /// Numbers, flags and nulls fall through to the last case and become plain text.
    /// </summary>
    static IEnumerable<string> TextsIn(System.Text.Json.Nodes.JsonNode node) => node switch
    {
        System.Text.Json.Nodes.JsonObject members => members.SelectMany(static member => TextsIn(member.Value!)),
        System.Text.Json.Nodes.JsonArray items => items.SelectMany(static item => TextsIn(item!)),
        _ => [$"{node}"],
    };
}
