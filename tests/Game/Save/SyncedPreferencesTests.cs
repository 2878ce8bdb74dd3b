/*
 * Checks the numbers under which preferences are synced, and the snapshot that takes them to
 * another device. GetSaveDataObject gathers the values under their numbers, and Import puts them
 * back into Prefs under their names.
 */
namespace Corvalis.Brambleton.Tests;

public class SyncedPreferencesTests
{
    public SyncedPreferencesTests() => FreshStatics.Restore();

    [Fact]
    public void NumbersNameWhatTheyAlwaysHave()
    {
        var names = SaveData_PlayerPrefs.IntValueStrKeyDic;
        Assert.Equal(["MBP_Completed_9", "MBP_OpenBefore", "AST_IR_6", "ASS_BT_19", "Tutor_Tip_DemonIsland_EvilFog", "Tutor_Tip_DemonIsland_EnergyBuy", "MBP_UCDF"],
            new[] { 10049, 10052, 10107, 10127, 10138, 10160, 10240 }.Select(number => names[number]));
        // A snapshot holds numbers instead of names, so a number that changed its name would set
        // the wrong preference. The counts show an entry added or lost.
        Assert.Equal((243, 52), (names.Count, SaveData_PlayerPrefs.StringValueStrKeyDic.Count));
        Assert.Equal(("EvtLvStartTime", "TDN_LRT"), (SaveData_PlayerPrefs.StringValueStrKeyDic[20018], SaveData_PlayerPrefs.StringValueStrKeyDic[20053]));
    }

    [Fact]
    public void AnotherDeviceGetsThePlayersPreferences()
    {
        Assert.Equal("""{"10218":1}""", SaveData_PlayerPrefs.GetSaveDataObject().WriteToIntKeyJson());
        Prefs.SetInt("TDN_RRB", 4);
        Prefs.SetString("LastDay", "2025,64");
        var snapshot = SaveData_PlayerPrefs.GetSaveDataObject();

        Prefs.DeleteAll();
        Prefs.SetInt("AdRemoved", 1);
        Prefs.SetInt("volume", 3);
        // Neither AdRemoved nor volume is in the snapshot. The first is synced and goes; the
        // second belongs to this device and keeps its 3.
        SaveData_PlayerPrefs.Import(snapshot);
        Assert.Equal((4, "2025,64", 3), (Prefs.GetInt("TDN_RRB"), Prefs.GetString("LastDay"), Prefs.GetInt("volume")));
        Assert.False(Prefs.HasKey("AdRemoved"));
    }

    [Fact]
    public void ABadSnapshotChangesNothing()
    {
        Prefs.SetInt("AdRemoved", 1);
        var snapshot = new QVSyncObject();
        // This number needs an integer. Import has to fail before it removes anything, or
        // AdRemoved would be gone.
        snapshot.SetValue(10240, "many");
        Assert.Throws<FormatException>(() => SaveData_PlayerPrefs.Import(snapshot));
        Assert.True(Prefs.HasKey("AdRemoved"));
    }
}
