/*
 * Compiles three small sources in memory, runs FeatureAnalyzer over them and compares the name it
 * reports with the expected one. Core and Feature stand at fixed paths, while the third source,
 * which uses them, moves between folders. The same code must be reported outside the feature's
 * folder and pass within it.
 */
using Corvalis.Brambleton.Analyzers;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Corvalis.Brambleton.Tests;

public class FeatureAnalyzerTests
{
    const string Core = """
        partial class Thing { public static void Move() { } static partial void OnMoved(); }
        class MarkAttribute : System.Attribute;
        """;

    const string Feature = """
        partial class Thing { public static void Hatch() { } static partial void OnMoved() { } public static int s_eggs; }
        class Egg { public const int Size = 1; }
        static class Eggs { public static void Warm(this Thing thing) { } }
        class EggAttribute : System.Attribute;
        namespace Nests { }
        """;

    /// <summary>
    /// An empty second value means that nothing is reported. The row that begins with a brace
    /// closes class Code early, so that the template's last brace closes namespace Trees instead.
    /// </summary>
    [Theory]
    [InlineData("void M() => Thing.Move();", "")]
    [InlineData("void M() => Thing.Hatch();", "Hatch")] // the class is the core's, the member isn't
    [InlineData("int M() => Thing.s_eggs;", "s_eggs")]
    [InlineData("void M(Thing it) => it.Warm();", "Warm")]
    [InlineData("System.Collections.Generic.List<Egg> M() => [];", "Egg")]
    [InlineData("[Mark] void M() { }", "")]
    [InlineData("[Egg] void M() { }", "Egg")]
    [InlineData("} namespace Trees { using Nests;", "Nests")]
    [InlineData("string M() => nameof(Egg);", "Egg")]
    public async Task NobodyElseNamesWhatOnlyAFeatureDeclares(string member, string named)
    {
        // The user stands outside the features, then in another feature, then in the one that
        // declares the names; just the last may use them.
        Assert.Equal(named, await Find("/src/Game/Board/Code.cs", member));
        Assert.Equal(named, await Find("/src/Game/Features/Nests/Code.cs", member));
        Assert.Equal("", await Find("/src/Game/Features/Eggs/Code.cs", member));
    }

    static async Task<string> Find(string path, string member)
    {
        var references = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator)
            .Select(file => MetadataReference.CreateFromFile(file));
        var compilation = CSharpCompilation.Create(
            "Code",
            [
                CSharpSyntaxTree.ParseText(Core, path: "/src/Game/Core/Thing.cs"),
                CSharpSyntaxTree.ParseText(Feature, path: "/src/Game/Features/Eggs/Thing.Eggs.cs"),
                CSharpSyntaxTree.ParseText($$"""class Code { {{member}} }""", path: path),
            ],
            references,
            new(OutputKind.DynamicallyLinkedLibrary));
        // Code that doesn't compile could leave names unresolved, and the empty expectations would
        // then pass for the wrong reason.
        Assert.Empty(compilation.GetDiagnostics().Where(it => it.Severity == DiagnosticSeverity.Error));

        var found = await compilation.WithAnalyzers([new FeatureAnalyzer()]).GetAnalyzerDiagnosticsAsync();
        // The name is the fourth word of the message, so rewording the message can break this.
        // Several findings are joined by blanks, and none gives an empty string.
        return string.Join(" ", found.Select(it => it.GetMessage().Split(' ')[3].TrimEnd(',')));
    }
}
