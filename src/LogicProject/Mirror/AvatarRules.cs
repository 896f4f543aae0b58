/*
 * Holds the game side of the mirror: Initialize sets up working copies of both bears, and
 * GetAndExecute applies the view's events to them. The four change events touch only the bear with
 * the given index, and the saved bears are written only on the finalize event.
 */
namespace Tolvane.Merrowdale.Model
{
    public static class AvatarGameExt
    {
        /// <summary>Creates copies of the saved bears. Only the copies are edited, so that the player can discard the changes.</summary>
        public static void Initialize(AvatarGame game)
        {
            AvatarManager saved = game.SavedAvatars;
            // Must come before the copying, which relies on both saved bears being present.
            saved.CreateDefaultLooks();
            (game.avatarManager_.you, game.avatarManager_.partner) = (CopyOf(saved.you!), CopyOf(saved.partner!));
            game.isInitialized = true;

            static Avatar CopyOf(Avatar original)
            {
                var copy = new Avatar();
                copy.Copy(original);
                return copy;
            }
        }
    }
}

namespace Tolvane.Merrowdale.EventsData
{
    using Tolvane.Merrowdale.AI;

    public static class AvatarViewEventAIHandler
    {
        public static void GetAndExecute(AvatarLogicContext context, EventData eventData)
        {
            AvatarGame game = context.Game;
            // An event of any other type is ignored without an error.
            switch (eventData)
            {
                case ViewEventAvatarSkinColorChangeData data: game.UpdateAvatarSkinColor(data.avatarIndex, data.defId); break;
                case ViewEventAvatarFaceChangeData data: game.UpdateAvatarFace(data.avatarIndex, data.defId); break;
                case ViewEventAvatarHairChangeData data: game.UpdateAvatarHair(data.avatarIndex, data.defId); break;
                case ViewEventAvatarHairColorChangeData data: game.UpdateAvatarHairColor(data.avatarIndex, data.defId); break;
                case ViewEventAvatarFinalizeData:
                    // The copies are stored before the scene changes, because leaving without this
                    // step is how changes are discarded.
                    game.CopyAvatarsToMetaSaveGame();
                    TolSceneManager.instance?.SetTolScene(TolScene.Main, allowSceneActivation: true);
                    break;
            }
        }
    }
}
