/*
 * Tests a fill bar made of two parts that share one scale, with the texts that belong to it. The
 * constructor builds it from a template in which names after @ link the bar to its images and
 * labels. One test sets values instantly and compares fills and texts; the other runs frames to
 * follow the easing.
 */
using Lantern;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

public class FillBarTests : IDisposable
{
    private readonly UIFillBarMulti bar;

    public FillBarTests()
    {
        ComponentTypes.Add(typeof(UIFillBarMulti).Assembly);
        bar = GameObject.Instantiate(Templates.Parse("""
            Bar rect
              + UIFillBarMulti totalText=@Total fillBarData=[{maxValue=100 value=30 imageFill=@Base}, {maxValue=100 value=20 imageFill=@Bonus valueText=@Value percentageText=@Percent disableOnZero}]
              Base
                + Image
              Bonus
                + Image
              Value
                + Label
              Percent
                + Label
              Total
                + Label
            """)).GetComponent<UIFillBarMulti>()!;
    }

    public void Dispose() => Scenes.Clear();

    [Fact]
    public void A_fill_bar_adds_up_the_values_of_its_parts()
    {
        // The maxima add up to 200, and each fill includes the parts before it: 30 / 200 = 0.15
        // and (30 + 20) / 200 = 0.25.
        Assert.Equal([0.15f, 0.25f], bar.fillBarData.Select(p => p.imageFill!.FillAmount));
        Assert.Equal(["20", "20", "50 / 200"], Texts());

        // 0.4 is not zero, but disableOnZero treats it as such.
        bar.UpdateValue(1, 0.4f, instant: true);
        Assert.False(bar.fillBarData[1].isEnabled);
        // A value above the maximum of 100 is shown in full and counted in the total, while the
        // percentage stops at 100.
        bar.UpdateValue(1, 1500, instant: true);
        Assert.Equal(["1,500", "100", "1,530 / 200"], Texts());

        (bar.fillStartOverride, bar.fillEndOverride) = (0.1f, 0.9f);
        bar.UpdateUI(instant: true);
        Assert.Equal(0.9f, bar.GetAdjustedFillValue());
        Assert.Equal(0, bar.GetValue(-1));
    }

    [Fact]
    public void A_fill_bar_animates_to_its_new_value_and_raises_its_end_event_once()
    {
        int ends = 0;
        bar.onEasingEnd.AddListener(() => ends++);
        bar.easeTime = 0.5f;
        FrameLoop.Run(0.01f);
        bar.UpdateValue(0, 80, instant: false);
        Pass(0.25f);
        // Half of the 0.5 s have passed, so the value is near the middle between 30 and 80, which
        // is 55.
        Assert.InRange(bar.fillBarData[0].displayValue, 50, 60);
        // A new value arrives during the animation: the bar continues from where it is, and raises onEasingEnd only once.
        bar.UpdateValue(0, 100, instant: false);
        Assert.Equal(0, ends);
        Pass(0.6f);
        Assert.Equal(100, bar.fillBarData[0].displayValue);
        Assert.Equal(1, ends);
        Assert.False(bar.isEasing);
    }

    private string[] Texts() => [bar.fillBarData[1].valueText!.Text, bar.fillBarData[1].percentageText!.Text, bar.totalText!.Text];

    private static void Pass(float seconds)
    {
        // The margin of 0.001 prevents an extra frame when the sum of the steps falls just short
        // of the target through rounding.
        for (float done = 0; done < seconds - 0.001f; done += 0.05f)
            FrameLoop.Run(0.05f);
    }
}
