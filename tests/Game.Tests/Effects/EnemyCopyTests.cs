namespace Game.Tests;

/// <summary>Some lords use the player's wards: for themselves, and against the player.</summary>
public sealed class EnemyCopyTests : IDisposable
{
    private readonly WardTrial trial = new();

    public void Dispose() => trial.Dispose();

    /// <summary>Halves go to the even neighbour.</summary>
    [Theory]
    [InlineData("PaperSparrow", 1, "hp -5")]
    [InlineData("PaperSparrow", 0.5f, "hp -2")]
    [InlineData("PaperScreen", 1.5f, "foe 1 shield 8")]
    [InlineData("DeepBreath", 2.5f, "foe 1 shield 5, foe 1 power 2")]
    [InlineData("GreenVial", 1.5f, "Poison 6")]
    [InlineData("FallingLanterns", 1, "hp -9")]
    [InlineData("SpoilsScreen", 2, "hp -12, foe 1 shield 12")]
    [InlineData("StolenMuscle", 1.5f, "hp -12, Suppression 2, foe 1 power 2")]
    [InlineData("ColdPorridge", 1, "foe 1 Chills 1")]
    [InlineData("FrostBreath", 1, "hp -7, Chills 1")]
    [InlineData("BareNeck", 2.5f, "hp -45, foe 1 ShieldBlock 2")]
    [InlineData("KeenEye", 1.5f, "foe 1 shield 9, foe 1 Critical 15")]
    [InlineData("HeavyPromise", 1, "hp -19")]
    [InlineData("DoubleGlaze", 2, "foe 1 shield 21, foe 1 ShieldAmplify 1 x1.5")]
    public void AnEnemyTakesThePlayersPlace(string ward, float fold, string expected) => Assert.Equal(expected, trial.Copy(trial.WardNamed(ward), fold));

    /// <summary>Whatever the player did with the same ward before, and whether anything is hit.</summary>
    [Fact]
    public void EveryCopyComesToAnEnd()
    {
        trial.Player.SetStat(new(100_000, 100_000));
        foreach (var ward in GameDataManager.instance.Catalogue.Wards)
            if (ward.GetEffectsByLevel(0) is not [IComboEffect, ..]) trial.Copy(ward);
    }
}
