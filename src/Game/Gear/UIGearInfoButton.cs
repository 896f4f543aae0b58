using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class UIGearInfoButton : UIGearInfo
{
    public bool showTemplateInfoOnly;
    public UIButton? button;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}

public class UIGearInfoIcon : UIGearInfo
{
    public TolAssetSpriteRenderer? iconRndr;

    public override void OnInitialize() => iconRndr?.SetAndUpdateSprite(GetGearTemplate()?.iconSprite);

    public override void OnUnload() => iconRndr?.Unload();
}

/// <summary>
/// Shows the level of a piece of gear, counted from 1. Hidden if the widget shows a blueprint, or a kind of gear instead of a piece.
/// </summary>
public class UIGearInfoLevel : UIGearInfo
{
    public GameObject? levelPanel;
    public Label? levelText;

    public override void OnInitialize()
    {
        Gear? gear = GetGear();
        levelPanel?.SetActive(gear != null);
        if (gear != null)
            levelText?.Text = $"{gear.lvl + 1}";
    }
}

public class UIGearInfoName : UIGearInfo
{
    public Label? nameText;

    public override void OnInitialize()
    {
        if (GetGearTemplate() is { } template)
            nameText?.Text = template.name;
    }
}
