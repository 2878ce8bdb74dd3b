namespace Corvalis.Brambleton.Tests;

/// <summary>Keeps what a killed game leaves: copies of the disk as it was at certain moments.</summary>
sealed class PulledPlug(TemporaryFolder folder)
{
    /// <summary>A folder for each moment.</summary>
    public List<string> Left { get; } = [];

    /// <summary>Saves all that can be saved, and then the game could be killed.</summary>
    public void Pull()
    {
        QVSaveLoad.AutoSaveLevel();
        PullUnsaved();
    }

    /// <summary>There is only what the game has saved by itself.</summary>
    public void PullUnsaved()
    {
        QVSyncManager.Instance!.Flush();
        string disk = Directory.CreateDirectory(folder.File($"{Left.Count}")).FullName;
        foreach (string file in Directory.GetFiles(folder.Path)) File.Copy(file, Path.Combine(disk, Path.GetFileName(file)));
        Left.Add(disk);
    }
}
