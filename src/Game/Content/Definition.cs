using System.Text.Json;

namespace Game;

/// <summary>
/// Something that <c>content/data</c> defines. There is one object for each entry; everything that refers to the entry
/// holds this object, and entries name each other by <see cref="CodeName"/>.
/// </summary>
public abstract class Definition
{
    /// <summary>The name in data, logs and terms: the English one without spaces and signs.</summary>
    public string CodeName { get; init; } = "";

    /// <summary>The code name as files with drawings have it: <c>honest-scale</c>.</summary>
    protected string PictureName => JsonNamingPolicy.KebabCaseLower.ConvertName(CodeName);

    public override string ToString() => CodeName;
}
