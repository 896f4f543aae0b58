/*
 * Lets the player edit one of two bears, chosen by CurAvatarIndex: 0 is the player's own, 1 the
 * partner. A tap on an option doesn't change the bear here but raises a view event with that index
 * and the option's id. AvatarViewEventAIHandler passes it to the game, and the model event methods
 * then call Show, which redraws both bears, the selection marks and the previews. Select switches
 * between the bears and redraws in the same way.
 */
using Tolvane.Audio;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The mirror, in which the player changes the look of their own bear and of its partner.</summary>
public static class AvatarGameSubViewExt
{
    public static void OnInitialize(AvatarGame game, AvatarGameView gameView, AvatarGameSubView panel)
    {
        // The index is negative only until the first Select, so the options are created once. Fill
        // doesn't release the pools, and a second run would add every option again.
        if (panel.CurAvatarIndex >= 0)
            return;
        AvatarSettingsTemplate choice = AvatarSettingsTemplate.GetTemplate();
        // The callbacks read CurAvatarIndex at the moment of the tap, not when the option is
        // created, so one set of options serves both bears.
        Fill(choice.skinColorDefs, panel.skinOptionPool!,
            id => gameView.ViewEventAvatarSkinColorChange?.Invoke(
                EventDataPool.instance.GetViewEventAvatarSkinColorChangeData(panel.CurAvatarIndex, id)));
        Fill(choice.faceDefs, panel.faceOptionPool!,
            id => gameView.ViewEventAvatarFaceChange?.Invoke(
                EventDataPool.instance.GetViewEventAvatarFaceChangeData(panel.CurAvatarIndex, id)));
        Fill(choice.hairDefs, panel.hairOptionPool!,
            id => gameView.ViewEventAvatarHairChange?.Invoke(
                EventDataPool.instance.GetViewEventAvatarHairChangeData(panel.CurAvatarIndex, id)));
        Fill(choice.hairColorDefs, panel.hairColorOptionPool!,
            id => gameView.ViewEventAvatarHairColorChange?.Invoke(
                EventDataPool.instance.GetViewEventAvatarHairColorChangeData(panel.CurAvatarIndex, id)));
        Select(game, gameView, panel, 0);

        // Creates one option for each definition and connects its tap to the given callback; a
        // definition for which the pool has no object is skipped.
        void Fill(IEnumerable<AvatarDef> defs, UIObjectPool pool, Action<string> chosen)
        {
            foreach (AvatarDef def in defs)
            {
                if (pool.Get<UIAvatarOption>() is not { } option)
                    continue;
                option.Initialize(game, gameView, def);
                option.onSelected = id => chosen(id!);
            }
        }
    }

    public static void OnSelectYouButtonClick(AvatarGame game, AvatarGameView gameView, AvatarGameSubView panel) =>
        Select(game, gameView, panel, 0);

    public static void OnSelectPartnerButtonClick(AvatarGame game, AvatarGameView gameView, AvatarGameSubView panel) =>
        Select(game, gameView, panel, 1);

    /// <summary>
    /// Changes only the bear that is selected now. Nothing is redrawn here, as Show runs only after
    /// a selection or a model event.
    /// </summary>
    public static void OnRandomButtonClick(AvatarGame game, AvatarGameView gameView, AvatarGameSubView panel)
    {
        game.RandomizeAvatarLook(panel.CurAvatarIndex);
        AudioTrigger.PlaySound("sparkle");
    }

    /// <summary>
    /// The handler of this event saves the edited copies and then leaves for the main scene, so no
    /// scene change is needed here.
    /// </summary>
    public static void OnConfirmButtonClick(AvatarGame game, AvatarGameView gameView, AvatarGameSubView panel) =>
        gameView.ViewEventAvatarFinalize?.Invoke(EventDataPool.instance.GetViewEventAvatarFinalizeData());

    /// <summary>Returns to the garden without saving the changes.</summary>
    public static void OnBackButtonClick(AvatarGame game, AvatarGameView gameView, AvatarGameSubView panel) =>
        TolSceneManager.instance?.SetTolScene(TolScene.Main, allowSceneActivation: true);

    public static void OnModelEventAvatarHairChanged(AvatarGame game, AvatarGameView gameView, AvatarGameSubView panel,
        ModelEventAvatarHairChangedData data) => Show(game, gameView, panel);

    public static void OnModelEventAvatarHairColorChanged(AvatarGame game, AvatarGameView gameView, AvatarGameSubView panel,
        ModelEventAvatarHairColorChangedData data) => Show(game, gameView, panel);

    public static void OnModelEventAvatarSkinColorChanged(AvatarGame game, AvatarGameView gameView, AvatarGameSubView panel,
        ModelEventAvatarSkinColorChangedData data) => Show(game, gameView, panel);

    public static void OnModelEventAvatarFaceChanged(AvatarGame game, AvatarGameView gameView, AvatarGameSubView panel,
        ModelEventAvatarFaceChangedData data) => Show(game, gameView, panel);

    /// <summary>
    /// The index must be set before Show, which uses it to find the edited bear.
    /// </summary>
    private static void Select(AvatarGame game, AvatarGameView gameView, AvatarGameSubView panel, int avatarIndex)
    {
        panel.CurAvatarIndex = avatarIndex;
        panel.selectedYou?.SetActive(avatarIndex == 0);
        panel.selectedPartner?.SetActive(avatarIndex == 1);
        Show(game, gameView, panel);
    }

    private static void Show(AvatarGame game, AvatarGameView gameView, AvatarGameSubView panel)
    {
        panel.anchorYou?.Initialize(game, gameView, game.avatarManager.you);
        panel.anchorPartner?.Initialize(game, gameView, game.avatarManager.partner);
        Avatar edited = game.GetAvatarByIndex(panel.CurAvatarIndex)!;
        // The ids of all four parts are checked as one set, whatever kind of option is compared.
        // An id must therefore be unique across skin, face, hair and hair colour, or options of
        // two kinds would be marked at once.
        string?[] chosen = [edited.skinColorDefId, edited.faceDefId, edited.hairDefId, edited.hairColorDefId];
        var options = new List<UIAvatarOption>();
        panel.GameObject.GetComponentsInChildren(options, includeInactive: false);
        foreach (UIAvatarOption option in options)
        {
            option.SetSelected(chosen.Contains(option.Def?.defId));
            // Only options with a figure and a definition id get a preview. It is rebuilt on each
            // Show, because it wears the bear's other parts: after a change of hair colour, each
            // hairstyle must appear in the new colour.
            if (option is UIAvatarOptionPrefab { PrefabDef.defId: { } shape } prefab)
                prefab.figure?.Initialize(game, gameView, Wearing(edited, shape));
        }
    }

    /// <summary>Returns a copy of the edited bear with another hairstyle or face, for the preview on that option's button.</summary>
    private static Avatar Wearing(Avatar edited, string shape)
    {
        // The preview needs its own copy, since setting the part on the edited bear would change
        // the player's choice.
        var copy = new Avatar();
        copy.Copy(edited);
        // An id that isn't among the hairstyles is taken for a face, so an option of any other
        // kind with a figure would end up in faceDefId.
        if (AvatarSettingsTemplate.GetDefById(AvatarSettingsTemplate.GetTemplate().hairDefs, shape) != null)
            copy.hairDefId = shape;
        else
            copy.faceDefId = shape;
        return copy;
    }
}
