using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Corvalis.Brambleton.Analyzers;

/// <summary>Finds where somebody names what only a feature declares: then that feature couldn't be taken out with its folder.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class FeatureAnalyzer : DiagnosticAnalyzer
{
    const string Features = "/src/Game/Features/";

    static readonly DiagnosticDescriptor Rule = new(
        "BRM002",
        "Only a feature names what it alone declares",
        "This file names {0}, which only the feature {1} declares: move it into the core, or let the feature do this itself",
        "Design",
        DiagnosticSeverity.Error,
        isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [Rule];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterCompilationStartAction(static start =>
        {
            var names = FindNames(start.Compilation);
            if (names.Count > 0) start.RegisterSemanticModelAction(file => Check(file, names));
        });
    }

    /// <summary>Words that may stand for something of a feature, and whose it is; null if several have one. To ask for the meaning of every word would take
    /// as long as the build.</summary>
    static Dictionary<string, string?> FindNames(Compilation compilation)
    {
        Dictionary<string, string?> names = [];
        foreach (var symbol in compilation.GetSymbolsWithName(static _ => true, SymbolFilter.All))
        {
            if (FindOther(symbol, own: null) is not { } feature || !IsWayIn(symbol, feature)) continue;
            Add(symbol.Name, feature);
            if (symbol.Name.EndsWith("Attribute", StringComparison.Ordinal)) Add(symbol.Name.Substring(0, symbol.Name.Length - "Attribute".Length), feature);
        }
        return names;

        void Add(string name, string feature) => names[name] = names.TryGetValue(name, out string? other) && other != feature ? null : feature;
    }

    /// <summary>Nobody comes to the members of a feature's own class without naming that.</summary>
    static bool IsWayIn(ISymbol symbol, string feature) =>
        symbol.ContainingType is not { } type || FindOther(type, own: null) != feature || symbol is IMethodSymbol { IsExtensionMethod: true };

    static void Check(SemanticModelAnalysisContext file, Dictionary<string, string?> names)
    {
        string? own = FeatureOf(file.SemanticModel.SyntaxTree);
        foreach (var word in file.SemanticModel.SyntaxTree.GetRoot(file.CancellationToken).DescendantNodes().OfType<SimpleNameSyntax>())
        {
            string name = word.Identifier.ValueText;
            if (!names.TryGetValue(name, out string? owner) || (owner is not null && owner == own)) continue;
            if (file.SemanticModel.GetSymbolInfo(word, file.CancellationToken).Symbol is { } symbol && FindOther(symbol, own) is { } feature)
                file.ReportDiagnostic(Diagnostic.Create(Rule, word.GetLocation(), name, feature));
        }
    }

    /// <summary>The other feature that declares it; null if this one does as well, or the core.</summary>
    static string? FindOther(ISymbol symbol, string? own)
    {
        string? feature = null;
        foreach (var place in symbol.Locations)
        {
            feature = place.SourceTree is { } tree ? FeatureOf(tree) : null;
            if (feature is null || feature == own) return null;
        }
        return feature;
    }

    static string? FeatureOf(SyntaxTree tree)
    {
        string path = tree.FilePath.Replace('\\', '/');
        int start = path.IndexOf(Features, StringComparison.Ordinal);
        return start < 0 ? null : path.Substring(start + Features.Length).Split('/')[0];
    }
}
