namespace Corvalis.Brambleton;

/// <summary>The post.</summary>
sealed class LettersFeature() : Feature(order: 100)
{
    protected internal override void OnLoaded(SaveData_PlayerData? saved) => LocalDB.LoadLocalMailData();
}
