/*
 * Checks that the plants of a crop floor show the sprite of their tier and that plants and bears
 * are drawn in front of the floor's wall. One PlayerData is opened, its floor is raised from level
 * to level, and the same data is then opened with new views. Check does the comparing after every
 * change.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests;

public sealed class PlanterTests : IDisposable
{
    public void Dispose() => Scenes.Clear();

    /// <summary>Checks the plants of a new floor, of the same floor at each level that changes them, and after a restart.</summary>
    [Fact]
    public void Plants_look_like_their_level_and_stand_before_the_wall()
    {
        PlayedGame.OpenRules();
        var player = new PlayerData();
        GameModes modes = Open(player);
        GardenGame game = modes.gardenGame;
        CropFloorDef floor = game.Template.cropFloorDefs[0];
        Check(modes, floor, tier: 0);
        // Pays for the unlocking and for all the levels below, which are bought through the same
        // calls that consume the cost.
        game.GrantLoot(LootChest.ChestGold(new IdleNum(1, 9)), AnalyticsSource.Cheat);
        FloorAISubController floors = modes.gardenGameAI.GetAISubController<FloorAISubController>()!;
        if (!game.IsFloorUnlocked(floor.defId))
            floors.ConsumeCostUnlockFloor(floor.defId);
        // Goes upwards by level, since each purchase builds on the one before. The index of a rule
        // is the tier of the plants from that level on.
        foreach (LvlPropIdRule look in floor.lvlPropIdRules.OfType<CropEvoLvlPropId>().OrderBy(static rule => rule.lvlNum))
        {
            floors.ConsumeCostToLvl(floor.defId, look.lvlNum);
            Check(modes, floor, look.index);
        }
        Arrivals.Bring(modes.gardenGameAI.context, floor.defId, "MapleStaffUnitTemplate", GardenPlaces.Exit, null);
        // Check loops over the bears that have views and would pass without testing anything if
        // there were none.
        Assert.NotEmpty(modes.gardenGameView!.GetSubView<UnitsSubView>()!.UnitViews);
        Check(modes, floor, tier: 2);
        Scenes.Clear();
        // The views were cleared and new ones are built, so the tier can only come from the
        // player's data.
        Check(Open(player), floor, tier: 2);
    }

    /// <summary>
    /// The content must be open before the garden's template is loaded from it, and the views are
    /// passed to GameModes before the player is loaded.
    /// </summary>
    private static GameModes Open(PlayerData player)
    {
        GameContent.Open(GameContent.FindFolder());
        var modes = new GameModes(GameObject.Instantiate(Templates.Load<GardenGameView>("garden/game")!));
        modes.Load(player);
        modes.PostInitialize();
        return modes;
    }

    private static void Check(GameModes modes, CropFloorDef floor, int tier)
    {
        FloorView view = modes.gardenGameView!.GetSubView<GardenSubView>()!.GardenView!.GetFloorView(floor.defId)!;
        var parts = (CropFloorSubView)view.subView!;
        Assert.Equal(5, parts.CropSetView!.CropViews.Count);
        foreach (CropView crop in parts.CropSetView.CropViews)
        {
            Assert.Equal(CropTemplate.GetCropById(floor.defId)!.tierSprites[tier].GetSprite(), crop.plant!.Sprite);
            // One crop may consist of several sprites, and a single one behind the wall would
            // already look wrong, so all of them are checked.
            List<SpriteRenderer> drawn = [];
            crop.GameObject.GetComponentsInChildren(drawn);
            foreach (SpriteRenderer part in drawn)
                CheckOrder(part, part.SortingLayer, part.SortingOrder);
        }
        foreach (UnitView bear in modes.gardenGameView.GetSubView<UnitsSubView>()!.UnitViews.Values)
            CheckOrder(bear, bear.sortingGroup!.SortingLayer, bear.sortingGroup.SortingOrder);

        // Compares the layer first and the order within it second, as the tuples do. The result
        // must be above 0: a part with the wall's own layer and order fails too.
        void CheckOrder(Component what, string layer, int order) => Assert.True(
            (SortingLayers.IndexOf(layer), order).CompareTo((SortingLayers.IndexOf(parts.wall!.SortingLayer), parts.wall.SortingOrder)) > 0,
            $"{what} is drawn behind the wall of garden/floor.tpl");
    }
}
