namespace Corvalis.Brambleton.Tests;

/// <summary>He reads his letters, and takes what lies in them.</summary>
sealed class LetterHabit : Habit
{
    public override (string Gift, Action Take)? Look(Resident player) =>
        Globals.mailDataList.Find(static it => it is { HasGoods: true, hasRead: false, IsControl: false }) is { } letter ? ("letter", () =>
        {
            player.Meet(letter.Title);
            MailGoods.Throw(letter, static _ => { });
        }) : null;
}
