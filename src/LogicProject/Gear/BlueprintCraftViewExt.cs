using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel of a sewing pattern. It shows which pieces of gear are needed for it.</summary>
public static class BlueprintCraftViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, BlueprintCraftView panel, string? gearTemplateId, long gid,
        bool isShowButton)
    {
        panel.gearInfo!.Initialize(game, gameView, gid);
        long[]? parts = game.FindFeedersForBlueprint(gid);
        panel.FeederGids.Clear();
        panel.FeederGids.AddRange(parts ?? []);
        panel.recipeViewPool!.ReleaseAll();
        string[] recipe = GearTemplate.GetById(gearTemplateId)?.recipe ?? [];
        for (int i = 0; i < recipe.Length; i++)
            if (panel.recipeViewPool.Get<UIGearInfo>() is { } card)
            {
                card.Initialize(game, gameView, recipe[i]);
                card.GameObject.Find("Note")!.GetComponent<Lantern.Label>()!.Text = CommonUtil.LString(WhatLacks(game, recipe, i));
            }
        panel.buttonPanel!.SetActive(isShowButton);
        panel.craftButton!.buttonState = parts != null ? ButtonState.Normal : ButtonState.Disabled;
    }

    /// <summary>
    /// Returns the note for one part of the pattern: that the player lacks it, or that a bear wears it. Empty if the part can be used. If
    /// the pattern needs the same piece twice, the second entry needs a second copy.
    /// </summary>
    private static string WhatLacks(GardenGame game, string[] recipe, int index)
    {
        int wanted = recipe.Take(index + 1).Count(part => part == recipe[index]);
        List<long> owned = game.gearManager.GetGearsByTemplateId(recipe[index]);
        return owned.Count < wanted ? "Gear/PartMissing" : owned.Count(gid => !game.IsGearEquipped(gid)) < wanted ? "Gear/PartWorn" : "";
    }

    public static void OnCraftButtonClick(GardenGame game, GardenGameView gameView, BlueprintCraftView panel) =>
        gameView.ViewEventBlueprintCraftRequested?.Invoke(
            EventDataPool.instance.GetViewEventBlueprintCraftRequestedData(panel.GearInstanceId, [.. panel.FeederGids]));

    public static void OnModelEventBlueprintCrafted(GardenGame game, GardenGameView gameView, BlueprintCraftView panel,
        ModelEventBlueprintCraftedData data)
    {
        panel.RequestClose();
        long gid = data.craftedGearGid;
        Panel.Open<GearUnlockCeremony>("gear/unlock", ceremony =>
        {
            ceremony.Initialize(game, gameView, gid);
            ceremony.onClose.AddListener(_ => GearScrollerExt.OpenPiece(game, gameView, gid));
        });
    }
}
