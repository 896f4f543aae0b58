/*
 * Fills the gardener choice panel, its cards, the perk line and the crate panel, and connects
 * their buttons to the game. Open shows the choice panel while offers wait for a floor. A cost
 * button reports its card and price index through onSelected, and Choose passes both to
 * FloorAISubController. The panel doesn't update itself after a tap:
 * OnModelEventFloorStaffChoicesChanged refills it or closes it. Because the same view is filled
 * repeatedly, the Initialize methods set heights, handlers and pooled children anew each time.
 */
using Lantern;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>The choice of a floor's gardener: three cards, and new faces for a cup of tea.</summary>
public static class GardenerLootChoiceSelectViewExt
{
    /// <summary>
    /// StillSec is in seconds and the rest are heights. SecondPrice is added to both the panel and
    /// the cards, so with a second price they become 950 + 132 = 1082 and 640 + 132 = 772.
    /// </summary>
    private const float FirstHeight = 870, CardHeight = 640, SecondPrice = 132, PanelHeight = 950, StillSec = 1;

    internal static void Open(GardenGame game, GardenGameView gameView, string floorId)
    {
        // An unknown floor and a floor without waiting offers both end here, and no panel opens.
        if (game.floorManager.GetFloor(floorId)?.staffChoice is { } choices)
            Panel.Open<GardenerLootChoiceSelectView>("garden/gardener", panel => panel.Initialize(game, gameView, floorId, choices));
    }

    /// <summary>
    /// Runs again on the open panel whenever the floor's offers change. The loop goes over the
    /// cards, so choices needs at least one entry for each card.
    /// </summary>
    public static void Initialize(GardenGame game, GardenGameView gameView, GardenerLootChoiceSelectView view, string floorId, LootChoice[] choices)
    {
        // Who can be had in two ways needs a longer card, and its neighbours keep it company.
        float more = Array.Exists(choices, static c => c.GetCostCount() > 1) ? SecondPrice : 0;
        Panel.SetHeight(view.rerollButton!, PanelHeight + more);
        for (int i = 0; i < view.lootChoiceViews.Length; i++)
        {
            Panel.SetHeight(view.lootChoiceViews[i].costButtonPool!, CardHeight + more);
            view.lootChoiceViews[i].Initialize(game, gameView, choices[i], i);
            view.lootChoiceViews[i].onSelected = (choice, cost) => Choose(gameView, view, choice, cost);
        }
        OfferNewFaces(game, gameView, view.rerollButton!, floorId);
        // The first bears of all are as good as any: nobody needs other faces yet, and the panel ends below them.
        bool isFirst = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenersPicked, 0) == 0;
        view.rerollButton!.GameObject.SetActive(!isFirst);
        // Has to come after the general height is set above, since it overrides it.
        if (isFirst)
            Panel.SetHeight(view.rerollButton, FirstHeight);
    }

    /// <summary>
    /// Other faces for a cup of tea. When the kettle is empty they cost gems: the button looks different then, takes no tap for a
    /// moment, and asks before the first ones.
    /// </summary>
    private static void OfferNewFaces(GardenGame game, GardenGameView gameView, UICostButton button, string floorId)
    {
        // wasTea has to be read before Initialize below gives the button its new price.
        bool isTea = Floors.GardenerOffers.AreNewFacesTea(game), wasTea = button.Cost is { specType: SpecType.WatchAd };
        LootChest gems = Floors.GardenerOffers.NewFacesGems(game);
        button.Initialize(game, gameView, isTea ? TeaBreak.Price("GardenerReroll") : gems);
        button.GetComponent<Image>()!.Sprite = Assets.Load<Sprite>(isTea ? "ui/btn_orange" : "ui/btn_green@plum");
        // Only a change from tea to gems on the same button starts the pause, so that a quick
        // second tap meant for tea doesn't spend gems. If the change happens at 50 s, taps before
        // 51 s are ignored; 0 means no pause.
        double readyAt = wasTea && !isTea ? Clock.Time + StillSec : 0;
        button.onClick = () =>
        {
            if (Clock.Time < readyAt)
                return;
            // isTea is fixed when the button is set up, but AreFirstGems is checked at the tap.
            // For the first gems, Ask runs only if the player accepts; without a dialog view,
            // nothing happens.
            if (isTea || !Floors.GardenerOffers.AreFirstGems(game))
                Ask();
            else
                MetaManager.MetaView?.GetSubView<UI.PopupDialogSubView>()?.ShowPopupDialog("Button/NewFaces", $"{SpecTypeExt.GetName(SpecType.Gems)}: {gems.dropCount}", "Word/Yes",
                    isShowRejectButton: true, rejectButtonText: CommonUtil.LString("Word/Cancel"), acceptedCallback: Ask);
        };

        // Only raises the request. The new faces appear when the event for changed choices reaches
        // the panel.
        void Ask() => gameView.ViewEventFloorRerollGardener?.Invoke(EventDataPool.instance.GetViewEventFloorRerollGardenerData(floorId));
    }

    public static void OnModelEventFloorStaffChoicesChanged(GardenGame game, GardenGameView gameView, GardenerLootChoiceSelectView view, ModelEventFloorStaffChoicesChangedData data)
    {
        if (data.floorId != view.FloorId)
            return;
        // Null means that no offers wait any more, so there is nothing left to choose.
        if (data.choices == null)
            view.RequestClose();
        else
            Initialize(game, gameView, view, data.floorId, data.choices);
    }

    /// <summary>
    /// The panel stays open while the controller works and also after an error, which is only shown
    /// as a message. A null error means success and needs no message here.
    /// </summary>
    private static void Choose(GardenGameView gameView, GardenerLootChoiceSelectView view, int choice, int cost) =>
        CoreGameManager.instance?.gardenGameAI.GetAISubController<FloorAISubController>()?.ChooseGardener(view.FloorId!, choice, cost, error =>
        {
            if (error != null)
                Panel.Say(error);
        });
}

public static class LootChoiceViewExt
{
    /// <summary>
    /// Fills one card. The pools are emptied first, because a refill would otherwise add rewards
    /// and buttons to the previous ones.
    /// </summary>
    public static void Initialize(BaseGame game, BaseGameView gameView, LootChoiceView view, LootChoice choice, int choiceIndex)
    {
        view.rewardsPool?.ReleaseAll();
        // What is put into the yard is shown by its picture.
        for (int i = choice.GetReward(0)?.specType == SpecType.Unlock_Decor ? 1 : 0; i < choice.GetRewardCount(); i++)
            view.rewardsPool?.Get<UIResourceInfo>()?.Initialize(game, choice.GetReward(i)!.specType, choice.GetReward(i)!.dropCount);
        view.costButtonPool!.ReleaseAll();
        // The list has to be emptied together with the pool, or it would keep buttons that were
        // already released.
        view.CostButtons.Clear();
        // A choice without costs still gets one button, which reports cost index 0; otherwise it
        // couldn't be taken.
        for (int i = 0; i < Math.Max(1, choice.GetCostCount()); i++)
        {
            // The handler needs its own copy: i is shared by all passes, so after two prices both
            // buttons would report 2.
            int cost = i;
            UICostButton button = view.costButtonPool.Get<UICostButton>()!;
            button.Initialize(game, gameView, choice.GetCost(i));
            button.onClick = () => view.onSelected?.Invoke(choiceIndex, cost);
            view.CostButtons.Add(button);
        }
    }
}

/// <summary>What a gardener is good at, in one line.</summary>
public static class UIUnitInfoPerkExt
{
    public static void OnInitialize(BaseGame game, BaseGameView? gameView, UIUnitInfoPerk info)
    {
        Gardener gardener = Gardener.Of(info.TemplateId);
        object name = info.GetUnitTemplate()!.name;
        // The first matching case wins, so a gardener with several perks shows only one, and the
        // order decides which. Speed is a share, so 0.25 gives 25; Profit and HarvestSpeed are
        // factors, so 1.5 gives 150 - 100 = 50. The global bonus is shown as a factor, so a
        // dropCount of 2 gives x3. Without any of these, the character's own line is used.
        info.text!.Text = gardener switch
        {
            { Speed: > 0 } => new StringParamLoc("Gardener/MoveSpeed/Des", name, (int)Math.Round(gardener.Speed * 100)),
            { Profit: > 1 } => new StringParamLoc("Gardener/ProfitMul/Des", name, (int)Math.Round(gardener.Profit * 100 - 100)),
            { HarvestSpeed: > 1 } => new StringParamLoc("Gardener/HarvestSpd/Des", name, (int)Math.Round(gardener.HarvestSpeed * 100 - 100)),
            { GoodTipChance: > 0 } => new StringParamLoc("Gardener/GoodTip/Des", (int)Math.Round(gardener.GoodTipChance * 100)),
            { PerfectTipChance: > 0 } => new StringParamLoc("Gardener/PerfectTip/Des", (int)Math.Round(gardener.PerfectTipChance * 100)),
            _ when (info.GetUnitTemplate() as StaffUnitTemplate)?.GetBonus(SpecType.StaffPerkGlobalProfitAdditive) is { } light => new StringParamLoc("gardener/legendary/globalprofitlong/des",
                $"x{1 + light.dropCount}", GlobalProfitAdditiveLegendaryStaffUnitTemplate.CD_MIN, GlobalProfitAdditiveLegendaryStaffUnitTemplate.ACTIVE_MIN),
            _ => (info.GetUnitTemplate() as StaffUnitTemplate)?.line ?? new StringParamLoc("Gardener/NoPerk"),
        };
    }
}

/// <summary>The crate is open.</summary>
public static class GetExtraGardenersViewExt
{
    private const float FreeHeight = 880;

    public static void Initialize(GardenGame game, GardenGameView gameView, GetExtraGardenersView view, string unitTemplateId, int unitCount)
    {
        view.unitInfo!.Initialize(game, gameView, unitTemplateId);
        LootChest[] prices = Crates.Prices(game);
        string inside = new StringParamLoc("Crate/Text", FloorNames.Of(Crates.FloorId(game))).ToString();
        // An empty price list means that the crate is free, which a second line of text explains.
        view.descText!.Text = prices.Length == 0 ? $"{inside}\n{CommonUtil.LString("Crate/First")}" : inside;
        // With fewer prices than buttons, the panel gets another height and the first button moves
        // to the last one's vertical position.
        if (prices.Length < view.costButtons.Length)
        {
            Panel.SetHeight(view.costButtons[0], FreeHeight);
            var button = (RectTransform)view.costButtons[0].Transform;
            button.AnchoredPosition = button.AnchoredPosition with { Y = ((RectTransform)view.costButtons[^1].Transform).AnchoredPosition.Y };
        }
        for (int i = 0; i < view.costButtons.Length; i++)
        {
            int cost = i;
            // The first button is shown even without prices. It then gets a null price and reports
            // index 0.
            bool isShown = i < Math.Max(1, prices.Length);
            view.costButtons[i].GameObject.SetActive(isShown);
            if (!isShown)
                continue;
            view.costButtons[i].Initialize(game, gameView, i < prices.Length ? prices[i] : null);
            view.costButtons[i].onClick = () => view.AcceptCallback?.Invoke(cost);
        }
    }
}
