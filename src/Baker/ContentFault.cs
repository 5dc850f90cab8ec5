namespace Baker;

/// <summary>Something in the content that makes no sense, said in such a way that editors and build logs lead to the line.</summary>
internal sealed class ContentFault(string file, int line, int column, string text)
    : Exception($"{file}({Math.Max(line, 1)},{Math.Max(column, 1)}): error BAKE: {text}");

/// <summary>All that is wrong, so that nobody has to build once for every fault.</summary>
internal sealed class ContentFaults(IReadOnlyCollection<ContentFault> all) : Exception
{
    public IReadOnlyCollection<ContentFault> All { get; } = all;
}
