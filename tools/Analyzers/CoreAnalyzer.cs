/*
 * Reports an error wherever code outside the features folder uses a name that is declared only
 * inside it. When a compilation starts, FindNames gathers the names that features declare, and
 * Check then runs on each identifier and generic name. It compares the text first and asks for the
 * symbol only on a match, because binding is the slow part. Both steps rely on FeatureOf, which
 * reads the feature from the path of the declaring file.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Corvalis.Brambleton.Analyzers;

/// <summary>Finds where the core names what only a feature declares: then the feature couldn't be taken out with its folder.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class CoreAnalyzer : DiagnosticAnalyzer
{
    const string Features = "/src/Game/Features/";

    /// <summary>
    /// Check fills {0} with the word as written and {1} with the feature, in this order.
    /// </summary>
    static readonly DiagnosticDescriptor Rule = new(
        "BRM002",
        "The core names what only a feature declares",
        "The core names {0}, which only the feature {1} declares: move it into the core, or let the feature do this itself",
        "Design",
        DiagnosticSeverity.Error,
        isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [Rule];

    public override void Initialize(AnalysisContext context)
    {
        // Check may run on several threads at once; they share the set of names, which is complete
        // before the action is registered and only read afterwards.
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterCompilationStartAction(static start =>
        {
            var names = FindNames(start.Compilation);
            if (names.Count > 0) start.RegisterSyntaxNodeAction(node => Check(node, names), SyntaxKind.IdentifierName, SyntaxKind.GenericName);
        });
    }

    /// <summary>Words that may stand for something of a feature. To ask for the meaning of every word would take as long as the build.</summary>
    static HashSet<string> FindNames(Compilation compilation)
    {
        HashSet<string> names = [];
        foreach (var symbol in compilation.GetSymbolsWithName(static _ => true, SymbolFilter.All))
            if (FeatureOf(symbol) is not null)
            {
                names.Add(symbol.Name);
                // An attribute can be written without its ending: TeaAttribute is also found as
                // Tea.
                if (symbol.Name.EndsWith("Attribute", StringComparison.Ordinal)) names.Add(symbol.Name.Substring(0, symbol.Name.Length - "Attribute".Length));
            }
        return names;
    }

    static void Check(SyntaxNodeAnalysisContext context, HashSet<string> names)
    {
        // The cast holds because both registered kinds, IdentifierName and GenericName, are simple
        // names.
        var word = (SimpleNameSyntax)context.Node;
        if (!names.Contains(word.Identifier.ValueText) || FeatureOf(word.SyntaxTree) is not null) return;
        // A match in text may mean something else of the same name, so the symbol decides. A word
        // without a resolved symbol is passed over.
        if (context.SemanticModel.GetSymbolInfo(word, context.CancellationToken).Symbol is { } symbol && FeatureOf(symbol) is { } feature)
            context.ReportDiagnostic(Diagnostic.Create(Rule, word.GetLocation(), word.Identifier.ValueText, feature));
    }

    /// <summary>The one that alone declares it; null if the core does, too.</summary>
    static string? FeatureOf(ISymbol symbol)
    {
        string? feature = null;
        // A partial type or a namespace has several places, and one outside the features is enough
        // for null. So is a place in metadata, which has no source tree. If several features
        // declare it, the last place names the feature.
        foreach (var place in symbol.Locations)
        {
            feature = place.SourceTree is { } tree ? FeatureOf(tree) : null;
            if (feature is null) return null;
        }
        return feature;
    }

    static string? FeatureOf(SyntaxTree tree)
    {
        // Both kinds of slashes are made alike first: C:\work\src\Game\Features\Tea\Pot.cs gives
        // Tea. Without the folder in its path, a file counts as core and gives null.
        string path = tree.FilePath.Replace('\\', '/');
        int start = path.IndexOf(Features, StringComparison.Ordinal);
        return start < 0 ? null : path.Substring(start + Features.Length).Split('/')[0];
    }
}
