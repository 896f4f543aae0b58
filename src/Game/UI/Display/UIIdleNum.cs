/*
 * Keeps a coefficient, a magnitude and a precision flag, and rewrites the label whenever one of
 * them is set. The property setters and the shorter overloads of Set fill in what they aren't
 * given from the stored values and end in the last overload, which stores all three and writes the
 * text.
 */
using System.Globalization;
using Lantern;

namespace Tolvane.UI;

/// <summary>Writes a number of any size on a label: abbreviated, or with all its digits.</summary>
public class UIIdleNum : Component
{
    public Label? text;

    [Configured] private bool m_isPrecise;
    [Configured] private double m_coefficient;
    [Configured] private int m_magnitude;

    public bool isPrecise { get => m_isPrecise; set => Set(m_coefficient, m_magnitude, value); }

    public double coefficient { get => m_coefficient; set => Set(value, m_magnitude); }

    public int magnitude { get => m_magnitude; set => Set(m_coefficient, value); }

    public void Set(IdleNum number) => Set(number.coefficient, number.magnitude);

    public void Set(IdleNum number, bool isPrecise) => Set(number.coefficient, number.magnitude, isPrecise);

    public void Set(double coefficient, int magnitude) => Set(coefficient, magnitude, m_isPrecise);

    public void Set(double coefficient, int magnitude, bool isPrecise)
    {
        (m_coefficient, m_magnitude, m_isPrecise) = (coefficient, magnitude, isPrecise);
        // Without a label the values are only stored; a label assigned later stays unchanged until
        // the next Set.
        text?.Text = isPrecise
            ? IdleNumUtil.FloorToLong(coefficient, magnitude).ToString(CultureInfo.InvariantCulture)
            : IdleNumUtil.ToString(coefficient, magnitude);
    }
}
