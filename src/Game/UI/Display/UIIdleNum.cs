using Lantern;

namespace Tolvane.UI;

/// <summary>A label with a big number: short, or to the last digit.</summary>
public class UIIdleNum : Component
{
    public Label? text;

    [Configured] private bool m_isPrecise;
    [Configured] private double m_coefficient;
    [Configured] private int m_magnitude;

    public bool isPrecise { get => m_isPrecise; set => Set(m_coefficient, m_magnitude, value); }

    public double coefficient { get => m_coefficient; set => Set(value, m_magnitude, m_isPrecise); }

    public int magnitude { get => m_magnitude; set => Set(m_coefficient, value, m_isPrecise); }

    public void Set(IdleNum number) => Set(number.coefficient, number.magnitude, m_isPrecise);

    public void Set(IdleNum number, bool precise) => Set(number.coefficient, number.magnitude, precise);

    public void Set(double newCoefficient, int newMagnitude) => Set(newCoefficient, newMagnitude, m_isPrecise);

    public void Set(double newCoefficient, int newMagnitude, bool precise)
    {
        (m_coefficient, m_magnitude, m_isPrecise) = (newCoefficient, newMagnitude, precise);
        if (text == null)
            return;
        int length;
        Span<char> digits = stackalloc char[32];
        if (precise)
            IdleNumUtil.FloorToLong(newCoefficient, newMagnitude).TryFormat(digits, out length);
        else
            length = IdleNumUtil.Write(newCoefficient, newMagnitude, digits);
        text.SetText(digits[..length]);
    }
}

/// <summary>Lets other code find the label of an object.</summary>
public class UIText : Component
{
    public Label? text;
}
