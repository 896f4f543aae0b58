using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Events;

/// <summary>
/// One climb. The panel tells what was tapped, this decides what it means; they know each other only by the messages between them.
/// The tower is kept with the pet event: a climb that was left, or the game closed over it, goes on where it was.
/// </summary>
public sealed class PetTower
{
    private const string Tower = "PetTower", Smoke = "TowerBees";

    private readonly GardenGame game;
    private readonly GardenGameView gameView;
    private readonly PetTowerData data;
    private readonly TowerEventMediator mediator = TowerEventMediator.Instantiate();
    private UITowerGameView? panel;
    private bool isOver;

    private PetTower(GardenGame game, GardenGameView gameView)
    {
        (this.game, this.gameView) = (game, gameView);
        if (!IsClimbing(game))
            game.petEventManager.SetDataStoreValue(Tower, TowerLine.Build());
        data = game.petEventManager.GetDataStoreValue(Tower, new PetTowerData());
        mediator.Subscribe<ViewEventBoxClickedData>(OnBoxClicked);
        mediator.Subscribe<ViewEventLineRevealedData>(OnLineSeen);
        mediator.Subscribe<ViewEventExitBtnClickedData>(_ => AskToLeave());
        mediator.Subscribe<ViewEventAdsWatchedData>(_ => data.AdsWatched++);
        mediator.Subscribe<ControllerEventRequestTowerCloseData>(_ => panel?.RequestClose());
    }

    public static bool IsClimbing(GardenGame game) => game.petEventManager.GetDataStoreValue<PetTowerData?>(Tower, null) is { LinesCount: > 0 };

    /// <summary>What the one who brings the tower is about: a climb that has begun, or waiting for one.</summary>
    internal static UnitStatePetTrainer TrainerState(GardenGame game) =>
        IsClimbing(game) ? new UnitStatePetTrainerTower(game.petEventManager.GetDataStoreValue(Tower, new PetTowerData())) : new UnitStatePetTrainer();

    public static void Open(GardenGame game, GardenGameView gameView)
    {
        var climb = new PetTower(game, gameView);
        Pets.PetTrainer.ShowState(game);
        List<int> fancy = [.. Enumerable.Range(0, climb.data.LinesCount).Where(i => climb.data.GetLineData(i)!.IsFancy)];
        climb.panel = Panel.Open<UITowerGameView>("pet_tower/game", view =>
        {
            view.CurrentLine = climb.data.CurrentLine;
            view.Initialize(game, gameView, climb.mediator, new Vector2Int(TowerLine.Boxes, climb.data.LinesCount), fancy);
            UITowerGameViewExt.Restore(view, climb.data);
        });
        // The game may have been closed between the bees and the answer to them.
        if (climb.data.CurrentLine < climb.data.LinesCount && climb.data.GetLineData(climb.data.CurrentLine)?.pickedBox is { } open)
            climb.Settle(open);
    }

    private void OnBoxClicked(ViewEventBoxClickedData tap)
    {
        if (isOver || tap.Coord.Y != data.CurrentLine || data.GetLineData(data.CurrentLine) is not { IsRevealed: false } line)
            return;
        foreach (PetTowerGridItemData box in line.Boxes)
            box.State = box.Coord == tap.Coord ? PetTowerGridItemData.States.picked : PetTowerGridItemData.States.revealed;
        mediator.Publish(EventDataPool.instance.GetModelEventLineRevealedData(tap.Coord, line));
    }

    private void OnLineSeen(ViewEventLineRevealedData seen)
    {
        if (!isOver && data.GetLineData(seen.PickedCoord.Y)?.pickedBox is { } picked && seen.PickedCoord.Y == data.CurrentLine)
            Settle(picked);
    }

    private void Settle(PetTowerGridItemData picked)
    {
        if (picked.IsBomb)
        {
            MeetBees();
            return;
        }
        data.AddLoot(picked.Loot);
        Climb();
    }

    private void Climb()
    {
        data.CurrentLine++;
        mediator.Publish(EventDataPool.instance.GetModelEventCurrentLineUpdatedData(data.CurrentLine));
        if (data.CurrentLine >= data.LinesCount)
            Finish(1);
    }

    private void MeetBees()
    {
        BoostRow price = BoostRow.All[Smoke];
        Panel.Open<UITowerBombDialog>("pet_tower/bees", dialog => dialog.Initialize(game, gameView, data, mediator, TeaBreak.IsReady(game, Smoke), price.GemCost,
            () => SmokeOut(dialog, LootChest.ChestGems(price.GemCost)),
            () => SmokeOut(dialog, TeaBreak.Price(Smoke)),
            () => Finish(1 - TowerLine.DroppedShare)));
    }

    private bool SmokeOut(UITowerBombDialog dialog, LootChest price)
    {
        if (!game.IsHaveEnough(price))
            return false;
        Payment.Pay(new GardenLogicContext(game, gameView, CoreGameManager.instance!.gardenGameAI), price, AnalyticsSource.Pet_TowerDefuse, "", error =>
        {
            if (error != null)
            {
                Panel.Say(error);
                return;
            }
            if (price.specType == SpecType.WatchAd)
                mediator.Publish(EventDataPool.instance.GetViewEventAdsWatchedData());
            UITowerBombDialogExt.Leave(dialog);
            Climb();
        });
        return true;
    }

    private void AskToLeave()
    {
        if (isOver)
            return;
        List<LootChest> ahead = [.. TowerLine.All.Skip(data.CurrentLine).SelectMany(static l => l.Loot).DistinctBy(static l => l.specType)];
        Panel.Open<UITowerExitDialog>("pet_tower/leave", dialog =>
        {
            dialog.OnClaimConfirmationResult = isLeaving =>
            {
                if (isLeaving)
                    Finish(1);
            };
            dialog.Initialize(game, gameView, data, ahead);
        });
    }

    /// <summary>Down with what is left of the load.</summary>
    private bool Finish(double share)
    {
        if (isOver)
            return false;
        isOver = true;
        game.petEventManager.SetDataStoreValue(Tower, new PetTowerData());
        Pets.PetTrainer.ShowState(game);
        foreach (LootChest loot in data.Loot)
        {
            loot.dropCount = IdleNumUtil.RoundBelow1K(loot.dropCount * share);
            if (loot.dropCount <= IdleNum.zero)
                continue;
            game.GrantLoot(loot, AnalyticsSource.Pet_MinigameReward, Tower);
            LootGain.FlyFrom(panel!.RewardsWidget!, game, gameView, loot);
        }
        bool isTop = data.CurrentLine >= data.LinesCount;
        Panel.Say(isTop ? "Tower/Top" : share < 1 ? "Tower/Stung" : "Tower/Down");
        if (isTop)
            panel!.WinVFX?.Play();
        panel!.CallLater(() => mediator.Publish(EventDataPool.instance.GetControllerEventRequestTowerCloseData()), isTop ? 1.8f : 0.1f);
        return true;
    }
}
