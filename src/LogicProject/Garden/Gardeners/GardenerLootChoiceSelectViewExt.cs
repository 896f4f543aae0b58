using Lantern;
using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.View;

/// <summary>The choice of a floor's gardener: three cards, and a button for other offers.</summary>
public static class GardenerLootChoiceSelectViewExt
{
    private const float FirstHeight = 870, CardHeight = 640, SecondPrice = 132, PanelHeight = 1000;

    internal static void Open(GardenGame game, GardenGameView gameView, string floorId)
    {
        if (game.floorManager.GetFloor(floorId)?.staffChoice is { } choices)
            Panel.Open<GardenerLootChoiceSelectView>("garden/gardener", panel => panel.Initialize(game, gameView, floorId, choices));
    }

    public static void Initialize(GardenGame game, GardenGameView gameView, GardenerLootChoiceSelectView view, string floorId,
        LootChoice[] choices)
    {
        string? present = game.floorManager.GetFloor(floorId)?.staffId is { Length: > 0 } id ? UnitTemplate.GetUnitById(id)?.name : null;
        view.placeText!.Text = present == null
            ? FloorNames.Of(floorId)
            : new StringParamLoc("Gardener/Now", FloorNames.Of(floorId), new StringParamLoc(present));
        // A card with two prices is taller; the others get the same height.
        float more = Array.Exists(choices, static c => c.GetCostCount() > 1) ? SecondPrice : 0;
        Panel.SetHeight(view.rerollButton!, PanelHeight + more);
        for (int i = 0; i < view.lootChoiceViews.Length; i++)
        {
            Panel.SetHeight(view.lootChoiceViews[i].costButtonPool!, CardHeight + more);
            view.lootChoiceViews[i].Initialize(game, gameView, choices[i], i);
            view.lootChoiceViews[i].onSelected = (choice, cost) =>
            {
                // Ask before gems are spent or the present gardener is replaced.
                StringParamLoc? question = choices[choice].GetCost(cost) is { specType: SpecType.Gems } gems
                    ? new StringParamLoc("Gardener/AskTreat", gems.dropCount)
                    : present != null ? new StringParamLoc("Gardener/AskSwap", new StringParamLoc(present)) : default(StringParamLoc?);
                if (question is { } asked)
                    Panel.Ask(new StringParamLoc(choices[choice].GetReward(0)!.GetLootName() ?? ""), asked,
                        () => Choose(view, choice, cost));
                else
                    Choose(view, choice, cost);
            };
        }
        OfferNewFaces(game, gameView, view.rerollButton!, floorId);
        // The very first offers can't be exchanged: hide the button and end the panel above it.
        bool isFirst = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenersPicked, 0) == 0;
        view.rerollButton!.GameObject.SetActive(!isFirst);
        view.rerollButton.Transform.Parent!.GameObject.Find("Close")?.SetActive(!isFirst);
        if (isFirst)
            Panel.SetHeight(view.rerollButton, FirstHeight);
    }

    /// <summary>
    /// The button for other offers. It costs a tea break or, while there is none, gems: then it has another colour, and asks the first
    /// time.
    /// </summary>
    private static void OfferNewFaces(GardenGame game, GardenGameView gameView, UICostButton button, string floorId)
    {
        bool isTea = Floors.GardenerOffers.AreNewFacesTea(game);
        LootChest gems = Floors.GardenerOffers.NewFacesGems(game);
        button.Initialize(game, gameView, isTea ? TeaBreak.Price("GardenerReroll") : gems);
        button.GetComponent<Image>()!.Sprite = Assets.Load<Sprite>(isTea ? "ui/btn_orange" : "ui/btn_green@plum");
        button.onClick = () =>
        {
            if (isTea || !Floors.GardenerOffers.AreFirstGems(game))
                Request();
            else
                Panel.Ask("Button/NewFaces", new StringParamLoc("Gardener/AskNewFaces", gems.dropCount), Request);
        };

        void Request() => gameView.ViewEventFloorRerollGardener?.Invoke(
            EventDataPool.instance.GetViewEventFloorRerollGardenerData(floorId));
    }

    public static void OnModelEventFloorStaffChoicesChanged(GardenGame game, GardenGameView gameView, GardenerLootChoiceSelectView view,
        ModelEventFloorStaffChoicesChangedData data)
    {
        if (data.floorId != view.FloorId)
            return;
        if (data.choices == null)
            view.RequestClose();
        else
            Initialize(game, gameView, view, data.floorId, data.choices);
    }

    /// <summary>Without a choice, the present gardener stays.</summary>
    public static void OnClose(GardenGame game, GardenGameView gameView, GardenerLootChoiceSelectView view)
    {
        if (game.floorManager.GetFloor(view.FloorId!) is { staffChoice: not null, staffId: { Length: > 0 } } floor)
            game.SetFloorStaffChoices(floor.floorId, null);
    }

    private static void Choose(GardenerLootChoiceSelectView view, int choice, int cost) =>
        GameModes.instance?.gardenGameAI.GetAISubController<FloorAISubController>()?.ChooseGardener(view.FloorId!, choice, cost, error =>
        {
            if (error != null)
                Panel.Say(error);
        });
}
