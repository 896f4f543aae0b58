using Lantern;
using Merrowdale;
using Merrowdale.Modes;
using Tolvane;

Options options;
try
{
    options = Options.Read(args);
}
catch (FormatException e)
{
    Console.Error.WriteLine($"{e.Message}\n\n{Options.Help}");
    return 2;
}

Log.Written += (level, message, _) => (level == LogLevel.Error ? Console.Error : Console.Out).WriteLine(level == LogLevel.Info ? message : $"{level}: {message}");
GameContent.Open(GameContent.FindFolder());

return options switch
{
    { IsVictim: true } => KillMode.Suffer(options),
    { IsStartMeasured: true } => StartMode.Arrive(options),
    { Kills: { } times } => KillMode.Run(times),
    { Check: true } => CheckMode.Run(),
    { Sheet: { } file } => SheetMode.Run(file),
    { Picture: { } file } => PictureMode.Run(options, file),
    { Bench: true } => BenchMode.Run(options),
    { Simulate: { } minutes } => SimulateMode.Run(minutes),
    _ => PlayMode.Run(options),
};
