/*
 * Checks how long a message stays on the screen and that repeating it causes no flicker. The
 * second test runs frames by hand and samples the opacity of the first active message in the pool.
 */
using Lantern;
using Tolvane;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

public sealed class MessageTests : IDisposable
{
    public void Dispose() => Scenes.Clear();

    /// <summary>
    /// The times fit 0.08 seconds for each visible Latin character: 59 give 4.72, and 38 without
    /// the colour tags give 3.04. The 15 Japanese ones fit 0.24 each. "Copied" would get only 0.48,
    /// so 1.75 is the lower limit.
    /// </summary>
    [Theory]
    [InlineData("Copied", 1.75f)]
    [InlineData("The bowl is empty. Balloons, Granny and Burdock bring more.", 4.72f)]
    [InlineData("The bowl is <color=#FF0000>empty</color>. 3 < 4, says Granny.", 3.04f)]
    [InlineData("おわんは空っぽ。風船とゴボウ。", 3.6f)]
    public void A_long_message_stays_until_it_can_be_read(string text, float sec) => Assert.Equal(sec, ReadingTime.Of(text), 0.01f);

    /// <summary>A player taps on, or a message is taken back and said again in the same frame.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_message_that_is_said_again_can_be_read_all_the_time(bool isTakenBack)
    {
        GameContent.Open(GameContent.FindFolder());
        SystemTextSubView messages = GameObject.Instantiate(Templates.Load<SystemTextSubView>("screen/messages")!);
        messages.ShowNews("Gold", "12 gold short", 1);
        Assert.Equal(1, LeastAlpha(0.2f, 0.5f));
        for (int tap = 0; tap < 3; tap++)
        {
            if (isTakenBack)
                messages.TakeBack("Gold");
            messages.ShowNews("Gold", "11 gold short", 1);
            Assert.Equal(1, LeastAlpha(isTakenBack ? 0.05f : 0, 0.8f));
        }
        // Only lets time pass, until the message has gone back to the pool.
        LeastAlpha(0, 0.6f);
        Assert.Equal(0, messages.systemTextPool!.inUseCount);

        float LeastAlpha(float from, float to)
        {
            float least = 1;
            for (float at = 0; at < to; at += 0.02f)
            {
                FrameLoop.Run(0.02f);
                // A message that is missing counts as invisible, so a gap between two messages
                // fails as well.
                if (at >= from)
                    least = Math.Min(least, messages.systemTextPool!.GetActiveObject<CanvasGroup>(0)?.Alpha ?? 0);
            }
            return least;
        }
    }
}
