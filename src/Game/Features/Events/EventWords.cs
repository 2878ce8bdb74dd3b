namespace Corvalis.Brambleton;

/// <summary>Events have things of their own, which are promised under one name for all of them.</summary>
sealed class EventWords : RewardWord
{
    protected override string StandsFor(string word, bool isFestival) => isFestival
        ? EventObjectConfig.GetFestivalObjPrefabName(LocalDB.curFestivalLevelId, word)
        : EventObjectConfig.GetEventObjPrefabName(LocalDB.curEventLevelId, word);
}
