namespace Corvalis.Brambleton;

/// <remarks>What belongs to the place where it began: whoever leaves sees no more of it.</remarks>
public static partial class Globals
{
    const float ShortestPause = .2f, LongestPause = .4f;

    /// <param name="abortIfSceneChanges">Whether it makes sense only here.</param>
    public static void WaitThenDo(float seconds, Action action, bool abortIfSceneChanges)
    {
        var place = Game.CurrentLevel;
        DelayInvoke.DelayDo(() => { if (!abortIfSceneChanges || IsStillAt(place)) action(); }, seconds);
    }

    /// <summary>The first one rises from the lower edge of the screen.</summary>
    public static void PlayFireworks(int amount)
    {
        var screen = GuiManager.GetWorldSpaceRectOfScreenByRatio(0, 0, 1, 1);
        PlayFireworksAt(amount, new(screen.MidX, screen.Bottom));
    }

    /// <summary>The first one bursts here, all others anywhere in the sky.</summary>
    public static void PlayFireworksAt(int amount, Vector2 position)
    {
        PlaySingleFireworkAt(position);
        if (amount > 1) WaitThenDo(Random(ShortestPause, LongestPause), () => PlayFireworksAt(amount - 1, SomewhereInTheSky()), abortIfSceneChanges: true);
    }

    static void PlaySingleFireworkAt(Vector2 position)
    {
        EffectRenderer.Play("FireworksFX", position);
        Sounds.Play(static it => it.SFX_Bundle_ZezoAppear_Fireworks);
    }

    /// <summary>In the upper half of the screen, but not at its edges.</summary>
    static Vector2 SomewhereInTheSky()
    {
        var sky = GuiManager.GetWorldSpaceRectOfScreenByRatio(.1f, 0, .9f, .5f);
        return new(Random(sky.Left, sky.Right), Random(sky.Bottom, sky.Top));
    }

    static bool IsStillAt(Level? place) => Game.CurrentLevel == place && !Game.IsChangingScenes;
}
