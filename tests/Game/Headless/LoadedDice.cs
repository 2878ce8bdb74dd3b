namespace Corvalis.Brambleton.Tests;

/// <summary>Chance that a test has settled: it gives these numbers from 0 to 1 in turn, again and again.</summary>
sealed class LoadedDice(params double[] rolls) : Random
{
    int _next;

    public static void Put(params double[] rolls) => Globals.s_randomNumberGenerator = new LoadedDice(rolls);

    public override double NextDouble() => rolls[_next++ % rolls.Length];

    public override int Next(int maxValue) => (int)(NextDouble() * maxValue);
}
