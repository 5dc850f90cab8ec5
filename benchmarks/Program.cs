// Ratios against the bare libraries, measured in one run, so that they mean something on any machine.
PhysicsBenchmark.Run();
HitBenchmark.Run();
BattleSoak.Run();
