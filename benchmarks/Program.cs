// Ratios against the bare libraries, measured in one run, so that they mean something on any machine.
if (args is ["battles", var count, .. var from])
{
    BattleSoak.Print(int.Parse(count), from is [var first] ? int.Parse(first) : 0);
    return 0;
}
if (args is ["runs", ..])
{
    var numbers = args.Skip(1).Select(int.Parse).ToArray();
    return RunSoak.Play(numbers[0], numbers.ElementAtOrDefault(1), numbers.ElementAtOrDefault(2)) ? 0 : 1;
}
if (args is ["balance", ..])
{
    var numbers = args.Skip(1).Select(int.Parse).ToArray();
    var skill = numbers.ElementAtOrDefault(2) switch { 0 => Playtest.Skill.Good, 2 => Playtest.Skill.Beginner, var lines => new(lines) };
    return BalanceBenchmark.Run(numbers[0], numbers.ElementAtOrDefault(1), skill, watch: numbers.ElementAtOrDefault(3)) ? 0 : 1;
}
if (args is ["wards", var battles])
{
    PracticeBenchmark.Run(int.Parse(battles));
    return 0;
}
if (args is ["sitting", var inARow]) return SittingBenchmark.Run(int.Parse(inARow)) ? 0 : 1;
if (args is ["lines"])
{
    LineSoak.Run();
    return 0;
}
if (args is ["screens"])
{
    StartBenchmark.Run();
    ScreenBenchmark.Run();
    return 0;
}
StartBenchmark.Run();
SpriteBenchmark.Run();
PhysicsBenchmark.Run();
HitBenchmark.Run();
SaveBenchmark.Run();
ScreenBenchmark.Run();
BattleSoak.Run();
return 0;
