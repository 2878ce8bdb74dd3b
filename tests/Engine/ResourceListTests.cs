/*
 * Writes a list of a small temporary game folder, then damages the folder and checks which
 * complaint ResourceList makes. The list has to be written first, since it records the whole
 * state.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class ResourceListTests : IDisposable
{
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("brambleton-tests-");

    [Theory]
    [InlineData("whole", "")]
    [InlineData("cut off", "A file of the game is damaged: ")]
    [InlineData("lost", "A file of the game is missing: ")]
    [InlineData("nothing there", "The game's files are missing: ")]
    public void AHoleInTheGameIsNamed(string what, string complaint)
    {
        string file = Path.Combine(_folder.CreateSubdirectory("Data").FullName, "Old Names");
        File.WriteAllText(file, "Tulip");
        ResourceList.Write(_folder.FullName);

        if (what == "cut off") File.WriteAllText(file, "Tul");
        if (what == "lost") File.Delete(file);
        // For "nothing there" the check looks into Data, a folder for which no list was written.
        var trouble = Record.Exception(() => ResourceList.Check(what == "nothing there" ? _folder.FullName + "/Data" : _folder.FullName));
        Assert.StartsWith(complaint, trouble?.Message ?? "");
        // Any message starts with an empty string, so the whole game needs this second check.
        Assert.Equal(what == "whole", trouble is null);
    }

    public void Dispose() => _folder.Delete(recursive: true);
}
