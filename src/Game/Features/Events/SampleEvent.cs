using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An event to look at, until the real ones bring their themes, steps and prizes.</summary>
static class SampleEvent
{
    public const string Name = "UI/Event/Undead";

    /// <summary>What counts there, and what it grows on.</summary>
    public const string Point = "1f56f-fe0f", Poster = "1f3ee";

    /// <summary>Steps that the player has got to.</summary>
    public const int Reached = 2;

    static readonly (string Name, int Count)[] Paid =
    [
        ("Premium_2_Root", 1), ("Dragon_Owl_0", 2), ("Clock_3", 3), ("Magic_Coin_5_Root", 1), ("Dragon_Owl_Nest", 1),
        ("Premium_4_Root", 2), ("Clock_4", 1), ("Magic_Coin_6_Root", 2), ("Dragon_Owl_1_Root", 1), ("Dragon_Owl_2_Root", 1),
    ];

    static readonly (string Name, int Count)[] Free =
    [
        ("Magic_Coin_2_Root", 1), ("Vuzozuzazed_3", 2), ("Mystery_Egg_1", 1), ("Green_Tree_3", 2), ("Magic_Coin_3_Root", 1),
        ("Premium_1_Root", 3), ("Mystery_Egg_2", 1), ("Vuzozuzazed_5", 2), ("Magic_Coin_4_Root", 2), ("Dragon_Owl_0", 3),
    ];

    public static Tone Tone => Violet;

    public static int StepCount => Free.Length;

    public static long SecondsLeft() => 2 * 86400 + 5 * 3600;

    /// <param name="number">From 1.</param>
    /// <param name="ready">The one whose prize waits.</param>
    public static PassStep Step(int number, int ready = Reached) => new([Paid[number - 1]], PrizeState.Locked, Free[number - 1],
        number < ready ? PrizeState.Taken : number == ready ? PrizeState.Ready : PrizeState.Coming, number <= Reached ? 1 : number == Reached + 1 ? .55f : 0);

    /// <summary>All steps side by side.</summary>
    public static void Fill(Row lanes, int ready = Reached)
    {
        lanes.Clear();
        for (int step = 1; step <= StepCount; step++)
        {
            var item = new UI_BattlePassItem(step, static (_, _) => { });
            item.Show(Step(step, ready));
            lanes.Add(item);
        }
    }
}
