namespace Corvalis.Brambleton.Tests;

/// <summary>Taps what the player reads, wherever on its button the words stand.</summary>
static class Finger
{
    public static void Press(string words) => Assert.True(TryPress(words), $"Nobody can press '{words}'.");

    public static bool TryPress(string words) => TryPress(Interface.FindText(words));

    public static bool TryPress(Widget? it)
    {
        while (it && it.Tapped is null) it = it.Around;
        if (!it) return false;
        it.Tapped!();
        return true;
    }
}
