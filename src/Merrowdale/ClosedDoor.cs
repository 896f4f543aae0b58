using System.Text.RegularExpressions;
using Lantern;
using Tolvane;

namespace Merrowdale;

/// <summary>What the player hears when the game can't reach its own files or draw anything, and so has no window.</summary>
internal static class ClosedDoor
{
    internal static void Tell(Exception fault, Options options)
    {
        string message = fault switch
        {
            DataPathException folder =>
                $"{Text("Save/NoFolder", options.Language) ?? "The game can't write to its folder, so it couldn't keep your garden."}\n{folder.Path}",
            ClosedFileException file =>
                $"{Text("Save/Closed", options.Language) ?? "Your garden's files can't be opened just now. Nothing has been changed."}\n{file.Path}",
            _ => $"{Text("Save/NoPicture", options.Language) ?? "This computer's graphics can't draw the garden."}\n{fault.Message}",
        };
        Console.Error.WriteLine(message);
        if (options.IsPlayed)
            Window.ShowMessage("Merrowdale", message);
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
