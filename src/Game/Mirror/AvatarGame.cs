/*
 * Holds the two bears while they are edited and tells listeners what changes. Initialize attaches
 * the player's save and lets the rules set up the model. Each Update method finds its bear with
 * GetAvatarByIndex, writes the field through Replace and raises its event only if the value
 * differs. Nothing else here writes to the saved bears until CopyAvatarsToMetaSaveGame replaces
 * them.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>
/// The model of the mirror, where the player changes the looks of their two bears. The player edits copies of the bears, which are saved
/// when the player confirms the changes.
/// </summary>
public class AvatarGame : BaseGame
{
    public bool isInitialized;
    public readonly AvatarManager avatarManager_ = new();

    public Func<bool>? IsHaveGuideLock;
    public Action<string>? IncGuideLock, DecGuideLock;

    public GameEvent<ModelEventAvatarNameChangedData> ModelEventAvatarNameChanged;
    public GameEvent<ModelEventAvatarHairChangedData> ModelEventAvatarHairChanged;
    public GameEvent<ModelEventAvatarHairColorChangedData> ModelEventAvatarHairColorChanged;
    public GameEvent<ModelEventAvatarSkinColorChangedData> ModelEventAvatarSkinColorChanged;
    public GameEvent<ModelEventAvatarFaceChangedData> ModelEventAvatarFaceChanged;

    /// <summary>
    /// Code that asks a BaseGame for its avatars gets the edited bears here, not those in
    /// metaSaveGame.
    /// </summary>
    public override AvatarManager avatarManager => avatarManager_;

    /// <summary>The bears as they were before the player changed them.</summary>
    public AvatarManager SavedAvatars => metaSaveGame!.avatarManager;

    public void Initialize(MetaSaveGame metaSaveGame)
    {
        // Must come before the rules run: they receive only the model, and SavedAvatars reads from
        // this field.
        this.metaSaveGame = metaSaveGame;
        this.Hook().Call(this);
    }

    public void PostInitialize() { }

    // There are no units and no resources at the mirror, so the members below return null, 0 or -1.

    public override UnitsManager? GetUnitsManager() => null;

    public override long GetUnitIdByTemplateId(string unitTemplateId) => 0;

    public override Unit? GetUnit(long unitInstanceId) => null;

    public override float GetMoveSpeed(Unit unit) => -1;

    public override IdleNum GetResourceCount(SpecType specType) => IdleNum.zero;

    public override ItemBoxManager? GetItemBoxManager(string itemBoxId) => null;

    public override int GetItemBoxCapacity(string itemBoxId) => -1;

    /// <summary>
    /// Index 0 or 1 is valid, and the result can still be null if that bear doesn't exist. Any
    /// other index throws, including the -1 with which AvatarGameSubView marks that no bear is
    /// selected.
    /// </summary>
    public Avatar? GetAvatarByIndex(int avatarIndex) => avatarIndex is 0 or 1
        ? avatarManager_.GetByIndex(avatarIndex)
        : throw new ArgumentOutOfRangeException(nameof(avatarIndex), "[AvatarGame].GetAvatarByIndex invalid index: " + avatarIndex);

    public void UpdateAvatarName(int avatarIndex, string? newName)
    {
        // The ref lets Replace write straight into the bear's field. The event data is fetched
        // only if someone listens, but the name is stored either way.
        if (Replace(ref GetAvatarByIndex(avatarIndex)!.name, newName, out string? old) && !ModelEventAvatarNameChanged.IsEmpty)
            ModelEventAvatarNameChanged.Invoke(EventDataPool.instance.GetModelEventAvatarNameChangedData(avatarIndex, old!, newName!));
    }

    public void UpdateAvatarSkinColor(int avatarIndex, string? newDefId)
    {
        // Choosing the current colour again makes Replace return false, so listeners don't redraw
        // for nothing.
        if (Replace(ref GetAvatarByIndex(avatarIndex)!.skinColorDefId, newDefId, out string? old)
            && !ModelEventAvatarSkinColorChanged.IsEmpty)
            ModelEventAvatarSkinColorChanged.Invoke(
                EventDataPool.instance.GetModelEventAvatarSkinColorChangedData(avatarIndex, old!, newDefId!));
    }

    public void UpdateAvatarHairColor(int avatarIndex, string? newDefId)
    {
        if (Replace(ref GetAvatarByIndex(avatarIndex)!.hairColorDefId, newDefId, out string? old)
            && !ModelEventAvatarHairColorChanged.IsEmpty)
            ModelEventAvatarHairColorChanged.Invoke(
                EventDataPool.instance.GetModelEventAvatarHairColorChangedData(avatarIndex, old!, newDefId!));
    }

    public void UpdateAvatarHair(int avatarIndex, string? newDefId)
    {
        if (Replace(ref GetAvatarByIndex(avatarIndex)!.hairDefId, newDefId, out string? old) && !ModelEventAvatarHairChanged.IsEmpty)
            ModelEventAvatarHairChanged.Invoke(EventDataPool.instance.GetModelEventAvatarHairChangedData(avatarIndex, old!, newDefId!));
    }

    public void UpdateAvatarFace(int avatarIndex, string? newDefId)
    {
        if (Replace(ref GetAvatarByIndex(avatarIndex)!.faceDefId, newDefId, out string? old) && !ModelEventAvatarFaceChanged.IsEmpty)
            ModelEventAvatarFaceChanged.Invoke(EventDataPool.instance.GetModelEventAvatarFaceChangedData(avatarIndex, old!, newDefId!));
    }

    /// <summary>
    /// Takes the random look over field by field through the Update methods, so that listeners get
    /// one event for each part that really changes. The name stays. A part that happens to be drawn
    /// with its current value raises no event.
    /// </summary>
    public void RandomizeAvatarLook(int avatarIndex)
    {
        // The bear's own template is passed on, so the random look is made for the same kind of
        // bear.
        Avatar look = Avatar.CreateRandom(GetAvatarByIndex(avatarIndex)!.templateId);
        UpdateAvatarSkinColor(avatarIndex, look.skinColorDefId);
        UpdateAvatarHairColor(avatarIndex, look.hairColorDefId);
        UpdateAvatarHair(avatarIndex, look.hairDefId);
        UpdateAvatarFace(avatarIndex, look.faceDefId);
    }

    /// <summary>
    /// Saves what the player changed at the mirror: names, colours, faces and hats. The bears keep their saved gear, outfits and pets.
    /// </summary>
    public void CopyAvatarsToMetaSaveGame()
    {
        // The manager in the save stays the same object; only its two bears are replaced.
        AvatarManager saved = metaSaveGame.avatarManager;
        (saved.you, saved.partner) = (Finish(avatarManager_.you, saved.you), Finish(avatarManager_.partner, saved.partner));

        // Builds the bear to save from the edited looks and the equipment saved before. Each call
        // works on one bear, so a missing partner doesn't affect the other.
        static Avatar? Finish(Avatar? edited, Avatar? before)
        {
            if (edited == null)
                return null;
            // A new object keeps later edits at the mirror from reaching the save.
            var avatar = new Avatar();
            avatar.Copy(edited);
            // Must follow Copy, so that the saved equipment has the last word. A bear without a
            // saved version keeps what Copy gave it.
            if (before != null)
                avatar.CopyEquipment(before);
            return avatar;
        }
    }

    /// <summary>
    /// Stores newValue in any case and returns whether it differs from the old one, compared by
    /// content. For example, "a" replaced by "b" gives old "a" and true; "a" by "a", or null by
    /// null, gives false.
    /// </summary>
    private static bool Replace(ref string? value, string? newValue, out string? old)
    {
        (old, value) = (value, newValue);
        return old != newValue;
    }
}
