/*
 * Draws several values as consecutive parts of one bar and animates changes. UpdateValue and
 * UpdateMaxValue adjust the running totals and call UpdateUI, which either draws each part at once
 * through OnFillUpdate or starts a Glide for it. EachFrame moves the glides, and when the last one
 * ends, EndGlide redraws the whole bar and raises onEasingEnd. Positions are cumulative: each part
 * is drawn from zero up to its own end, and its own share is worked out only for the texts.
 */
using System.Collections;
using Lantern;

namespace Tolvane.UI;

/// <summary>One part of a bar, with its texts. All references are optional.</summary>
public class UIFillBarData
{
    public Image? imageFill;
    public Slider? slider;
    public Label? percentageText, maxValueText, valueText;
    public float maxValue, value;

    /// <summary>Whether the percentage refers to the maximum of the whole bar instead of this part's own maximum.</summary>
    public bool showTotalPercent;

    public bool disableOnZero;

    /// <summary>
    /// The cumulative position drawn last, not the part's own value. The next glide starts from
    /// here.
    /// </summary>
    [RuntimeOnly] public float displayValue;
    [RuntimeOnly] public bool isEnabled = true;
}

/// <summary>
/// A progress bar with several parts, one after the other: each ends at the sum of its own value and all values before it. Changes are
/// animated.
/// </summary>
public class UIFillBarMulti : Component
{
    /// <summary>
    /// The animation of one part between two cumulative positions. Max is the total maximum at the
    /// start and stays the same for the whole glide.
    /// </summary>
    private struct Glide
    {
        internal float From, To, Max;
        internal double Start;
        internal bool IsRunning;
    }

    public float fillStartOverride, fillEndOverride = 1;
    public float easeTime;
    public Ease easeType = Ease.Linear;
    public bool displayTextAsInt = true;
    public Label? totalText;
    public UIFillBarData[] fillBarData = [];

    public Action<int, float>? onValueChanged;
    public readonly Signal<float> onTotalValueChanged = new();
    public readonly Signal onEasingStart = new(), onEasingEnd = new();

    [Configured] private bool m_updateOnValueChange = true;

    private Glide[] glides = [];
    private bool m_totalValuesInitialized;

    public bool isEasing { get; private set; }

    public float totalMaxValue { get; private set; }

    public float totalValue { get; private set; }

    public bool updateOnValueChange
    {
        get => m_updateOnValueChange;
        set
        {
            m_updateOnValueChange = value;
            // Catches up on changes that were stored but not drawn while the setting was off.
            if (value)
                UpdateUI(instant: easeTime <= 0);
        }
    }

    public void UpdateValue(float newValue) => UpdateValue(0, newValue, instant: true);

    public virtual void UpdateValue(int index, float newValue, bool instant)
    {
        if (!IsInRange(index, "OnUpdateValue"))
            return;
        // Must run before the value changes. Otherwise a first change from 10 to 30 would add 20
        // here, and the later initialization would add the full 30 again.
        InitializeTotals();
        UIFillBarData part = fillBarData[index];
        totalValue += newValue - part.value;
        part.value = newValue;
        // Shows the part right away, because UpdateUI skips the glide of a disabled part after the
        // first. Hiding is left to RefreshEnabled, so a part that falls to zero shrinks visibly
        // first.
        if (newValue > 0)
            SetPartEnabled(part, true);
        if (m_updateOnValueChange)
            UpdateUI(instant);
    }

    public void UpdateMaxValue(float maxValue) => UpdateMaxValue(0, maxValue, instant: true);

    public virtual void UpdateMaxValue(int index, float maxValue, bool instant)
    {
        if (!IsInRange(index, "OnUpdateMaxValue"))
            return;
        InitializeTotals();
        totalMaxValue += maxValue - fillBarData[index].maxValue;
        fillBarData[index].maxValue = maxValue;
        if (m_updateOnValueChange)
            UpdateUI(instant);
    }

    public float GetValue(int index) => IsInRange(index, "GetValue") ? fillBarData[index].value : 0;

    public float GetMaxValue(int index) => IsInRange(index, "GetMaxValue") ? fillBarData[index].maxValue : 0;

    public float GetTotalValue() => fillBarData.Sum(p => p.value);

    public float GetAdjustedFillValue() => FillOf(totalValue, totalMaxValue);

    /// <summary>
    /// Unlike GetValue, this gives 0 for a bad index without logging an error.
    /// </summary>
    public float GetAdjustedFillValue(int index) =>
        index >= 0 && index < fillBarData.Length ? FillOf(fillBarData[index].displayValue, totalMaxValue) : 0;

    public void SetFillSprite(int index, Sprite? sprite)
    {
        if (IsInRange(index, "SetFillSprite") && sprite != null && fillBarData[index].imageFill is { } image)
            image.Sprite = sprite;
    }

    public void SetFillColor(int index, Color color)
    {
        if (IsInRange(index, "SetFillColor") && fillBarData[index].imageFill is { } image)
            image.Color = color;
    }

    public void SetTextColor(int index, Color color)
    {
        if (!IsInRange(index, "SetTextColor"))
            return;
        foreach (Label? text in new[] { fillBarData[index].valueText, fillBarData[index].maxValueText })
            if (text != null)
                text.Color = color;
    }

    public void UpdateUI(bool instant)
    {
        InitializeTotals();
        // Remembered here because isEasing is cleared before drawing, while onEasingEnd must wait
        // until all parts are drawn.
        bool isStopped = instant && isEasing;
        if (isStopped)
        {
            Array.Clear(glides);
            isEasing = false;
        }
        float sum = 0;
        for (int i = 0; i < fillBarData.Length; i++)
        {
            // Cumulative end of part i: values 30, 20 and 10 give 30, 50 and 60.
            sum += fillBarData[i].value;
            if (instant || easeTime <= 0 || !IsActiveAndEnabled)
            {
                RefreshEnabled(fillBarData[i]);
                OnFillUpdate(sum, totalMaxValue, i);
            }
            else if (i == 0 || fillBarData[i].isEnabled)
            {
                // Part 0 glides even while it is disabled, so an animated update of a bar with
                // parts starts at least one glide, whose end triggers the final redraw.
                StartGlide(i, sum);
            }
            if (fillBarData[i].isEnabled)
                onValueChanged?.Invoke(i, FillOf(sum, totalMaxValue));
        }
        // Listeners get the target fill, not the one drawn at the moment. An animated change is
        // reported when it starts and again when EndGlide calls UpdateUI.
        onTotalValueChanged.Invoke(FillOf(sum, totalMaxValue));
        if (isStopped)
            onEasingEnd.Invoke();
    }

    /// <summary>
    /// Waits until the animation has ended. As soon as <paramref name="skip"/> returns true, the rest of the animation is skipped.
    /// </summary>
    public IEnumerator WaitForEaseComplete(Func<bool>? skip)
    {
        while (isEasing)
        {
            // The instant update clears isEasing, so the loop can end without waiting for another
            // frame.
            if (skip?.Invoke() ?? false)
                UpdateUI(instant: true);
            else
                yield return null;
        }
    }

    /// <summary>Draws one part so that it reaches up to a value.</summary>
    protected virtual void OnFillUpdate(float displayValue, float max, int index)
    {
        UIFillBarData part = fillBarData[index];
        float fill = FillOf(displayValue, max), share = displayValue;
        if (part.imageFill != null)
            part.imageFill.FillAmount = fill;
        if (part.slider != null)
            part.slider.Value = fill;
        // Takes off the parts before this one. With values 30 and 20, part 1 drawn up to 50 has a
        // share of 20.
        for (int i = 0; i < index; i++)
            share -= fillBarData[i].value;
        ShowNumber(part.valueText, Whole(share));
        ShowNumber(part.maxValueText, Whole(part.maxValue));
        float whole = part.showTotalPercent ? totalMaxValue : part.maxValue;
        // Rounds down, so 99.6 % shows as 99 and 100 appears only when the maximum is reached. A
        // share of 20 shows 50 against the part's own maximum of 40, or 20 against a total of 100.
        // A maximum of 0 shows 0.
        ShowNumber(part.percentageText, whole > 0 ? Math.Clamp(MathF.Floor(share / whole * 100), 0, 100) : 0);
        // Each part writes the total text. UpdateUI draws in ascending order, so the last part,
        // which ends at the full sum, has the final word.
        ShowTotal(displayValue, max);
        part.displayValue = displayValue;
    }

    protected override void Created() => InitializeTotals();

    protected override void Activated() => UpdateUI(instant: true);

    /// <summary>Jumps to the end of an animation that is still running.</summary>
    protected override void Deactivated()
    {
        if (isEasing)
            UpdateUI(instant: true);
    }

    protected override void EachFrame()
    {
        if (!isEasing)
            return;
        for (int i = 0; i < glides.Length; i++)
        {
            ref Glide glide = ref glides[i];
            if (!glide.IsRunning)
                continue;
            // Fraction of the animation that has passed: 0.2 after the start with an easeTime of
            // 0.5 gives 0.4, which takes a linear glide from 10 to 20 up to 14.
            float part = (float)(Clock.Time - glide.Start) / easeTime;
            if (part <= 1)
                OnFillUpdate(glide.From + (glide.To - glide.From) * Easing.At(easeType, part), glide.Max, i);
            else
                EndGlide(i);
        }
    }

    private void StartGlide(int index, float to)
    {
        // Fits the array to the number of parts; a new array also drops the glides that were
        // running.
        if (glides.Length != fillBarData.Length)
            glides = new Glide[fillBarData.Length];
        // Starting from the drawn position lets a change during an animation continue without a
        // jump.
        glides[index] = new Glide
        {
            From = fillBarData[index].displayValue,
            To = to,
            Max = totalMaxValue,
            Start = Clock.Time,
            IsRunning = true
        };
        isEasing = true;
        // Raised for each part that starts to glide, whereas onEasingEnd is raised once, after the
        // last glide has ended.
        onEasingStart.Invoke();
    }

    private void EndGlide(int index)
    {
        glides[index].IsRunning = false;
        isEasing = Array.Exists(glides, g => g.IsRunning);
        // Only now may a part that has reached zero be hidden.
        RefreshEnabled(fillBarData[index]);
        if (isEasing)
            return;
        // The last frame of a glide may fall short of its target, and disabled parts didn't glide,
        // so everything is drawn once more at its exact value. isEasing is already false, so
        // UpdateUI doesn't raise onEasingEnd itself.
        UpdateUI(instant: true);
        onEasingEnd.Invoke();
    }

    private void InitializeTotals()
    {
        if (m_totalValuesInitialized)
            return;
        // Guards against adding all parts to the totals a second time.
        m_totalValuesInitialized = true;
        foreach (UIFillBarData part in fillBarData)
        {
            totalMaxValue += part.maxValue;
            // Stores the running sum: values 30 and 20 give display values of 30 and 50.
            part.displayValue = totalValue += part.value;
        }
    }

    private float FillOf(float value, float max)
    {
        float fill = max > 0 ? value / max : 0;
        // Squeezes the fill into the part of the picture between the overrides: 25 of 100 with 0.1
        // and 0.9 gives 0.1 + 0.25 * 0.8 = 0.3. Without overrides the fill isn't clamped, so 150
        // of 100 gives 1.5.
        return fillStartOverride > 0 || fillEndOverride < 1
            ? fillStartOverride + Math.Clamp(fill, 0, 1) * (fillEndOverride - fillStartOverride)
            : fill;
    }

    /// <summary>
    /// Uses the rounded value, as the texts do: with disableOnZero, 0.4 would read 0 and is hidden,
    /// while 0.5 is shown.
    /// </summary>
    private static void RefreshEnabled(UIFillBarData part) => SetPartEnabled(part, !part.disableOnZero || Whole(part.value) > 0);

    private static void SetPartEnabled(UIFillBarData part, bool isEnabled)
    {
        part.isEnabled = isEnabled;
        Switch(part.imageFill);
        Switch(part.slider);
        Switch(part.percentageText);
        Switch(part.maxValueText);
        Switch(part.valueText);

        void Switch(Component? shown)
        {
            if (shown != null)
                shown.Enabled = isEnabled;
        }
    }

    private void ShowTotal(float value, float max)
    {
        if (totalText == null)
            return;
        Span<char> text = stackalloc char[64];
        bool fits = displayTextAsInt
            ? text.TryWrite(DeviceLocale.Numbers, $"{Whole(value):n0} / {Whole(max):n0}", out int length)
            : text.TryWrite(DeviceLocale.Numbers, $"{value:n} / {max:n}", out length);
        // If the numbers don't fit into the buffer, the label keeps its previous text.
        if (fits)
            totalText.SetText(text[..length]);
    }

    private static void ShowNumber(Label? label, float value)
    {
        Span<char> text = stackalloc char[32];
        if (label != null && value.TryFormat(text, out int length, "n0", DeviceLocale.Numbers))
            label.SetText(text[..length]);
    }

    /// <summary>
    /// Rounds halves up, so 2.5 becomes 3, where MathF.Round would give 2.
    /// </summary>
    private static float Whole(float value) => MathF.Floor(value + 0.5f);

    private bool IsInRange(int index, string operation)
    {
        if (index >= 0 && index < fillBarData.Length)
            return true;
        Log.Error(operation + ": Index out of bound", this);
        return false;
    }
}
