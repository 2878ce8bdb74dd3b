/*
 * Names templates as constants, so that those who define and those who request one can share a
 * spelling.
 */
namespace Corvalis.Brambleton;

/// <summary>The templates that the code itself asks for.</summary>
public static partial class PrefabDB
{
    /// <summary>
    /// MarkerTemplates.Define writes this name out itself, so change both together.
    /// </summary>
    public const string kPrefabName_BlueUseArrow = "BlueUseArrow_Root";
    public const string kPrefabName_GameObject_RedTarget = "RedTarget";
    public const string kPrefabName_DailyQuest_Ship = "Duzo_Ship";
    public const string kPrefabName_CloudDungeon_Key = "Key_Cloud_Dungeon";
    public const string kPrefabName_Particles_ChimneySmoke = "ParticleRoot_ChimneySmoke";
}
