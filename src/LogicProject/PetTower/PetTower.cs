using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Events;

/// <summary>
/// A climb of the pet tower, from opening its panel to taking the loot. The panel and this class communicate only by messages: the panel
/// reports taps, this class applies the rules. The tower is saved with the pet event, so that the player can leave and continue later.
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

    public static bool IsClimbing(GardenGame game) =>
        game.petEventManager.GetDataStoreValue<PetTowerData?>(Tower, null) is { LinesCount: > 0 };

    /// <summary>Ends an unfinished climb when its event is over, and returns the loot collected so far.</summary>
    internal static LootChest[] TakeLoad(GardenGame game)
    {
        if (!IsClimbing(game))
            return [];
        PetTowerData data = game.petEventManager.GetDataStoreValue(Tower, new PetTowerData());
        game.petEventManager.SetDataStoreValue(Tower, new PetTowerData());
        Stow(data);
        return [.. data.Loot];
    }

    /// <summary>Returns the given share of some loot. Small amounts are rounded up, so that a single item is never lost.</summary>
    internal static LootChest Keep(LootChest loot, double share) =>
        new(loot)
        {
            dropCount = loot.dropCount < IdleNum.one_thousand
            ? new IdleNum(Math.Ceiling(loot.dropCount.Standard() * share))
            : loot.dropCount * share
        };

    /// <summary>State of the trainer who brings the tower. During an unfinished climb, it contains the tower's data.</summary>
    internal static UnitStatePetTrainer TrainerState(GardenGame game) =>
        IsClimbing(game)
            ? new UnitStatePetTrainerTower(game.petEventManager.GetDataStoreValue(Tower, new PetTowerData()))
            : new UnitStatePetTrainer();

    public static void Open(GardenGame game, GardenGameView gameView)
    {
        var climb = new PetTower(game, gameView);
        // Add the loot of the last opened box: the panel may have been closed before that was done.
        Stow(climb.data);
        Pets.PetTrainer.ShowState(game);
        List<int> fancy = [.. Enumerable.Range(0, climb.data.LinesCount).Where(i => climb.data.GetLineData(i)!.IsFancy)];
        climb.panel = Panel.Open<UITowerGameView>("pet_tower/game", view =>
        {
            (view.Climb, view.CurrentLine) = (climb.data, climb.data.CurrentLine);
            view.Initialize(game, gameView, climb.mediator, new Vector2Int(TowerLine.Boxes, climb.data.LinesCount), fancy);
        });
        if (climb.data.CurrentLine >= climb.data.LinesCount)
            climb.Finish(1);
        else if (Opened(climb.data) != null)
            climb.MeetBees();
    }

    /// <summary>
    /// The box that the player has opened in the current line, as long as its content is not applied yet; otherwise null.
    /// </summary>
    private static PetTowerGridItemData? Opened(PetTowerData data) =>
        data.CurrentLine < data.LinesCount ? data.GetLineData(data.CurrentLine)!.pickedBox : null;

    /// <summary>
    /// Adds the loot of the opened box and moves up to the next row of boxes. Returns false if no box is open, or if the open one contains
    /// bees instead of loot.
    /// </summary>
    private static bool Stow(PetTowerData data)
    {
        if (Opened(data) is not { IsBomb: false } found)
            return false;
        data.AddLoot(found.Loot);
        data.CurrentLine++;
        return true;
    }

    private void OnBoxClicked(ViewEventBoxClickedData tap)
    {
        // Open the dialog about the bees only after this click has been handled: its buttons then appear a moment later than the dialog, so
        // that the player doesn't press one by accident.
        if (!isOver && Opened(data) is { IsBomb: true })
            panel?.CallLater(MeetBees, 0);
        if (isOver || tap.Coord.Y != data.CurrentLine || data.GetLineData(data.CurrentLine) is not { IsRevealed: false } line)
            return;
        // Releasing this lock saves the game with the next update, so that the player can't restart it to choose another box.
        using var steps = new SaveLock("PET_TOWER");
        foreach (PetTowerGridItemData box in line.Boxes)
            box.State = box.Coord == tap.Coord ? PetTowerGridItemData.States.picked : PetTowerGridItemData.States.revealed;
        mediator.Publish(EventDataPool.instance.GetModelEventLineRevealedData(tap.Coord, line));
    }

    private void OnLineSeen(ViewEventLineRevealedData seen)
    {
        if (seen.PickedCoord.Y == data.CurrentLine)
            Settle();
    }

    /// <summary>Applies the content of the opened box. Does nothing if this has already happened.</summary>
    private void Settle()
    {
        if (isOver || Opened(data) is null)
            return;
        if (Stow(data))
            Arrive();
        else
            MeetBees();
    }

    private void Arrive()
    {
        mediator.Publish(EventDataPool.instance.GetModelEventCurrentLineUpdatedData(data.CurrentLine));
        if (data.CurrentLine >= data.LinesCount)
            Finish(1);
    }

    private void MeetBees()
    {
        BoostRow price = BoostRow.All[Smoke];
        Panel.Open<UITowerBombDialog>("pet_tower/bees",
            dialog => dialog.Initialize(game, gameView, data, mediator, TeaBreak.IsReady(game, Smoke), price.GemCost,
            () => SmokeOut(dialog, LootChest.ChestGems(price.GemCost)),
            () => SmokeOut(dialog, TeaBreak.Price(Smoke)),
            () => Finish(1 - TowerLine.DroppedShare)));
    }

    private bool SmokeOut(UITowerBombDialog dialog, LootChest price)
    {
        if (!game.IsHaveEnough(price))
            return false;
        Payment.Pay(new GardenLogicContext(game, gameView, GameModes.instance!.gardenGameAI), price, AnalyticsSource.Pet_TowerDefuse, "",
            error =>
        {
            if (error != null)
            {
                Panel.Say(error);
                return;
            }
            if (price.specType == SpecType.WatchAd)
                mediator.Publish(EventDataPool.instance.GetViewEventAdsWatchedData());
            dialog.RequestClose();
            data.CurrentLine++;
            Arrive();
        });
        return true;
    }

    private void AskToLeave()
    {
        // Apply the last opened box before the dialog opens: its content counts, even if its animation is still running.
        Settle();
        if (isOver || Opened(data) != null)
            return;
        List<LootChest> ahead = TowerLine.BestFrom(data.CurrentLine);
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

    /// <summary>Ends the climb and grants the given share of the loot.</summary>
    private bool Finish(double share)
    {
        if (isOver)
            return false;
        isOver = true;
        game.petEventManager.SetDataStoreValue(Tower, new PetTowerData());
        Pets.PetTrainer.ShowState(game);
        foreach (LootChest loot in data.Loot.Select(found => Keep(found, share)))
        {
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
