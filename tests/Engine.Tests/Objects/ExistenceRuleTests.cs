/*
 * Compiles small probe programs in memory and runs ExistenceRule over them, to settle which
 * questions about engine objects are reported. Each theory hands one statement to ErrorsOf, which
 * builds it into a method of a component class and returns the ids of what compiler and analyzer
 * find. One theory expects exactly one EXISTS, the other an empty result.
 */
using Engine.Rules;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Engine.Tests;

public class ExistenceRuleTests
{
    /// <summary>
    /// Taken from the runtime's own list of assembly paths, so that a probe can refer to the base
    /// library and to the engine alike.
    /// </summary>
    private static readonly MetadataReference[] references =
        [.. ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator).Select(static file => MetadataReference.CreateFromFile(file))];

    [Theory]
    [InlineData("_ = given is null;")]
    [InlineData("_ = given == null;")]
    [InlineData("_ = null != kept;")]
    [InlineData("_ = Object.Get<Sprite>() is not null;")]
    [InlineData("_ = given is null or { Enabled: true };")]
    [InlineData("_ = given is { Object: not null };")]
    [InlineData("_ = kept?.Enabled;")]
    [InlineData("_ = kept ?? given;")]
    [InlineData("kept ??= given;")]
    [InlineData("_ = kept is { Enabled: true };")]
    [InlineData("_ = kept is Sprite;")]
    public void AQuestionThatDestroyedThingsAnswerWronglyIsAnError(string statement) => Assert.Equal(["EXISTS"], ErrorsOf(statement));

    [Theory]
    [InlineData("_ = given.Exists && kept.Exists;")]
    [InlineData("_ = kept.Alive()?.Enabled ?? Object.Get<Sprite>()?.Enabled;")]
    [InlineData("_ = kept is { Exists: true, Enabled: true } || kept is not { Exists: true, Enabled: true };")]
    [InlineData("_ = Part?.Enabled;")]
    [InlineData("_ = Object.Name is null || kept == given;")]
    public void OtherQuestionsAreFree(string statement) => Assert.Empty(ErrorsOf(statement));

    private static IEnumerable<string> ErrorsOf(string statement)
    {
        // The assignment behind the statement matters: without it the compiler could warn that
        // kept is never assigned, and that would count as a finding.
        var code = $$"""
            #nullable enable
            using Engine;
            class Probe : Component
            {
                private Component? kept;
                public Component? Part { get; init; }
                public void Ask(Component? given) { {{statement}} kept = given; }
            }
            """;
        var compilation = CSharpCompilation.Create("Probe", [CSharpSyntaxTree.ParseText(code)], references, new(OutputKind.DynamicallyLinkedLibrary));
        // Compiler findings come along with the analyzer's, so a probe that does not compile fails
        // its test instead of passing unnoticed.
        return compilation.WithAnalyzers([new ExistenceRule()]).GetAllDiagnosticsAsync().Result.Where(found => found.Severity >= DiagnosticSeverity.Warning).Select(found => found.Id);
    }
}
