// Ratios against the bare libraries, measured in one run, so that they mean something on any machine.
if (args is ["battles", var count, .. var from])
{
    BattleSoak.Print(int.Parse(count), from is [var first] ? int.Parse(first) : 0);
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
