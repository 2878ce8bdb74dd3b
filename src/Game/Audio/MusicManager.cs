namespace Corvalis.Brambleton;

/// <summary>Changes the music with the place: one piece at a time, with a breath between two.</summary>
public sealed class MusicManager : Singleton<MusicManager>
{
    public const string Folder = "BGM/";

    /// <summary>Says which levels have a piece of their own.</summary>
    public const string Places = Folder + "places";

    const float FadeTime = 1; // seconds
    const float Breath = 3;

    /// <summary>After about so long, at the end of a round, everybody is glad of a rest, and at home of another piece.</summary>
    const float SecondsOfPiece = 270, Rest = 25;

    const string MUSIC_Neighbor = "garden", MUSIC_Forest = "wood-";
    const int FloorsOfStorey = 10, Storeys = 5;

    static readonly string[] MUSIC_Home = ["home-1", "home-2"];
    static readonly string[] MUSIC_Level = ["level-1", "level-2"];

    readonly Dictionary<string, string> _places = (Resources.Text(Places) ?? "")
        .Split('\n', StringSplitOptions.RemoveEmptyEntries)
        .Select(static line => line.Split(' '))
        .ToDictionary(static words => words[0], static words => words[1]);

    readonly Component_PlayingAudio m_audioPlayer;
    SoundClip? CurrentMusicTrack;
    SoundClip? m_nextTrack;
    float m_nextTrackVolume = .5f;
    float m_delayBetweenTracks;
    bool m_fadeInNextTrack;
    float m_fadeInNextTrackTime = 1;
    double _endsAt;

    public MusicManager() => m_audioPlayer = new SceneObject("MusicPlayer", SceneObject).Add<Component_PlayingAudio>();

    public static Component_PlayingAudio AudioPlayer => Instance.m_audioPlayer;

    /// <summary>The player's volume for music, from 0 to 1.</summary>
    public float Volume { get; private set; } = .5f;

    /// <summary>The name of the piece that plays or is about to.</summary>
    public string TrackName => (m_nextTrack ?? CurrentMusicTrack)?.Name ?? "";

    public static bool Is(AudioStateID state) => AudioPlayer.AudioState == state;

    /// <summary>Plays what belongs to the place where the player is.</summary>
    /// <returns>Whether it begins; if not, one may try again later.</returns>
    public bool StartTrack()
    {
        if (TrackOfPlace() is not { } name) return false;
        var track = Load(name);
        if (track != CurrentMusicTrack) return RequestTrack(track, Volume, true, FadeTime, Breath, false, FadeTime);
        m_nextTrack = null; // he has come back before another piece could begin
        m_audioPlayer.SetBaseVolume(Volume);
        m_audioPlayer.FadeIn(FadeTime, forceToNoVolumeFirst: false);
        return true;
    }

    /// <summary>Every ten floors somebody joins in, without a break.</summary>
    public void StartTrackOfForest(int floor = 1)
    {
        var track = Load($"{MUSIC_Forest}{Math.Clamp((floor - 1) / FloorsOfStorey + 1, 1, Storeys)}");
        if (m_nextTrack is null && CurrentMusicTrack != track && CurrentMusicTrack?.Name.StartsWith(MUSIC_Forest) == true)
            m_audioPlayer.GoOnWith(CurrentMusicTrack = track);
        else RequestTrack(track, Volume, true, FadeTime, Breath, false, FadeTime);
    }

    /// <summary>Sees to it that there is music, and brings back what has faded.</summary>
    public void TryStartOrContinueTrack()
    {
        switch (m_audioPlayer.AudioState)
        {
            case AudioStateID.Paused:
                m_audioPlayer.UnPause(fadeIn: true);
                break;
            case AudioStateID.NotStarted:
            case AudioStateID.PlayingNormally when m_audioPlayer.IsMuted:
                StartTrack();
                break;
            case AudioStateID.FadingOut or AudioStateID.PlayingNormally when m_nextTrack is null:
                m_audioPlayer.FadeIn(FadeTime, forceToNoVolumeFirst: false);
                break;
        }
    }

    public void StopTrack()
    {
        m_audioPlayer.FadeOut(FadeTime, 0, pauseAfterFade: false);
        CurrentMusicTrack = null;
    }

    /// <returns>False when that piece plays already.</returns>
    public bool RequestTrack(
        SoundClip? requestedMusicTrack, float volume, bool fadeOutCurrentTrack, float fadeOutTime, float pauseBetweenTracks, bool fadeInNextTrack, float fadeInTime)
    {
        if (requestedMusicTrack is null || (requestedMusicTrack == CurrentMusicTrack && volume == m_nextTrackVolume)) return false;
        (m_nextTrack, m_nextTrackVolume, m_delayBetweenTracks) = (requestedMusicTrack, Volume, pauseBetweenTracks);
        (m_fadeInNextTrack, m_fadeInNextTrackTime) = (fadeInNextTrack, fadeInTime);
        if (fadeOutCurrentTrack && CurrentMusicTrack is not null)
        {
            m_audioPlayer.FadeOut(fadeOutTime, 0, pauseAfterFade: false);
            return true;
        }
        if (CurrentMusicTrack is not null) m_audioPlayer.KillAudioManually();
        BeginNextTrack(fadeInNextTrack, fadeInTime);
        return true;
    }

    public void BeginNextTrack(bool fadeIn, float fadeInTime)
    {
        CurrentMusicTrack = null;
        if (m_nextTrack is not { } next)
        {
            EngineLog.Error("BeginNextTrack() in MusicManager cannot play next track because m_nextTrack is null.");
            return;
        }
        float round = Math.Max(1, m_audioPlayer.InitMusic(next, m_nextTrackVolume, m_delayBetweenTracks, fadeIn, fadeInTime));
        _endsAt = Clock.RealTime + m_delayBetweenTracks + Math.Max(1, Math.Round(SecondsOfPiece / round)) * round - FadeTime;
        (CurrentMusicTrack, m_nextTrack) = (next, null);
    }

    /// <summary>What has faded makes room for the next piece.</summary>
    public void Event_FadeOutComplete()
    {
        if (m_nextTrack is not null) BeginNextTrack(m_fadeInNextTrack, m_fadeInNextTrackTime);
    }

    public void SetVolume(float vol)
    {
        Volume = m_nextTrackVolume = vol; // also of the piece that is about to begin
        m_audioPlayer.SetCurrentVolume(vol, makeThisNewBaselineVolume: true);
    }

    protected override void OnUpdate()
    {
        if (Clock.RealTime < _endsAt || CurrentMusicTrack is null || m_nextTrack is not null || !Is(AudioStateID.PlayingNormally)) return;
        string other = !MUSIC_Home.Contains(CurrentMusicTrack.Name) ? CurrentMusicTrack.Name : MUSIC_Home[CurrentMusicTrack.Name == MUSIC_Home[0] ? 1 : 0];
        RequestTrack(Open(other), Volume, fadeOutCurrentTrack: true, FadeTime, Rest, fadeInNextTrack: false, FadeTime);
    }

    string? TrackOfPlace()
    {
        if (Game.GameState == GameStateID.InFriendCamp) return MUSIC_Neighbor;
        if (_places.TryGetValue(Game.CurrentLevelID, out string? own)) return own;
        if (Game.InAHomeArea) return MUSIC_Home[Globals.RandomInt(0, MUSIC_Home.Length - 1)];
        if (Game.InAwayLevel) return MUSIC_Level[Math.Clamp(Game.CurrentLevel!.Data.MusicTrackIndex, 0, MUSIC_Level.Length - 1)];
        EngineLog.Error("Trying to start a music track from an unhandled scene in MusicManager.");
        return null;
    }

    /// <summary>The same clip for the same piece, so that one knows it again.</summary>
    SoundClip Load(string name)
    {
        if (CurrentMusicTrack?.Name == name) return CurrentMusicTrack;
        return m_nextTrack?.Name == name ? m_nextTrack : Open(name);
    }

    static SoundClip Open(string name) => new(name, [$"{Folder}{name}.wav"]);
}
