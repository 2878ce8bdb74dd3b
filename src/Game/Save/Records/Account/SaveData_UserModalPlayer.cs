/*
 * Stores the player's public profile: names, picture, scores and guild. Snapshots of the player
 * load it from QVSaveLoad.PROFILE and copy the camp name and picture, and the card for other
 * players takes Sex as well. The fields have no initial values, so texts and the list of flags are
 * null in a fresh record, and numbers are 0.
 */
using static Corvalis.Brambleton.SyncData_UserModalPlayer;

namespace Corvalis.Brambleton;

public static class SyncData_UserModalPlayer
{
    public enum Keys
    {
        /// <summary>
        /// Numbered by position, from 0 for ProfilePicUrl to 14 for Sex, so a name added in the
        /// middle would shift the later ones.
        /// </summary>
        ProfilePicUrl, Name, CampName, Tag, DragonPower, DragonsDiscovered, Score, StarCount, BestLevelId, VelmarcId, Disabled, GuildId,
        GuildRole, GoogleAchieveMonsterNumber, Sex,
    }
}

/// <summary>The player, as others see him.</summary>
public sealed class SaveData_UserModalPlayer : SaveRecord<SaveData_UserModalPlayer>
{
    public string? ProfilePicUrl;
    public string? Name;
    public string? CampName;
    public string? Tag;
    public int DragonPower;
    public int DragonsDiscovered;
    public int Score;
    public int StarCount;
    public string? BestLevelId;
    public string? VelmarcId;
    public bool Disabled;
    public string? GuildId;
    public int GuildRole;

    /// <summary>Which numbers of creatures were told to the publisher.</summary>
    public List<bool>? m_googleAchieveMonsterNumber;

    /// <summary>
    /// Copied to the player's card, where 0 also stands for a missing profile.
    /// </summary>
    public int Sex;

    protected override RecordTable<SaveData_UserModalPlayer> Table => _table;

    /// <summary>
    /// The entries are marked with the format itself, 33, and none with an earlier one; Sex is the
    /// exception, marked TextOnly.
    /// </summary>
    static readonly RecordTable<SaveData_UserModalPlayer> _table = new RecordTable<SaveData_UserModalPlayer>(format: 33)
        .Field(Keys.ProfilePicUrl, r => ref r.ProfilePicUrl, since: 33)
        .Field(Keys.Name, r => ref r.Name, since: 33)
        .Field(Keys.CampName, r => ref r.CampName, since: 33)
        .Field(Keys.Tag, r => ref r.Tag, since: 33)
        .Field(Keys.DragonPower, r => ref r.DragonPower, since: 33)
        .Field(Keys.DragonsDiscovered, r => ref r.DragonsDiscovered, since: 33)
        .Field(Keys.Score, r => ref r.Score, since: 33)
        .Field(Keys.StarCount, r => ref r.StarCount, since: 33)
        .Field(Keys.BestLevelId, r => ref r.BestLevelId, since: 33)
        .Field(Keys.VelmarcId, r => ref r.VelmarcId, since: 33)
        .Field(Keys.Disabled, r => ref r.Disabled, since: 33)
        .Field(Keys.GuildId, r => ref r.GuildId, since: 33)
        .Field(Keys.GuildRole, r => ref r.GuildRole, since: 33)
        .Field(Keys.GoogleAchieveMonsterNumber, r => ref r.m_googleAchieveMonsterNumber, FieldForms.Flags, since: 33)
        .Field(Keys.Sex, r => ref r.Sex, since: TextOnly);
}
