namespace Game;

/// <summary>A status whose icon shows a factor.</summary>
public interface IAmplifyBuff
{
    float MultiplierValue { get; }
}
