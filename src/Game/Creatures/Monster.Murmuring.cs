namespace Corvalis.Brambleton;

/// <remarks>Now and then, somebody who sets off for a walk says something small.</remarks>
public partial class Monster
{
    const double SecondsOfSilence = 25;
    const float Murmur = .35f;

    static double _nextMurmur;

    /// <summary>Each has a voice of its own. As long as one has spoken, the others listen.</summary>
    void Say()
    {
        if (Clock.RealTime < _nextMurmur || !AudioPlayer.Exists) return;
        _nextMurmur = Clock.RealTime + SecondsOfSilence;
        AudioPlayer.Instance.PlaySoftly($"ElfWhisper_0{GUID % 3 + 1}", Murmur);
    }
}
