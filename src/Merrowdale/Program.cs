using Lantern;
using Merrowdale;
using Merrowdale.Modes;
using Tolvane;
using Tolvane.AssetBundle;

if (args is ["--help"])
{
    Console.WriteLine(Options.Help);
    return 0;
}

Options options;
try
{
    options = Options.Read(args);
}
catch (FormatException e)
{
    Console.Error.WriteLine($"{e.Message}\n\n{Options.Help}");
    // On Windows, a game started by a shortcut has no console that would show the error.
    if (Console.OpenStandardError() == Stream.Null && !Options.HasCommand(args))
        StartupFailure.ShowMessage(e.Message);
    return 2;
}

StartupFailure.ShowsBox = options.IsPlayed && !options.Openings;
// Ignore errors when writing to the console, except in a process started by KillMode, which reads its output.
if (!options.IsVictim)
{
    Console.SetOut(new FaultTolerantWriter(Console.Out));
    Console.SetError(new FaultTolerantWriter(Console.Error));
}
// Long simulations restart the game hundreds of times, so they only log warnings and errors.
Log.Written += (level, message, _) =>
{
    if (level != LogLevel.Info || options.Days == null)
        (level == LogLevel.Error ? Console.Error : Console.Out).WriteLine(level == LogLevel.Info ? message : $"{level}: {message}");
};
try
{
    return Run();
}
catch (Exception e) when (e is DataPathException or ClosedFileException or NoGraphicsException)
{
    StartupFailure.Show(e, options.Language);
    return 1;
}

int Run()
{
    SystemMemory.ReturnLargeBlocks();
    // The size of the screen decides which resolution the sprites are loaded in.
    if (options.IsPlayed)
        Window.FindScreen();
    if (options.IsSmall)
        TolAssetBundle.UseHD(false);
    // Rehearsal.dll isn't shipped to players.
    if (options.IsRehearsed && Path.Combine(AppContext.BaseDirectory, "Rehearsal.dll") is var rehearsal && File.Exists(rehearsal))
        LogicModule.RehearsalPath = rehearsal;
    DeviceLocale.Follow();
    GameContent.OpenAhead(GameContent.FindFolder());
    StartupFailure.RequireAllFiles();
    // For a player, and when start-up or panels are measured, the window opens while the content is still loading. All other modes wait
    // here until it is loaded.
    if (!options.IsPlayed && !options.IsStartMeasured)
        GameContent.FinishOpening();
    return options switch
    {
        { IsVictim: true } => KillMode.RunVictim(options),
        { IsStartMeasured: true } => StartMode.RunMeasured(options),
        { Kills: { } times } => KillMode.Run(times),
        { Check: true } => CheckMode.Run(),
        { Newcomer: { } folder } => NewcomerMode.Run(options, folder),
        { Fit: true } => FitMode.Run(options),
        { Openings: true } => OpeningMode.Run(options),
        { Touch: true } => TouchMode.Run(options),
        { Reach: true } => ReachMode.Run(options),
        { Sheet: { } file } => SheetMode.Run(file),
        { Picture: { } file } => PictureMode.Run(options, file),
        { Bench: true } => BenchMode.Run(options),
        { Days: { } days } => DaysMode.Run(days, options.Visits, options.Luck),
        { Simulate: { } minutes } => SimulateMode.Run(minutes),
        _ => PlayMode.Run(options),
    };
}
