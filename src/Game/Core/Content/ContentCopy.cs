namespace Game;

/// <summary>Copies what content defines.</summary>
internal static class ContentCopy
{
    public static object Of(object source) => throw new NotImplementedException();
}
