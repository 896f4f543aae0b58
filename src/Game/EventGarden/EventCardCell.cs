using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a card of the event garden: a gardener, and the card's bonus as a factor. Faded until the player owns the card.</summary>
public class EventCardCell : Component
{
    private const float Ashore = 0.4f;

    public UIUnitInfo? unit;
    public CanvasGroup? figure;
    public GameObject? factorPanel;
    public Label? factorText;

    public void Initialize(BaseGame game, BaseGameView view, string staffTemplateId, IdleNum factor)
    {
        unit!.Initialize(game, view, staffTemplateId);
        bool isAboard = factor > IdleNum.one;
        figure!.Alpha = isAboard ? 1 : Ashore;
        factorPanel!.SetActive(isAboard);
        factorText!.Text = new StringParamLoc("Common/Count", factor);
    }
}
