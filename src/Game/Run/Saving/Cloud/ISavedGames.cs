namespace Game;

/// <summary>The saved games that a platform keeps for a player who has signed in. Its answers take their time.</summary>
public interface ISavedGames
{
    Task<bool> SignIn();

    /// <summary>The text of a saved game, or none.</summary>
    Task<string?> Read(string name);

    Task<bool> Write(string name, string text);

    /// <summary>True when the saved game has gone, or never was.</summary>
    Task<bool> Delete(string name);
}
