/*
 * Runs a headless game and checks what its sound managers do as frames pass. Effects are judged by
 * the voices in the shared Mixer or by the manager's own count, and music by track name, volume
 * and state. Mixer counts are compared with what was there before where music may already be
 * playing. Fades need frames to finish, so most checks come after a step that is longer than the
 * fade.
 */
namespace Corvalis.Brambleton.Tests;

public class AudioTests
{
    const string AnyBoard = ".";

    [Fact]
    public void ALoopEndsWithWhatItSoundsFor()
    {
        using var game = new HeadlessGame(AnyBoard);
        var audio = AudioManager.Instance;
        int music = Mixer.Voices;
        var snorer = new SceneObject("Snorer");
        int first = audio.LoopAt(audio.SFX_EnemyChannelMagic_LOOP, snorer, killSoundWhenSourceDies: true);
        int second = audio.LoopAt(audio.SFX_EnemyChannelMagic_LOOP, Vector2.Zero);
        Assert.Equal((2, 3, music + 2), (first, second, Mixer.Voices));

        // One loop ends with its object and the other by its number. The number 99 belongs to
        // neither loop and must not disturb anything.
        snorer.Destroy();
        audio.StopLoop(second);
        audio.StopLoop(99);
        Assert.Equal(music, VoicesAfterAMoment(game));
    }

    [Fact]
    public void AOneShotIsForgottenWhenItHasEndedOrItsObjectIsGone()
    {
        using var game = new HeadlessGame(AnyBoard);
        var bell = new SceneObject("Bell");
        AudioManager.Instance.Play(AudioManager.Instance.SFX_ButtonClick1);
        AudioManager.Instance.PlayAt(AudioManager.Instance.SFX_LevelComplete_1, bell);
        Assert.Equal(2, AudioManager.Instance.PlayingCount);

        // By now the click has ended, while the longer sound is still held by the bell.
        game.Step(60);
        Assert.Equal(1, AudioManager.Instance.PlayingCount);
        bell.Destroy();
        // The count is looked at after a frame has passed since the bell was destroyed.
        game.Step();
        Assert.Equal(0, AudioManager.Instance.PlayingCount);
    }

    [Fact]
    public void WhatIsFoundFiveTimesAtOnceIsHeardOnce()
    {
        using var game = new HeadlessGame(AnyBoard);
        int before = Mixer.Voices;
        for (int i = 0; i < 5; i++) AudioManager.Instance.Play(AudioManager.Instance.SFX_JustDiscoveredItem);
        Assert.Equal(before + 1, Mixer.Voices);
        // Ten frames later the same sound may start again, although the first is still being
        // played.
        game.Step(10);
        AudioManager.Instance.Play(AudioManager.Instance.SFX_JustDiscoveredItem);
        Assert.Equal(before + 2, Mixer.Voices);
    }

    [Fact]
    public void BundlesTakeTurnsAndClimbWithTheItemLevel()
    {
        using var game = new HeadlessGame(AnyBoard);
        var pages = AudioManager.Instance.SFX_Bundle_PageFlipSound;
        var merges = AudioManager.Instance.SFX_Bundle_Match3_Object!;
        // There are two page sounds, so the third pick is the first one again. Without the reset
        // below, the next would be "page-close".
        Assert.Equal(["page-open", "page-close", "page-open"], Enumerable.Range(0, 3).Select(_ => AudioBundle.GetClip(pages, BundlePlayTypeID.Sequential)!.Name));

        AudioBundle.ResetSequentialPlayIndicesForAllBundles();
        Assert.Equal("page-open", AudioBundle.GetClip(pages, BundlePlayTypeID.Sequential)!.Name);
        // Levels count from one and wrap round: with three sounds, levels 1 to 5 give indices 0,
        // 1, 2, 0, 1, so two beyond the length gives index 1.
        Assert.Same(merges[1], AudioBundle.GetClip(merges, BundlePlayTypeID.BasedOnItemLevel, merges.Length + 2));
    }

    [Fact]
    public void MusicBeginsWithThePlaceSoftensFadesAndComesBack()
    {
        using var game = new HeadlessGame(AnyBoard);
        Assert.Equal("level-1", MusicManager.Instance.TrackName);
        MusicManager.Instance.SetVolume(.8f);
        Assert.True(MusicManager.Instance.RequestTrack(new("tune", ["none"]), .8f, fadeOutCurrentTrack: false, 1, 3, false, 1));
        MusicManager.AudioPlayer.FadeToSoft(1);
        // The fade takes a second, and 62 frames go just past it. Soft is a quarter of the volume:
        // .8 becomes .2.
        game.Step(62);
        Assert.Equal((.2f, AudioStateID.PlayingNormally), (MathF.Round(MusicManager.AudioPlayer.CurrentVolume, 3), MusicManager.AudioPlayer.AudioState));

        MusicManager.AudioPlayer.Pause(fadeOut: true);
        game.Step(62);
        Assert.True(MusicManager.Is(AudioStateID.Paused));
        // Going on after the pause brings back the full .8, not the softened .2 from before it.
        MusicManager.Instance.TryStartOrContinueTrack();
        game.Step(62);
        Assert.Equal((.8f, AudioStateID.PlayingNormally), (MusicManager.AudioPlayer.CurrentVolume, MusicManager.AudioPlayer.AudioState));
    }

    /// <summary>It gets softer while he is asked whether he wants to leave, and takes a second to come back.</summary>
    [Theory]
    [InlineData(30)]
    [InlineData(120)]
    public void WhatThePlayerHasSilencedStaysSilent(int framesSinceQuestion)
    {
        using var game = new HeadlessGame(AnyBoard);
        Ask();
        UIManager.Instance.CloseAllUI();
        game.Step(framesSinceQuestion);
        // After 30 frames the music is still on its way back, after 120 it has arrived. In neither
        // case may the old volume return over the player's zero.
        MusicManager.Instance.SetVolume(0);
        game.Step(60);
        Assert.Equal(0, MusicManager.AudioPlayer.CurrentVolume);
        Ask();
        Assert.Equal(0, MusicManager.AudioPlayer.CurrentVolume);

        void Ask()
        {
            CommonUISystem.Instance.Modal_LevelOptions.Show();
            // Long enough for the softening to end before the test goes on.
            game.Step(120);
        }
    }

    /// <summary>While it gets softer, and while one piece makes way for another.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, .8f)]
    [InlineData(.8f, .8f)]
    public void HeTurnsMusicUpAndDownWhileItFades(float first, float last)
    {
        using var game = new HeadlessGame(AnyBoard);
        MusicManager.AudioPlayer.FadeToSoft(1);
        // Softness applies to the volume set last, so .8 ends at .2. The new piece requested below
        // isn't soft and ends at the full .8.
        Assert.Equal(last / 4, VolumeAfterTurning());
        MusicManager.Instance.RequestTrack(new("tune", ["none"]), 1, fadeOutCurrentTrack: true, 1, 3, false, 1);
        Assert.Equal(last, VolumeAfterTurning());
        Assert.Equal("tune", MusicManager.Instance.TrackName);

        float VolumeAfterTurning()
        {
            foreach (float volume in (float[])[first, last])
            {
                // The two changes come 10 and 20 frames after the fade began, so both fall into
                // it.
                game.Step(10);
                MusicManager.Instance.SetVolume(volume);
            }
            game.Step(120);
            return MusicManager.AudioPlayer.CurrentVolume;
        }
    }

    [Fact]
    public void WhoStaysAtHomeHearsAnotherPiece()
    {
        using var game = new HeadlessGame(AnyBoard, isHome: true);
        string first = MusicManager.Instance.TrackName;
        // This is 280 seconds of game time, enough for the first piece to give way to another.
        game.Step(280 * Clock.Rate);
        Assert.Equal((true, false), (first.StartsWith("home"), first == MusicManager.Instance.TrackName));
        Assert.InRange(Mixer.Voices, 0, 1); // nobody listens, and what has ended is gone
    }

    /// <summary>He is back before its music could begin.</summary>
    [Fact]
    public void WhoeverOnlyLooksIntoTheForestHearsNothingOfItLater()
    {
        using var game = new HeadlessGame(AnyBoard);
        MusicManager.Instance.StartTrackOfForest();
        game.Step(30);
        MusicManager.Instance.StartTrack();
        // A forest track still waiting to start would have shown itself within these five seconds,
        // in the name or in the volume.
        game.Step(5 * Clock.Rate);
        Assert.Equal(("level-1", .5f), (MusicManager.Instance.TrackName, MusicManager.AudioPlayer.CurrentVolume));
    }

    [Fact]
    public void SomebodyJoinsInEveryTenFloorsOfTheForestWithoutABreak()
    {
        using var game = new HeadlessGame(AnyBoard);
        var music = MusicManager.Instance;
        music.StartTrackOfForest();
        // The forest's music must have settled first, because the floors below are checked for
        // playing without a fade.
        game.Step(5 * Clock.Rate);
        // Ten floors share a track: 10 gives 1, 11 gives 2 and 50 gives 5. Floor 51 stays at 5,
        // the last. One frame after the change the music must already play normally.
        var heard = new[] { 10, 11, 50, 51 }.Select(floor =>
        {
            music.StartTrackOfForest(floor);
            game.Step();
            return (music.TrackName, MusicManager.AudioPlayer.AudioState);
        }).ToArray();
        Assert.Equal(new[] { "wood-1", "wood-2", "wood-5", "wood-5" }.Select(static name => (name, AudioStateID.PlayingNormally)), heard);
    }

    static int VoicesAfterAMoment(HeadlessGame game)
    {
        game.Step(2);
        // Two frames and then a tenth of a second of mixing let stopped voices end before they are
        // counted.
        Mixer.Fill(new float[Mixer.Rate / 10 * Mixer.Channels]);
        return Mixer.Voices;
    }
}
