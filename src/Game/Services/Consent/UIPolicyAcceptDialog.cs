using System.Globalization;
using Lantern;

namespace Tolvane.UI;

/// <summary>Asks a new player how old they are. The way on appears with the first choice.</summary>
public class UIPolicyAcceptDialog : UIOverlay
{
    public Label? ageText;
    public UIButton? youngerButton, olderButton, acceptButton;
    public int minAge = 3, maxAge = 99, startAge = 18;

    public Action<int>? onAccepted;

    private int age;

    public int GetSelectedAge() => age;

    public override bool IsCanClose() => onAccepted == null;

    protected override void Created()
    {
        age = startAge;
        acceptButton?.GameObject.SetActive(false);
    }

    protected override void Activated()
    {
        youngerButton?.onClick.AddListener(Younger);
        olderButton?.onClick.AddListener(Older);
        acceptButton?.onClick.AddListener(Accept);
    }

    protected override void Deactivated()
    {
        youngerButton?.onClick.RemoveListener(Younger);
        olderButton?.onClick.RemoveListener(Older);
        acceptButton?.onClick.RemoveListener(Accept);
    }

    private void Younger() => Choose(age - 1);

    private void Older() => Choose(age + 1);

    private void Choose(int wanted)
    {
        age = Math.Clamp(wanted, minAge, maxAge);
        acceptButton?.GameObject.SetActive(true);
        if (ageText != null)
            ageText.Text = age.ToString(CultureInfo.InvariantCulture) + (age == maxAge ? "+" : "");
    }

    private void Accept()
    {
        Action<int>? tell = onAccepted;
        onAccepted = null;
        RequestClose();
        tell?.Invoke(age);
    }
}
