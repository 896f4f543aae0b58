using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of widgets that each show one aspect of a kind of pet, or of a particular pet with its own name and look.</summary>
public abstract class UIPetInfo : InfoWidget
{
    public string? TemplateId { get; set; }

    public Pet? Pet { get; set; }

    protected override bool IsSubjectClearedFirst => true;

    public void Initialize(BaseGame? game, BaseGameView? gameView, string unitTemplateId) =>
        Initialize(game, gameView, Pet.CreateNew(unitTemplateId, 0, 0));

    public void Initialize(BaseGame? game, BaseGameView? gameView, Pet? pet)
    {
        Bind(game, gameView);
        (TemplateId, Pet) = (pet?.templateId, pet);
        OnInitialize();
    }

    public PetUnitTemplate? GetPetTemplate() => UnitTemplate.GetUnitById(TemplateId) as PetUnitTemplate;

    protected override void ClearSubject() => (TemplateId, Pet) = (null, null);
}

/// <summary>Creates a widget from the anchor's template, and passes the pet on to it.</summary>
public class UIPetInfoAnchor : UIPetInfo
{
    public UIAnchor? anchor;

    public override void OnInitialize()
    {
        UIPetInfo? inside = anchor?.AddOrGetChild<UIPetInfo>();
        if (Pet != null)
            inside?.Initialize(Game, GameView, Pet);
        else if (TemplateId != null)
            inside?.Initialize(Game, GameView, TemplateId);
    }

    public override void OnUnload() => anchor?.Unload();
}

public class UIPetInfoName : UIPetInfo
{
    public Label? nameText;

    public override void OnInitialize()
    {
        if (nameText == null || (Pet ?? Game?.petManager.GetPet(TemplateId!)) is not { } pet)
            return;
        // Turn off rich text, because a player may have typed the name.
        nameText.RichText = false;
        nameText.Text = pet.name ?? UnitTemplate.GetUnitById(pet.templateId)?.name ?? "";
    }
}
