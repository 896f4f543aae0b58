using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Houses;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The previews of one feature, such as pets or the store. <see cref="PanelPreviews"/> finds all subclasses.</summary>
internal abstract class FeaturePreviews
{
    internal abstract Preview[] All { get; }

    /// <summary>Whether the previews need the garden at home and don't work in an event's garden.</summary>
    internal virtual bool IsAtHome => false;

    /// <summary>Makes the game count this many gardens as finished, since many features need that.</summary>
    protected static void HaveFinished(GardenGame game, int gardens)
    {
        Perk renown = game.metaPerksManager.GetOrAddPerk(Income.Renown.PerkId);
        renown.lvl = Math.Max(renown.lvl, gardens);
    }

    /// <summary>
    /// Takes away the player's gold and levels. Once the player can pay for the whole garden, no panel offers gold for tea or gems.
    /// </summary>
    protected static void NeedGold(GardenGame game)
    {
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            game.floorManager.GetOrAddFloor(def.defId).lvl = Math.Min(game.floorManager.GetOrAddFloor(def.defId).lvl, 0);
        game.ModifyResourceCount(SpecType.Gold, IdleNum.zero - game.GetResourceCount(SpecType.Gold), AnalyticsSource.Cheat);
        Income.GardenIncome.Of(game).Invalidate();
    }

    protected static void FillJar(GardenGame game) => game.storeManager.pennyJar.balance = TolStore.PennyJar.Most;

    /// <summary>Returns the offers of the shop for a player who has finished some gardens.</summary>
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

    /// <summary>Goes to another place. Closes what opens there on the first visit, such as the announcement of new rooms.</summary>
    protected static void GoTo(GardenGameView view, GameViewState mode)
    {
        view.ViewEventGameViewStateChangeRequested?.Invoke(EventDataPool.instance.GetViewEventGameViewStateChangeRequestedData(mode));
        OverlaySubView.instance?.CloseAllOverlays(includeCritical: true);
    }
}
