using Lantern;
using Tolvane;

namespace Merrowdale;

/// <summary>What the player hears when the game can't reach its own files, and so has no window yet.</summary>
internal static class ClosedDoor
{
    internal static void Tell(Exception fault, Options options)
    {
        string message = fault is DataPathException folder
            ? $"{Text("Save/NoFolder", options.Language) ?? "The game can't write to its folder, so it couldn't keep your garden."}\n{folder.Path}"
            : $"{Text("Save/Closed", options.Language) ?? "Your garden's files can't be opened just now. Nothing has been changed."}\n{((ClosedFileException)fault).Path}";
        Console.Error.WriteLine(message);
        if (options.IsPlayed)
            Window.ShowMessage("Merrowdale", message);
    }

    /// <summary>Which language the player chose may lie behind the same door; then the computer's own counts.</summary>
    private static string? Text(string term, string? language)
    {
        try { MetaManager.ReadShippedTexts(); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            TermTable.CurrentLanguage = language
            ?? LanguageManager.OfDevice();
        }
        return TermTable.Find(term);
    }
}
