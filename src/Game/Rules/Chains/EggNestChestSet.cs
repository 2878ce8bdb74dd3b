/*
 * One row of the sheet, linking four kinds by prefab name, with the table that tells which heading
 * fills which field.
 */
using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>An egg, and what holds several of its kind.</summary>
public sealed class EggNestChestSet
{
    public string EggPrefabName = "";
    public string NestPrefabName = "";
    public string EggChestPrefabName = "";
    public string NestVaultPrefabName = "";

    /// <summary>
    /// Each entry returns a ref to its field, so the reader can write into it.
    /// </summary>
    public static readonly SheetColumns<EggNestChestSet> Columns = new()
    {
        { "Egg", s => ref s.EggPrefabName, Required },
        { "Nest", s => ref s.NestPrefabName, Required },
        { "Chest", s => ref s.EggChestPrefabName, Required },
        { "Vault", s => ref s.NestVaultPrefabName, Required },
    };
}
