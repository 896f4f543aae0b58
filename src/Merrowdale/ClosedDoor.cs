using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Lantern;
using Tolvane;

namespace Merrowdale;

/// <summary>Shows in a message box why the game can't start or had to end.</summary>
internal static class ClosedDoor
{
    /// <summary>Off where no player waits, as in a build that measures the game: a message box would wait for a click.</summary>
    internal static bool ShowsBox { get; set; } = true;

    /// <summary>A module initializer, since the program's first method can't even begin when an assembly that it uses is missing.</summary>
    [ModuleInitializer]
    internal static void ShowUnhandled() => AppDomain.CurrentDomain.UnhandledException += static (_, e) =>
    {
        if (ShowsBox && e.ExceptionObject is Exception fault)
            Window.ShowMessage("Merrowdale", $"{TextOfEnd()}\n\n{fault.Message}");
    };

    /// <summary>Throws if a file of a published folder is missing, as after an incomplete download.</summary>
    internal static void RequireAllFiles()
    {
        string list = Path.Combine(AppContext.BaseDirectory, "files.txt");
        if (!File.Exists(list))
            return;
        foreach (string file in File.ReadLines(list).Select(static file => Path.Combine(AppContext.BaseDirectory, file)))
            if (!File.Exists(file))
                throw new FileNotFoundException(file);
    }

    internal static void Tell(Exception fault, string? language)
    {
        string message = fault switch
        {
            DataPathException folder =>
                $"{Text("Save/NoFolder", language) ?? "The game can't write to its folder, so it couldn't keep your garden."}\n{folder.Path}",
            ClosedFileException file =>
                $"{Text("Save/Closed", language) ?? "Your garden's files can't be opened just now. Nothing has been changed."}\n{file.Path}",
            _ => $"{Text("Save/NoPicture", language) ?? "This computer's graphics can't draw the garden."}\n{fault.Message}",
        };
        Console.Error.WriteLine(message);
        if (ShowsBox)
            Window.ShowMessage("Merrowdale", message);
    }

    /// <summary>The texts may be what is missing, or the code that reads them.</summary>
    private static string TextOfEnd()
    {
        try
        {
            return Text("Save/Ended", language: null) ?? "";
        }
        catch (Exception)
        {
            return "The game had to close.";
        }
    }

    /// <summary>
    /// Each sentence has a line of its own, since not every system breaks long ones. Which language the player chose may lie behind the
    /// same door; then the computer's own counts.
    /// </summary>
    private static string? Text(string term, string? language)
    {
        try { MetaManager.ReadShippedTexts(); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            TermTable.CurrentLanguage = language
            ?? LanguageManager.OfDevice();
        }
        return TermTable.Find(term) is { } text ? Regex.Replace(text, "(?<=[.?]) |(?<=[。？])(?!$)", "\n") : null;
    }
}
