using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using Lantern;
using Tolvane;

namespace Merrowdale;

/// <summary>Shows in a message box why the game can't start or had to end.</summary>
internal static partial class StartupFailure
{
    /// <summary>
    /// Whether to show the message box. Off in runs without a player, such as benchmarks, where it would wait for a click forever.
    /// </summary>
    internal static bool ShowsBox { get; set; } = true;

    /// <summary>
    /// Shows unhandled errors. A module initializer, because Main itself can't start if an assembly that it uses is missing.
    /// </summary>
    [ModuleInitializer]
    internal static void ShowUnhandled() => AppDomain.CurrentDomain.UnhandledException += static (_, e) =>
    {
        if (!ShowsBox || e.ExceptionObject is not Exception fault)
            return;
        try { Report(fault); }
        catch (Exception) { /* The code that writes reports is missing, or the disk is full. */ }
        ShowMessage($"{TextOfEnd()}\n\n{fault.GetBaseException().Message}");
    };

    /// <summary>Writes the crash report before the message box waits for the player, who may switch the computer off instead.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void Report(Exception fault)
    {
        if (TolCrashlytics.IsStarted())
            (TolCrashlytics.Reporter as CrashFile)?.ReportEnd(fault);
    }

    /// <summary>Throws if a file of a published build is missing, for example after an incomplete download.</summary>
    internal static void RequireAllFiles()
    {
        string list = Path.Combine(AppContext.BaseDirectory, "files.txt");
        if (!File.Exists(list))
            return;
        foreach (string file in File.ReadLines(list))
            if (file != "" && Path.Combine(AppContext.BaseDirectory, file) is var path && !File.Exists(path))
                throw new FileNotFoundException($"{path} is missing.");
    }

    internal static void Show(Exception fault, string? language)
    {
        string message = fault switch
        {
            DataPathException folder =>
                $"{Text("Save/NoFolder", language) ?? "The game can't write to its folder, so it couldn't keep your garden."}\n{folder.Path}",
            ClosedFileException file =>
                $"{Text("Save/Closed", language) ?? "Your garden's files can't be opened just now. Nothing has been changed."}\n{file.Path}",
            NoGraphicsException { HasScreen: false } =>
                $"{Text("Save/NoScreen", language) ?? "There is no screen here to draw the garden on."}\n{fault.Message}",
            _ => $"{Text("Save/NoPicture", language) ?? "This computer's graphics can't draw the garden."}\n{fault.Message}",
        };
        Show(message);
    }

    internal static void Show(string message)
    {
        Console.Error.WriteLine(message);
        if (ShowsBox)
            ShowMessage(message);
    }

    internal static void ShowMessage(string message)
    {
        try
        {
            ShowSdlMessage(message);
        }
        catch (Exception e) when (OperatingSystem.IsWindows()
            && e is DllNotFoundException or BadImageFormatException or FileNotFoundException)
        {
            ShowWindowsMessage(0, message, "Merrowdale", 0x10);
        }
    }

    /// <summary>
    /// Must stay a separate method: if SDL's bindings are missing, the runtime throws before the first line of the method that needs them,
    /// so only a caller can catch the exception.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void ShowSdlMessage(string message) => Window.ShowMessage("Merrowdale", message);

    /// <summary>
    /// Shows a Windows message box, for when SDL or its bindings are missing or damaged. The type 0x10 gives it an error icon.
    /// </summary>
    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowWindowsMessage(nint owner, string text, string title, uint type);

    /// <summary>
    /// Returns the message for an unexpected error. It is in English if the texts, or the code that reads them, are missing.
    /// </summary>
    private static string TextOfEnd()
    {
        string? text = null;
        try { text = Text("Save/Ended", language: null); }
        catch (Exception) { /* The code that reads the texts is missing, too. */ }
        return text
            ?? "The game had to close.\nIf it happens again, unpack the game afresh.\nYour garden is kept elsewhere and stays as it is.";
    }

    /// <summary>
    /// Returns a text with one sentence per line, since not every system wraps long lines. If the player's language setting can't be read,
    /// the text is in the given language, or in the system's if none is given.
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
