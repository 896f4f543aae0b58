using Lantern;

namespace Tolvane;

/// <summary>
/// The fonts that write what the game's own fonts can't. The same character looks different in Japan and in China, so the font
/// of the present language is asked first; the others still write names and the list of languages.
/// </summary>
public static class FallbackFonts
{
    private static readonly string[] helped = ["Fredoka-Bold", "Fredoka-Medium"];
    private static readonly string[] usual = ["Nunito-ExtraBold", "MPlusRounded-JP", "Jua-KR", "NotoSans-SC", "NotoSans-TC"];

    /// <summary>The font that writes what a language needs beyond the game's own letters.</summary>
    public static string Of(string language) => language switch
    {
        "Japanese" => "MPlusRounded-JP",
        "Korean" => "Jua-KR",
        "Chinese (Simplified)" => "NotoSans-SC",
        "Chinese (Traditional)" => "NotoSans-TC",
        _ => "Nunito-ExtraBold",
    };

    internal static void Follow(string language)
    {
        string first = Of(language);
        foreach (string name in helped)
        {
            List<FontAsset> fallbacks = Assets.Load<FontAsset>(name)!.Fallbacks;
            fallbacks.Clear();
            fallbacks.AddRange(usual.OrderByDescending(f => f == first).Select(f => Assets.Load<FontAsset>(f)!));
        }
    }
}
