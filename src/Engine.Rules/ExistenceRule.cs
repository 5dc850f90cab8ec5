using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Engine.Rules;

/// <summary>
/// Objects and components that were destroyed are still references: nobody may ask them for null, only whether they exist. Where a
/// field has kept one, <c>?.</c>, <c>??</c> and patterns are such questions too; what was just looked up or handed over may be asked so.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class ExistenceRule : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor rule = new(
        "EXISTS", "Ask whether it exists", "A destroyed thing is not null: ask whether it Exists, or go on with what is Alive()", "Engine", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [rule];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterCompilationStartAction(static start =>
        {
            ISymbol?[] mortals = [start.Compilation.GetTypeByMetadataName("Engine.SceneObject"), start.Compilation.GetTypeByMetadataName("Engine.Component")];
            start.RegisterOperationAction(
                Check, OperationKind.ConstantPattern, OperationKind.Binary, OperationKind.IsPattern, OperationKind.IsType,
                OperationKind.ConditionalAccess, OperationKind.Coalesce, OperationKind.CoalesceAssignment);

            void Check(OperationAnalysisContext found)
            {
                if (Asked(found.Operation) is { } asked && IsMortal((asked as IPatternOperation)?.InputType ?? asked.Type))
                    found.ReportDiagnostic(Diagnostic.Create(rule, asked.Syntax.GetLocation()));
            }

            bool IsMortal(ITypeSymbol? type)
            {
                for (; type is not null; type = type.BaseType)
                    if (mortals.Contains(type, SymbolEqualityComparer.Default)) return true;
                return false;
            }
        });
    }

    /// <summary>What is asked whether it is null, or the null it is compared with; none when the question is a fair one.</summary>
    private static IOperation? Asked(IOperation question) => question switch
    {
        IConstantPatternOperation pattern when IsNull(pattern.Value) => pattern,
        IBinaryOperation { OperatorKind: BinaryOperatorKind.Equals or BinaryOperatorKind.NotEquals } comparison =>
            IsNull(comparison.RightOperand) ? Plain(comparison.LeftOperand) : IsNull(comparison.LeftOperand) ? Plain(comparison.RightOperand) : null,
        IIsPatternOperation match when !AsksExistence(match.Pattern) => Kept(match.Value),
        IIsTypeOperation match => Kept(match.ValueOperand),
        IConditionalAccessOperation access => Kept(access.Operation),
        ICoalesceOperation choice => Kept(choice.Value),
        ICoalesceAssignmentOperation assignment => Kept(assignment.Target),
        _ => null,
    };

    private static bool IsNull(IOperation value) => value.ConstantValue is { HasValue: true, Value: null };

    private static bool AsksExistence(IPatternOperation pattern) => pattern switch
    {
        INegatedPatternOperation not => AsksExistence(not.Pattern),
        IRecursivePatternOperation members => members.PropertySubpatterns.Any(static member => member.Member is IPropertyReferenceOperation { Property.Name: "Exists" }),
        _ => false,
    };

    /// <summary>The field that is asked, when it can change while the game runs.</summary>
    private static IOperation? Kept(IOperation value) => Plain(value) is IFieldReferenceOperation { Field.IsReadOnly: false } field ? field : null;

    /// <summary>The value as it was written, without what the compiler makes of it.</summary>
    private static IOperation Plain(IOperation value) => value is IConversionOperation { IsImplicit: true } conversion ? Plain(conversion.Operand) : value;
}
