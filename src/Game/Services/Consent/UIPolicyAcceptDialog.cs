using System.Globalization;
using Lantern;

namespace Tolvane.UI;

/// <summary>Asks a new player how old they are. The way on appears with the first choice.</summary>
public class UIPolicyAcceptDialog : UIOverlay
{
    public Label? titleText, questionText, ageText;
    public UIButton? youngerButton, olderButton, acceptButton;
    public int minAge = 3, maxAge = 99, startAge = 18;

    public Action<int>? onAccepted;

    /// <summary>Seconds until a held button begins to count, and between its steps.</summary>
    private const float HoldDelay = 0.4f, HoldStep = 0.07f;

    private int age;
    private float untilStep;

    public int GetSelectedAge() => age;

    public override bool IsCanClose() => onAccepted == null;

    protected override void Created()
    {
        age = startAge;
        acceptButton?.GameObject.SetActive(false);
        Say(titleText, "Account/Welcome");
        Say(questionText, "Account/HowOld");
        Say(acceptButton?.buttonText, "Account/OpenTheGate");

        static void Say(Label? label, string term)
        {
            if (label != null)
                label.Text = CommonUtil.LString(term);
        }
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

    /// <summary>Nobody should have to press sixty times.</summary>
    public override void OnUpdate(float deltaTime)
    {
        int direction = olderButton?.isPressed == true ? 1 : youngerButton?.isPressed == true ? -1 : 0;
        untilStep = direction == 0 ? HoldDelay : untilStep - deltaTime;
        if (untilStep > 0)
            return;
        untilStep = HoldStep;
        Choose(age + direction);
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
