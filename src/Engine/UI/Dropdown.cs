namespace Engine;

/// <summary>Chooses one of several texts from a list that opens below it.</summary>
public sealed class Dropdown : Selectable
{
    /// <summary>Makes one entry of the list: a <see cref="Toggle"/> with a <see cref="Label"/> on it or below it.</summary>
    public required Template Entry { get; init; }

    /// <summary>Where the entries go: an object below the dropdown, with a layout. Shown while the list is open.</summary>
    public required SceneObject List { get; init; }

    /// <summary>Shows the chosen text.</summary>
    public Label? Caption { get; init; }

    /// <summary>May be replaced at any time; the choice stays when it still exists.</summary>
    public IReadOnlyList<string> Options { get; set; } = [];

    /// <summary>The number of the chosen option. Setting it tells <see cref="Changed"/>.</summary>
    public int Value { get; set; }

    public bool IsOpen => throw new NotImplementedException();

    /// <summary>Hears every change, by the player or by code. Add with <c>+=</c>, replace with <c>=</c>.</summary>
    public Action<int>? Changed { get; set; }

    public void SetSilently(int value) => throw new NotImplementedException();
    public void Open() => throw new NotImplementedException();
    public void Close() => throw new NotImplementedException();
}
