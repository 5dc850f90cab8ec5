// Ratios against the bare libraries, measured in one run, so that they mean something on any machine.
if (args is ["battles", var count])
{
    BattleSoak.Print(int.Parse(count));
    return;
}
if (args is ["lines"])
{
    LineSoak.Run();
    return;
}
StartBenchmark.Run();
SpriteBenchmark.Run();
PhysicsBenchmark.Run();
HitBenchmark.Run();
SaveBenchmark.Run();
BattleFrameBenchmark.Run();
BattleSoak.Run();
