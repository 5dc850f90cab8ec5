namespace Engine;

/// <summary>What the machine offers to the game. A window fills it with the real thing, a test with a silent stage.</summary>
public sealed class Platform
{
    /// <summary>The folder with atlases, data, texts and sounds that the build made.</summary>
    public required string ContentFolder { get; init; }

    public required KeyValueStore Store { get; init; }
    public IInputSource Input { get; init; } = new ScriptedInput();
    public ISoundOutput Sound { get; init; } = new SilentOutput();
    public IWindow Window { get; init; } = new NoWindow();

    /// <summary>The code of the language that the machine speaks: en, pt-BR, zh-Hant.</summary>
    public string SystemLanguage { get; init; } = "en";

    /// <summary>The game is being made, not played: faults in its content may be seen.</summary>
    public bool IsDevelopment { get; init; }
}
