namespace Game;

/// <summary>Something that players read about. Content with a term that nobody has written is refused.</summary>
internal interface IHasTerms
{
    IEnumerable<string> Terms { get; }
}
