/*
 * Turns the command line into one immutable record that tells the program which mode to run and
 * how. Read goes through the arguments from left to right and replaces the record with a changed
 * copy for each option. A repeated option therefore overrides its earlier value, while the steps
 * of a screenshot add up in the given order. Unknown options and missing values end in a
 * FormatException. Whether a real player is present is not stored but derived from the commands
 * that were given.
 */
using System.Globalization;
using Lantern;
using Merrowdale.Modes;

namespace Merrowdale;

/// <summary>The command-line options.</summary>
internal sealed record Options
{
    /// <summary>
    /// Here and in the other nullable properties, null means that the option wasn't given. IsPlayed
    /// relies on this to recognize commands.
    /// </summary>
    internal string? Picture { get; private init; }
    internal string? Template { get; private init; }
    /// <summary>
    /// Help repeats this default, and those of Size and Luck, in brackets, so change them together.
    /// </summary>
    internal float After { get; private init; } = 2f;
    internal Vector2Int Size { get; private init; } = new(1080, 1920);
    /// <summary>
    /// Whether a --size was already read. Comparing Size with its default wouldn't do, because the
    /// first --size may ask for exactly that default.
    /// </summary>
    private bool isSized { get; init; }
    /// <summary>
    /// Ends up null with --fit, --touch or --reach even if --data was given, in whichever order,
    /// because Read drops it after its loop.
    /// </summary>
    internal string? Data { get; private init; }
    internal string? Language { get; private init; }
    internal string? Link { get; private init; }
    internal bool IsSmall { get; private init; }
    internal bool ShowsFrameRate { get; private init; }
    internal string? Sheet { get; private init; }
    internal float? Simulate { get; private init; }
    internal int? Days { get; private init; }
    internal Simulation.Visits Visits { get; private init; } = Simulation.Visits.Regular;
    internal int Luck { get; private init; } = 1;
    /// <summary>
    /// The name from the last --open only. Each --open also adds a step, so "--open A --open B"
    /// leaves "B" here and both panels in Steps.
    /// </summary>
    internal string? Panel { get; private init; }
    /// <summary>
    /// Kept in command-line order, which matters because a pause, for example, applies to the steps
    /// after it.
    /// </summary>
    internal IReadOnlyList<PictureStep> Steps { get; private init; } = [];
    internal string? Newcomer { get; private init; }
    internal bool Check { get; private init; }
    internal bool Fit { get; private init; }
    internal bool Touch { get; private init; }
    internal bool Reach { get; private init; }
    /// <summary>
    /// IsPlayed doesn't test this, so IsRehearsed asks for it separately: with --openings alone,
    /// both are true.
    /// </summary>
    internal bool Openings { get; private init; }
    internal bool Bench { get; private init; }
    /// <summary>
    /// Missing from IsPlayed, so the gallery alone still counts as a window with a real player.
    /// </summary>
    internal bool Gallery { get; private init; }
    /// <summary>
    /// Nullable rather than 0 by default, so that even "--kills 0" counts as a command and not as
    /// normal play.
    /// </summary>
    internal int? Kills { get; private init; }
    internal bool IsVictim { get; private init; }
    /// <summary>
    /// Set in the child processes that StartMode launches with its ChildArgument. Help doesn't list
    /// that argument, as it isn't meant to be typed.
    /// </summary>
    internal bool IsStartMeasured { get; private init; }

    /// <summary>Whether the game runs without a real player, for scripts or to look at panels.</summary>
    internal bool IsRehearsed => Openings || !IsPlayed && !IsVictim && !IsStartMeasured;

    /// <summary>Whether a real player plays in a window.</summary>
    internal bool IsPlayed =>
        this is
        {
            // A new command that runs without a player needs its property in this list, and its
            // name in HasCommand. Otherwise the program would take it for normal play. Options
            // that only adjust the game, such as --sd or --fps, stay out, so they leave the result
            // true.
            Picture: null, Sheet: null, Simulate: null, Days: null, Kills: null, Newcomer: null, Check: false, Fit: false,
            Touch: false, Reach: false, Bench: false, IsVictim: false, IsStartMeasured: false
        };

    /// <summary>
    /// Written by hand, so an option added to Read needs its own entry here. The indentation of the
    /// closing quotes is removed from each line, so no line of text may begin to the left of them.
    /// </summary>
    internal const string Help = """
        play                              starts the game in its window
          merrowdale://PLACE              opens the shop, the yard or the houses, if the player has unlocked them
          --data FOLDER                   for saves and settings; if it holds other files, its subfolder "Merrowdale" or "Merrowdale.data"
          --sd                            uses sprites in standard resolution, as on small screens
          --fps                           shows the frame rate
          --language NAME                 the game's language, such as "German" or "Spanish (Spain)"
          --gallery                       shows the widgets and panel patterns instead of the game
          --picture FILE                  saves a screenshot as PNG, without opening a window
             --template NAME              of a single template instead of the running game
             --after SECONDS              how long the game runs first (2)
             --size WxH                   the size of the window (1080x1920)
             --simulate MINUTES           with a garden after that many minutes of play (--days DAYS for weeks and months)
             --bench                      then measures what a frame costs
             These steps run before the screenshot, in the given order. Each can be repeated:
             --open NAME                  opens a panel; an unknown name lists them all
             --close                      closes all panels
             --tap X,Y or X,Y-X,Y         taps or drags; in pixels from the upper left corner of a 1080x1920 window
             --escape                     presses Escape
             --watch SECONDS              lets the game run
             --pause SECONDS              how long each later step waits for its effect (0.7); short times show how animations start
             --sleep HOURS                simulates a computer that sleeps for that long
             --restart                    restarts the game without ending the program, as after a long sleep
             --size WxH                   resizes the window, if its first size is given before (--size 1600x900 ... --size 270x480)
             --shot FILE                  saves another screenshot
          --newcomer FOLDER               simulates a new player with a mouse for --after SECONDS, and saves screenshots of everything new
          --sheet FOLDER                  draws contact sheets of all sprites, figures and templates
          --simulate MINUTES              simulates a player with three visits a day, and lists what is new when
          --days DAYS                     simulates days of play: how long gardens take, what is new when, and where resources come from
             --visits TIMESxMINUTES       how often and how long the player plays each day (3x15)
             --luck N                     the seed for random numbers (1)
          --check                         checks templates, texts, sounds, tables and code for errors
          --fit                           opens all places and panels in many window shapes and all languages, and reports what is cut off
             --open NAME --language NAME  only this panel (can be repeated), only this language
          --touch                         taps everything twice and drags from it; reports errors, wrong payments and unwanted actions
             --open NAME                  only in this panel
          --reach                         reports buttons that are covered by something else
             --open NAME                  only in this panel
          --openings                      measures the longest frame while each panel opens for the first time, in the garden of --data
             --open NAME                  only for this panel
          --bench                         measures start-up time, memory, panels that open slowly, and what a frame costs
          --kills N                       kills the game N times while it saves, and checks that no save is lost
        """;

    /// <summary>
    /// Whether the arguments, which may contain errors, ask for a command that runs without a player. It shows no message boxes.
    /// </summary>
    internal static bool HasCommand(string[] args) => Array.Exists(args, static arg => arg is "--picture" or "--newcomer" or "--sheet"
        or "--simulate" or "--days" or "--check" or "--fit" or "--touch" or "--reach" or "--openings" or "--bench" or "--kills");

    /// <summary>
    /// Without arguments this returns the defaults, for which IsPlayed is true. Numbers with
    /// fractions are parsed with the invariant culture, so "0.5" means the same on a system that
    /// writes decimal commas.
    /// </summary>
    internal static Options Read(string[] args)
    {
        var options = new Options();
        // Next also moves i, so the value of an option isn't read as an option in the next round.
        for (int i = 0; i < args.Length; i++)
        {
            // Kept before Next moves i, so that the error message names the option and not its
            // value.
            string name = args[i];
            // Steps to the following argument and returns it. At the end of the line, or for an
            // empty value, it throws: "--after" as the last argument gives "--after needs a
            // value".
            string Next() => ++i < args.Length && args[i] != "" ? args[i] : throw new FormatException($"{name} needs a value");
            // The first matching arm wins, so the guarded "--size" must stand before the plain
            // one. "--size 1600x900 --open A --size 270x480" sets Size to 1600x900, then adds an
            // Open step and a Resize step. The guards of "--open" and of arguments with "+" call
            // Next themselves; they either succeed or throw, so no later arm sees a moved i.
            options = args[i] switch
            {
                "--picture" => options with { Picture = Next() },
                "--template" => options with { Template = Next() },
                "--after" => options with { After = float.Parse(Next(), CultureInfo.InvariantCulture) },
                "--size" when options.isSized => options.Then(new PictureStep.Resize(ReadPair(Next(), 'x'))),
                "--size" => options with { Size = ReadPair(Next(), 'x'), isSized = true },
                "--data" => options with { Data = Next() },
                "--sd" => options with { IsSmall = true },
                "--fps" => options with { ShowsFrameRate = true },
                "--language" => options with { Language = Next() },
                "--sheet" => options with { Sheet = Next() },
                "--simulate" => options with { Simulate = float.Parse(Next(), CultureInfo.InvariantCulture) },
                "--days" => options with { Days = int.Parse(Next(), CultureInfo.InvariantCulture) },
                "--visits" => options with { Visits = Simulation.Visits.Read(Next()) },
                "--luck" => options with { Luck = int.Parse(Next(), CultureInfo.InvariantCulture) },
                "--open" when Next() is var panel => (options with { Panel = panel }).Then(new PictureStep.Open(panel)),
                "--close" => options.Then(new PictureStep.Close()),
                "--tap" => options.Then(ReadWay(Next())),
                "--escape" => options.Then(new PictureStep.Escape()),
                "--watch" => options.Then(new PictureStep.Watch(float.Parse(Next(), CultureInfo.InvariantCulture))),
                "--pause" => options.Then(new PictureStep.Pause(float.Parse(Next(), CultureInfo.InvariantCulture))),
                "--restart" => options.Then(new PictureStep.Restart()),
                "--sleep" => options.Then(new PictureStep.Sleep(float.Parse(Next(), CultureInfo.InvariantCulture))),
                "--shot" => options.Then(new PictureStep.Shot(Next())),
                "--newcomer" => options with { Newcomer = Next() },
                "--check" => options with { Check = true },
                "--fit" => options with { Fit = true },
                "--touch" => options with { Touch = true },
                "--reach" => options with { Reach = true },
                "--openings" => options with { Openings = true },
                "--bench" => options with { Bench = true },
                "--kills" => options with { Kills = int.Parse(Next(), CultureInfo.InvariantCulture) },
                Modes.KillMode.VictimArgument => options with { IsVictim = true },
                Modes.StartMode.ChildArgument => options with { IsStartMeasured = true },
                "--gallery" => options with { Gallery = true },
                _ when args[i].StartsWith("merrowdale://", StringComparison.Ordinal) => options with { Link = args[i] },
                // Skip an argument that starts with "+", and its value: the game reads both with CommandLine.GetArg.
                _ when args[i].StartsWith('+') && Next() != "" => options,
                _ => throw new FormatException($"unknown option \"{args[i]}\""),
            };
        }
        // These commands replace the garden, so they always use a temporary data folder.
        return options.Fit || options.Touch || options.Reach ? options with { Data = null } : options;
    }

    /// <summary>
    /// Builds a new list instead of extending the old one, because copies made by "with" share
    /// their lists. Each call must have its result assigned, or the step is lost.
    /// </summary>
    private Options Then(PictureStep step) => this with { Steps = [.. Steps, step] };

    /// <summary>Parses "540,960" as a tap and "540,960-700,960" as a drag.</summary>
    private static PictureStep.Tap ReadWay(string text)
    {
        // Without a hyphen there is one part, which is both the first and the last, so a tap is a
        // drag that ends where it starts.
        string[] ends = text.Split('-');
        return new PictureStep.Tap(ReadPair(ends[0], ','), ReadPair(ends[^1], ','));
    }

    /// <summary>
    /// Accepts exactly two whole numbers above zero: "1080x1920" gives (1080, 1920), while "1080",
    /// "0x5" and "1x2x3" throw. The error shows an example with the expected separator, such as
    /// 1080,1920 for a tap.
    /// </summary>
    private static Vector2Int ReadPair(string text, char between) =>
        text.Split(between) is [var first, var second] && int.TryParse(first, out int x) && int.TryParse(second, out int y) && x > 0
            && y > 0
            ? new Vector2Int(x, y)
            : throw new FormatException($"\"{text}\" should read like 1080{between}1920");
}
