namespace Corvalis.Brambleton.Tests;

public sealed class FeatureTests
{
    /// <summary>When a lesson begins stands in its own YAML. The core tells what has happened, and asks what is due.</summary>
    [Fact]
    public void TheCoreBeginsNoLesson()
    {
        string game = Path.Combine(FindRoot(), "src", "Game");
        string[] own = [Path.Combine(game, "Features"), Path.Combine(game, "Lessons"), Path.Combine(game, "obj")];
        var core = Directory.EnumerateFiles(game, "*.cs", SearchOption.AllDirectories).Where(file => !own.Any(file.StartsWith));
        Assert.Empty(core.Where(static file => File.ReadAllText(file).Contains("RunTutorWith")).Select(Path.GetFileName));
    }

    static string FindRoot()
    {
        string? folder = AppContext.BaseDirectory;
        while (folder is not null && !File.Exists(Path.Combine(folder, "Brambleton.slnx"))) folder = Path.GetDirectoryName(folder);
        return folder ?? throw new DirectoryNotFoundException();
    }
}
