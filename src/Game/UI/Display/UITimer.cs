/*
 * Holds a time span and writes it to a label as text. Setting the value or its unit recomputes the
 * span and marks the text as outdated; LateFrame then redraws it once, however many changes came
 * before. SetTimeSpan goes the other way: it derives the value from the span and draws at once.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>Shows a time span on a label.</summary>
public class UITimer : Component, IUnloadable
{
    public enum ValueUnit { Millisecond = 0, Second = 1, Minute = 2, Hour = 3, Day = 4 }

    public Label? timerText;

    [Configured] private float m_value;
    [Configured] private ValueUnit m_valueUnit = ValueUnit.Second;
    [Configured] private TimeUtil.TimeSpanFormat m_timeFormat = TimeUtil.TimeSpanFormat.NumericHour;

    private TimeSpan m_timeSpan;
    private bool m_isDirty;
    private Color m_cacheColor;

    public float value
    {
        get => m_value;
        set
        {
            if (m_value == value)
                return;
            m_value = value;
            Measure();
        }
    }

    public ValueUnit valueUnit
    {
        get => m_valueUnit;
        set
        {
            if (m_valueUnit == value)
                return;
            // The number stays and the span changes: 90 seconds become 90 minutes.
            m_valueUnit = value;
            Measure();
        }
    }

    public TimeUtil.TimeSpanFormat timeFormat
    {
        get => m_timeFormat;
        set
        {
            // The |= keeps a redraw pending if the same format is set again before LateFrame.
            m_isDirty |= m_timeFormat != value;
            m_timeFormat = value;
        }
    }

    public void SetDirty() => m_isDirty = true;

    public void SetTimeSpan(TimeSpan timeSpan)
    {
        m_timeSpan = timeSpan;
        // Assign the field, not the property: its setter would call Measure and replace the exact
        // span with one computed from the rounded float.
        m_value = (float)(timeSpan / Unit);
        Draw();
    }

    public void SetOverrideColor(Color color)
    {
        if (timerText != null)
            timerText.Color = color;
    }

    public void ResetColor() => SetOverrideColor(m_cacheColor);

    public void Unload() => ResetColor();

    protected override void Created() => m_cacheColor = timerText?.Color ?? Color.White;

    protected override void FirstFrame()
    {
        // Show the value from the object's template file. If the file sets none, keep the label's text, which other code may have set.
        if (m_timeSpan == default && m_value != 0)
            Measure();
    }

    protected override void LateFrame()
    {
        if (m_isDirty)
            Draw();
    }

    private TimeSpan Unit => m_valueUnit switch
    {
        ValueUnit.Millisecond => TimeSpan.FromMilliseconds(1),
        ValueUnit.Second => TimeSpan.FromSeconds(1),
        ValueUnit.Minute => TimeSpan.FromMinutes(1),
        ValueUnit.Hour => TimeSpan.FromHours(1),
        _ => TimeSpan.FromDays(1),
    };

    /// <summary>
    /// Rounds to whole milliseconds: 1.5 minutes give 60000 * 1.5 = 90000 ms.
    /// </summary>
    private void Measure() => (m_timeSpan, m_isDirty) = (TimeSpan.FromMilliseconds(Math.Round(Unit.TotalMilliseconds * m_value)), true);

    private void Draw()
    {
        m_isDirty = false;
        if (timerText != null)
            timerText.Text = TimeUtil.GetTimeSpanString(m_timeSpan, m_timeFormat);
    }
}
