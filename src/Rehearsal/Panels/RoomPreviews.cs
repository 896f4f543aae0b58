using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>What there is to see of one room. <see cref="PanelPreviews"/> finds all that derive from it.</summary>
internal abstract class RoomPreviews
{
    internal abstract Preview[] All { get; }

    /// <summary>Whether the room is only there beside the garden at home, not beside that of an event.</summary>
    internal virtual bool IsAtHome => false;

    /// <summary>Much is only there for whoever has finished some gardens.</summary>
    protected static void HaveFinished(GardenGame game, int gardens)
    {
        Perk renown = game.metaPerksManager.GetOrAddPerk(Income.Renown.PerkId);
        renown.lvl = Math.Max(renown.lvl, gardens);
    }

    /// <summary>What somebody finds in the shop who has finished some gardens.</summary>
    protected static TolStore.TolStoreData ShelvesOfLater(GardenGame game)
    {
        HaveFinished(game, Merge.School.FromGarden);
        game.ModifyPlayerStatInt(PlayerStat.QuestCompleted,
            Math.Max(0, HouseGate.FromQuest - game.playerStatsManager.GetPlayerStat(PlayerStat.QuestCompleted, 0)));
        GameModes.instance!.gardenGameAI.GetAISubController<TolStoreGardenAISubController>()!.ForceGenerateStore();
        return game.storeManager.tolStoreData!;
    }

    protected static void LookAtLounge(GardenGameView view) =>
        view.GetSubView<CameraSubView>()!.GetComponentInChildren<GardenCameraControl>()!
            .MakeVisible(view.GetSubView<GardenSubView>()!.GardenView!.LoungeFloorView!.GetBounds(), tweenTime: 0);

    protected static void GoTo(GardenGameView view, GameViewState mode) =>
        view.ViewEventGameViewStateChangeRequested?.Invoke(EventDataPool.instance.GetViewEventGameViewStateChangeRequestedData(mode));
}
