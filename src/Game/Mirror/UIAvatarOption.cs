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

/// <summary>An option for a colour. It is shown on a part of the bear, because each colour has its own sprites instead of a tint.</summary>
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

/// <summary>An option for a face or a hat, worn by a small bear. One option is to wear no hat.</summary>
public class UIAvatarOptionPrefab : UIAvatarOption
{
    public UIAvatarIcon? figure;

    public AvatarPrefabDef? PrefabDef => Def as AvatarPrefabDef;

    public override void OnUnload() => figure?.Unload();
}
