// Ratios against the bare libraries, measured in one run, so that they mean something on any machine.
StartBenchmark.Run();
SpriteBenchmark.Run();
PhysicsBenchmark.Run();
HitBenchmark.Run();
BattleFrameBenchmark.Run();
BattleSoak.Run();
