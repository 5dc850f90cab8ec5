/*
 * Picks a benchmark by the first argument and turns its verdict into the exit code. Without
 * arguments a fixed series runs. Only some commands return a verdict; after the others the code is
 * 0 unless an exception ends the program.
 */
using Playtest;

var isWell = true;
switch (args.FirstOrDefault())
{
    case null:
        StartBenchmark.Run("en");
        SpriteBenchmark.Run();
        HitBenchmark.Run();
        SaveBenchmark.Run();
        ScreenBenchmark.Run();
        BattleSoak.Run();
        break;
    case "screens":
        StartBenchmark.Run(args.ElementAtOrDefault(1) ?? "en");
        ScreenBenchmark.Run();
        break;
    case "lines": isWell = LineSoak.Run(); break;
    case "turns": isWell = TurnBenchmark.Run(); break;
    case "intents": IntentSoak.Run(Number(1, 400), first: Number(2)); break;
    case "battles": BattleSoak.Print(Number(1, 1000), first: Number(2)); break;
    case "runs": isWell = RunSoak.Play(Number(1, 100), first: Number(2), relics: Number(3)); break;
    case "sitting": isWell = SittingBenchmark.Run(Number(1, 100)); break;
    case "balance": isWell = BalanceBenchmark.Run(Number(1, 1200), first: Number(2), PlayerWith(lines: Number(3, 4)), watch: Number(4)); break;
    case "sentences": WardListing.Print(args.ElementAtOrDefault(1)); break;
    case "wards": PracticeBenchmark.Run(Number(1, 36)); break;
    default:
        Console.Error.WriteLine($"There is no benchmark \"{args[0]}\". benchmarks/README.md has them all.");
        isWell = false;
        break;
}
return isWell ? 0 : 1;

// A missing argument gives the default, so "runs" alone plays 100 of each from number 0; text that
// is no number throws.
int Number(int place, int otherwise = 0) => place < args.Length ? int.Parse(args[place]) : otherwise;

// A count equal to that of Skill.Beginner yields that very skill, and any other count a new one.
static Skill PlayerWith(int lines) => lines == Skill.Beginner.Lines ? Skill.Beginner : new(lines);
