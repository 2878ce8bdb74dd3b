/*
 * Ties the post to the game's hooks: saved letters load with the player's data, a new date
 * requests letters, and OnPost settles what is still owed.
 */
namespace Corvalis.Brambleton;

/// <summary>The post.</summary>
sealed class LettersFeature() : Feature(order: 100)
{
    protected override IEnumerable<string> Memories => [MailGoods.OwedKey, LocalDB.LettersKey];

    protected internal override void OnLoaded(SaveData_PlayerData? saved) => LocalDB.LoadLocalMailData();

    protected internal override void OnPost() => MailGoods.Settle();

    protected internal override void OnDate(int pluck) => Globals.RequestMailData(null);
}
