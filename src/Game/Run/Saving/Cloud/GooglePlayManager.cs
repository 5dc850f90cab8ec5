namespace Game;

/// <summary>Signs the player in to the platform, once.</summary>
public sealed class GooglePlayManager(ISavedGames games) : Component
{
    public event Action? OnInitialized;

    public ISavedGames Games { get; } = games;

    /// <summary>The player has signed in.</summary>
    public bool Initialized { get; private set; }

    /// <summary>It has been tried, with or without success.</summary>
    public bool InitializedFinished { get; private set; }

    protected override void OnCreate() => Start(SignIn());

    private Steps SignIn()
    {
        var signIn = Games.SignIn();
        yield return signIn;
        Initialized = signIn is { IsCompletedSuccessfully: true, Result: true };
        InitializedFinished = true;
        Log.Info(Initialized ? "Login with Google was success!!!" : "Login with Google failed.");
        if (Initialized) OnInitialized?.Invoke();
    }
}
