/*
 * Silences the compiler's CS8618 warning, about a non-nullable member left unset by a constructor,
 * where that member is a public field. The compiler hands its reported warnings to
 * ReportSuppressions, which looks up each one's member in the syntax tree.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Quillmoor.Analyzers;

/// <summary>Lets constructors leave public fields empty: those are for layouts to fill, which a test checks. All else keeps the warning.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class LayoutFieldSuppressor : DiagnosticSuppressor
{
    private static readonly SuppressionDescriptor FilledByLayout = new("QM0001", "CS8618", "A layout fills the field.");

    public override ImmutableArray<SuppressionDescriptor> SupportedSuppressions => [FilledByLayout];

    public override void ReportSuppressions(SuppressionAnalysisContext context)
    {
        // The warning itself may point at a constructor; its first additional location is the
        // member.
        foreach (Diagnostic warning in context.ReportedDiagnostics)
            if (IsPublicField(warning.AdditionalLocations[0])) context.ReportSuppression(Suppression.Create(FilledByLayout, warning));
    }

    /// <summary>
    /// The node found is a variable inside the declaration, so the search climbs to where the
    /// modifiers stand. A property has no such ancestor and keeps its warning.
    /// </summary>
    private static bool IsPublicField(Location member) =>
        member.SourceTree!.GetRoot().FindNode(member.SourceSpan).FirstAncestorOrSelf<FieldDeclarationSyntax>() is { } field
        && field.Modifiers.Any(SyntaxKind.PublicKeyword);
}
