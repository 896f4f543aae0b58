using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A pattern and the pieces that go into it.</summary>
public static class BlueprintCraftViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, BlueprintCraftView panel, string? gearTemplateId, long gid, bool isShowButton)
    {
        panel.gearInfo!.Initialize(game, gameView, gid);
        long[]? parts = GardenGameExt.FindParts(game, gid);
        panel.FeederGids.Clear();
        panel.FeederGids.AddRange(parts ?? []);
        panel.recipeViewPool!.ReleaseAll();
        foreach (string part in GearTemplate.GetById(gearTemplateId)?.recipe ?? [])
            panel.recipeViewPool.Get<UIGearInfo>()?.Initialize(game, gameView, part);
        panel.buttonPanel!.SetActive(isShowButton);
        panel.craftButton!.buttonState = parts != null ? ButtonState.Normal : ButtonState.Disabled;
    }

    public static void OnCraftButtonClick(GardenGame game, GardenGameView gameView, BlueprintCraftView panel) =>
        gameView.ViewEventBlueprintCraftRequested?.Invoke(EventDataPool.instance.GetViewEventBlueprintCraftRequestedData(panel.GearInstanceId, [.. panel.FeederGids]));

    public static void OnModelEventBlueprintCrafted(GardenGame game, GardenGameView gameView, BlueprintCraftView panel, ModelEventBlueprintCraftedData data)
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
