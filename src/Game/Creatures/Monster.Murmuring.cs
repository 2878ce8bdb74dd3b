namespace Corvalis.Brambleton;

/// <remarks>Now and then, somebody who sets off for a walk or for work says something small.</remarks>
public partial class Monster
{
    const double SecondsOfSilence = 15;

    static double _nextWord;

    /// <summary>Each breed has a voice of its own. When one has spoken, the others listen.</summary>
    void Say(string aside)
    {
        if (Clock.RealTime < _nextWord || !AudioPlayer.Exists || Definition.PrefabName.Split('_') is not [_, var breed, ..]) return;
        _nextWord = Clock.RealTime + SecondsOfSilence;
        Sounds.Play($"{aside}_{breed}");
    }
}
