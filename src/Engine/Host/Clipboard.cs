/*
 * Reads and writes the system clipboard's text through SDL.
 */
using SDL;

namespace Lantern;

public static class Clipboard
{
    public static string Text
    {
        // Turns null into an empty string, so callers needn't check.
        get => SDL3.SDL_GetClipboardText() ?? "";
        set => SDL3.SDL_SetClipboardText(value);
    }
}
