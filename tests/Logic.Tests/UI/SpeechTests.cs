/*
 * Taps through a speech of two lines in the game's own dialog and notes after each tap whether it
 * is displayed and at which line.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

public sealed class SpeechTests : IDisposable
{
    public void Dispose() => Scenes.Clear();

    [Fact]
    public void Taps_complete_a_line_then_go_on_and_at_last_put_the_bubble_away()
    {
        GameContent.Open(GameContent.FindFolder());
        PlayedGame.OpenRules();
        UIStorySpeechDialog speech = GameObject.Instantiate(Templates.Load<UIStorySpeechDialog>("story/speech")!);
        speech.Show(["Greenhouse", "Garden"]);
        var shown = new List<(bool, int)>();
        for (int tap = 0; tap < 4; tap++)
        {
            speech.nextButton!.onClick!.Invoke();
            shown.Add((speech.IsDisplayed, speech.CurMessageIndex));
        }
        // Each line takes two taps, one to complete it and one to leave it. The final index 2 lies
        // just past the last line.
        Assert.Equal([(true, 0), (true, 1), (true, 1), (false, 2)], shown);
    }
}
