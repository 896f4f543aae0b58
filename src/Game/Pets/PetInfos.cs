/*
 * Displays pets through small widgets that share one base class. Initialize binds the game and
 * view, stores the pet, and then calls OnInitialize, where a subclass fills its controls or passes
 * the work to a hook. A UIPetInfoList hands its pet on to its parts, so one call can fill a whole
 * group.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a pet: by kind, or one with its name and looks.</summary>
public abstract class UIPetInfo : InfoWidget
{
    public string? TemplateId { get; set; }

    public Pet? Pet { get; set; }

    protected override bool IsSubjectClearedFirst => true;

    /// <summary>
    /// Wraps the kind in a new Pet, so both overloads take the same path.
    /// </summary>
    public void Initialize(BaseGame? game, BaseGameView? gameView, string unitTemplateId) => Initialize(game, gameView, Pet.CreateNew(unitTemplateId, 0, 0));

    public void Initialize(BaseGame? game, BaseGameView? gameView, Pet? pet)
    {
        Bind(game, gameView);
        (TemplateId, Pet) = (pet?.templateId, pet);
        // Comes last because the overrides read Game, GameView and Pet.
        OnInitialize();
    }

    /// <summary>
    /// Null if the id belongs to a unit that isn't a pet.
    /// </summary>
    public PetUnitTemplate? GetPetTemplate() => UnitTemplate.GetUnitById(TemplateId) as PetUnitTemplate;

    protected override void ClearSubject() => (TemplateId, Pet) = (null, null);
}

public class UIPetInfoName : UIPetInfo
{
    public Label? nameText;

    public override void OnInitialize()
    {
        // Without a pet, the label keeps its previous text.
        if (nameText == null || (Pet ?? Game?.petManager.GetPet(TemplateId!)) is not { } pet)
            return;
        // A name may have been typed by a player.
        nameText.RichText = false;
        // Prefers the pet's own name, then that of its kind.
        nameText.Text = pet.name ?? UnitTemplate.GetUnitById(pet.templateId)?.name ?? "";
    }
}

public class UIPetInfoIcon : UIPetInfo
{
    public enum Pose { DefaultAnim = 0, Preview = 1, Static = 2 }

    public Pose pose;
    public RigImage? figure;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}

public class UIPetInfoTier : UIPetInfo
{
    public Label? tierText;
    public Graphic[] majorColorGraphics = [];

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}

public class UIPetInfoList : UIPetInfo
{
    public List<UIPetInfo?> infoList = [];

    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    /// <summary>
    /// Empty slots are skipped, and the parts share the same Pet instance.
    /// </summary>
    public override void OnInitialize() => infoList.ForEach(part => part?.Initialize(Game, GameView, Pet));

    public override void OnUnload() => infoList.ForEach(static part => part?.Unload());
}
