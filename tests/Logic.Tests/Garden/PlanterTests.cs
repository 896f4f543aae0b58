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

    /// <summary>As the player opens it, after a while, and when they come back.</summary>
    [Fact]
    public void Plants_look_like_their_level_and_stand_before_the_wall()
    {
        PlayedGame.OpenRules();
        var player = new PlayerData();
        GameModes modes = Open(player);
        GardenGame game = modes.gardenGame;
        CropFloorDef floor = game.Template.cropFloorDefs[0];
        Check(modes, floor, tier: 0);
        game.GrantLoot(LootChest.ChestGold(new IdleNum(1, 9)), AnalyticsSource.Cheat);
        int first = floor.lvlPropIdRules.OfType<CropEvoLvlPropId>().Where(static rule => rule.index == 1).Min(static rule => rule.lvlNum);
        FloorAISubController floors = modes.gardenGameAI.GetAISubController<FloorAISubController>()!;
        if (!game.IsFloorUnlocked(floor.defId))
            floors.ConsumeCostUnlockFloor(floor.defId);
        floors.ConsumeCostToLvl(floor.defId, first);
        Check(modes, floor, tier: 1);
        Scenes.Clear();
        Check(Open(player), floor, tier: 1);
    }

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
            List<SpriteRenderer> drawn = [];
            crop.GameObject.GetComponentsInChildren(drawn);
            foreach (SpriteRenderer part in drawn)
                Assert.True(OrderOf(part).CompareTo(OrderOf(parts.wall!)) > 0, $"{part} is drawn behind the wall");
        }
    }

    private static (int Layer, int Order) OrderOf(SpriteRenderer part) => (SortingLayers.IndexOf(part.SortingLayer), part.SortingOrder);
}
