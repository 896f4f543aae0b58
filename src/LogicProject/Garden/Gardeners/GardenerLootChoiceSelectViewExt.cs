using Lantern;
using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The panel in which the player chooses a floor's gardener: three cards, and a button that replaces them by new offers. If the player
/// closes it without a choice, the present gardener stays, and the offers wait until one is chosen.
/// </summary>
public static class GardenerLootChoiceSelectViewExt
{
    private const float FirstHeight = 870, CardHeight = 640, SecondPrice = 132, PanelHeight = 1000;

    internal static void Open(GardenGame game, GardenGameView gameView, string floorId)
    {
        if (game.floorManager.GetFloor(floorId)?.staffChoice is not { } choices)
            return;
        // The garden stays at the floor, so that the player sees the new gardener there.
        BoughtFloor.GiveWay(0);
        Panel.Open<GardenerLootChoiceSelectView>("garden/gardener", panel => panel.Initialize(game, gameView, floorId, choices));
    }

    public static void Initialize(GardenGame game, GardenGameView gameView, GardenerLootChoiceSelectView view, string floorId,
        LootChoice[] choices)
    {
        // "New faces" has a price here, and stays in its place: a slow double click would replace offers that the player hasn't seen yet.
        Panel.IgnoreSecondClick();
        string? present = game.floorManager.GetFloor(floorId)?.staffId is { Length: > 0 } id ? UnitTemplate.GetUnitById(id)?.name : null;
        view.placeText!.Text = present == null
            ? FloorNames.Of(floorId)
            : new StringParamLoc("Gardener/Now", FloorNames.Of(floorId), new StringParamLoc(present));
        // If any card has two prices, make all cards taller, so that the second button fits.
        float more = Array.Exists(choices, static c => c.GetCostCount() > 1) ? SecondPrice : 0;
        Panel.SetHeight(view.rerollButton!, PanelHeight + more);
        for (int i = 0; i < view.lootChoiceViews.Length; i++)
        {
            Panel.SetHeight(view.lootChoiceViews[i].costButtonPool!, CardHeight + more);
            view.lootChoiceViews[i].Initialize(game, gameView, choices[i], i);
            view.lootChoiceViews[i].onSelected = (choice, cost) =>
            {
                // Open a confirmation dialog before gems are spent or the present gardener is replaced.
                List<StringParamLoc> question = [];
                if (choices[choice].GetCost(cost) is { specType: SpecType.Gems } gems)
                    question.Add(new StringParamLoc("Gardener/AskTreat", gems.dropCount));
                if (present != null)
                    question.Add(new StringParamLoc("Gardener/AskSwap", new StringParamLoc(present)));
                if (question.Count > 0)
                    Panel.Ask(new StringParamLoc(choices[choice].GetReward(0)!.GetLootName() ?? ""),
                        StringParamLoc.Literal(string.Join('\n', question)), () => Choose(view, choice, cost));
                else
                    Choose(view, choice, cost);
            };
        }
        OfferNewFaces(game, gameView, view.rerollButton!, floorId);
        // The very first offers can't be replaced: hide the button and shorten the panel by its height.
        bool isFirst = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenersPicked, 0) == 0;
        view.rerollButton!.GameObject.SetActive(!isFirst);
        view.rerollButton.Transform.Parent!.GameObject.Find("Close")?.SetActive(!isFirst);
        if (isFirst)
            Panel.SetHeight(view.rerollButton, FirstHeight);
    }

    /// <summary>
    /// Sets up the button for new offers. Its price is a tea break or, if none is available, gems; the gem button has another colour.
    /// </summary>
    private static void OfferNewFaces(GardenGame game, GardenGameView gameView, UICostButton button, string floorId)
    {
        bool isTea = Floors.GardenerOffers.AreNewFacesTea(game);
        button.Initialize(game, gameView, isTea ? TeaBreak.Price("GardenerReroll") : Floors.GardenerOffers.NewFacesGems(game));
        button.GetComponent<Image>()!.Sprite = Assets.Load<Sprite>(isTea ? "ui/btn_orange" : "ui/btn_green@plum");
        button.onClick = () => AskNewFaces(game, () => gameView.ViewEventFloorRerollGardener?.Invoke(
            EventDataPool.instance.GetViewEventFloorRerollGardenerData(floorId)));
    }

    /// <summary>
    /// Calls <paramref name="pay"/> for new offers. If they cost gems, the player has to confirm the first time, and again once the price is
    /// high.
    /// </summary>
    internal static void AskNewFaces(GardenGame game, Action pay)
    {
        LootChest gems = Floors.GardenerOffers.NewFacesGems(game);
        if (Floors.GardenerOffers.AreNewFacesTea(game) || !Floors.GardenerOffers.AreFirstGems(game) && !OfferPurchase.IsDear(gems))
            pay();
        else
            Panel.Ask("Button/NewFaces", new StringParamLoc("Gardener/AskNewFaces", gems.dropCount), pay);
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

    private static void Choose(GardenerLootChoiceSelectView view, int choice, int cost) =>
        GameModes.instance?.gardenGameAI.GetAISubController<FloorAISubController>()?.ChooseGardener(view.FloorId!, choice, cost, error =>
        {
            if (error != null)
                Panel.Say(error);
        });
}
