namespace Game;

/// <summary>The last lamp on the road. Shots can strike it, explosions cannot.</summary>
public sealed class LampLightEnemy : Enemy;
