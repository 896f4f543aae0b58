using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of the options for a bear's look, such as a colour or a hat.</summary>
public abstract class UIAvatarOption : Component, IUnloadable
{
    public GameObject? selectedIcon;
    public UIButton? selectButton;
    public Action<string?>? onSelected;

    public AvatarGame? Game { get; private set; }

    public AvatarGameView? GameView { get; private set; }

    public AvatarDef? Def { get; private set; }

    public void Initialize(AvatarGame game, AvatarGameView gameView, AvatarDef def)
    {
        (Game, GameView, Def) = (game, gameView, def);
        OnInitialize();
    }

    public void SetSelected(bool isSelected) => selectedIcon?.SetActive(isSelected);

    public virtual void Unload()
    {
        OnUnload();
        (Game, GameView, Def, onSelected) = (null, null, null, null);
    }

    public virtual void OnInitialize() { }

    public virtual void OnUnload() { }

    private void OnSelectButtonClick() => onSelected?.Invoke(Def?.defId);
}

/// <summary>
/// An option for a colour, shown on a part of the bear. Each colour has its own sprite for this part, so nothing is tinted.
/// </summary>
public class UIAvatarOptionColor : UIAvatarOption
{
    public Image? primaryGraphic;

    /// <summary>The part of the bear that shows the colour.</summary>
    public string part = "head";

    public AvatarColorDef? ColorDef => Def as AvatarColorDef;

    public override void OnInitialize()
    {
        if (ColorDef != null)
            primaryGraphic?.Sprite = Assets.Load<Sprite>($"bear/{ColorDef.defId}/{part}");
    }
}

/// <summary>An option for a face or a hat, shown on a small bear. "No hat" is an option, too.</summary>
public class UIAvatarOptionPrefab : UIAvatarOption
{
    public UIAvatarIcon? figure;

    public AvatarPrefabDef? PrefabDef => Def as AvatarPrefabDef;

    public override void OnUnload() => figure?.Unload();
}
