using Lantern;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The greenhouse behind the yard: a garden in one room, which stands there as long as a race of the valley runs that brings no
/// other garden. It rests while nobody is in it, and the next race brings a new one.
/// </summary>
public class Greenhouse : Component
{
    private const string InGreenhouse = "Greenhouse";

    private static readonly TolAssetPrefab template = new("greenhouse/game");

    public CoreGameView? view;
    public UIButton? leaveButton;
    public GameObject? yardIcon, gardenIcon;
    public Label? timeText;
    public RoomSign? perkSign, tableSign, neighborSign;
    public RoomTables? tables;

    private CoreGameAI? ai;
    private string? raceId;
    private Ticker tick = Ticker.FourFPS;

    /// <summary>Who drives it.</summary>
    internal CoreGameAI Ai => ai!;

    internal static bool IsOpen(BaseGame game) => LiveEventDef.GetActive() is { } race && !Events.EventGarden.IsBroughtBy(race) && Income.GardenProgress.GardensFinished(game) > 0;

    internal static Greenhouse? Enter()
    {
        PlayerData player = MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer()?.playerData ?? new PlayerData();
        LTEGardenGameAI.PreInitialization(player);
        if (player.eventSave is not { } save || template.Instantiate<Greenhouse>() is not { } greenhouse)
            return null;
        greenhouse.Begin(save, player.metaSave);
        greenhouse.ShowWayBack(CoreGameManager.instance?.yardGameView is { IsViewDisplayed: true });
        ShowOthers(false);
        return greenhouse;
    }

    internal void OpenPresents() => MamaBearRewardSelectViewExt.Open(ai!.context, ai.context.Game.GetUnitIdByTemplateId("MamaBearGuestUnitTemplate"));

    protected override void Activated() => leaveButton!.onClick.AddListener(Leave);

    protected override void Deactivated() => leaveButton!.onClick.RemoveListener(Leave);

    protected override void EachFrame()
    {
        ai?.OnUpdate(Clock.Delta);
        if (tick.Advance(Clock.Delta, out _))
            ShowTime();
    }

    private static void ShowOthers(bool isShown)
    {
        if (CoreGameManager.instance is not { } modes)
            return;
        foreach (BaseGameView? other in new BaseGameView?[] { modes.gardenGameView, modes.yardGameView, modes.houseGameView })
            other?.SetViewDisplay(InGreenhouse, isShown);
    }

    /// <summary>It can be entered from two places, and leads back to where one came from.</summary>
    private void ShowWayBack(bool isToYard)
    {
        yardIcon!.SetActive(isToYard);
        gardenIcon!.SetActive(!isToYard);
        leaveButton!.GetComponentInChildren<TermLabel>()!.SetTerm(isToYard ? "Greenhouse/Leave" : "Hud/Garden");
    }

    /// <summary>With its race the greenhouse goes, too.</summary>
    private void ShowTime()
    {
        if (LiveEventDef.GetActive() is { } race && race.id == raceId)
        {
            timeText!.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(race.endAt - ServerTime.Unix));
            return;
        }
        Panel.Say("Race/Over");
        Leave();
    }

    private void Begin(LTEGardenSaveGame save, MetaSaveGame meta)
    {
        raceId = save.eventId;
        var game = new CoreGame();
        game.Initialize(save, meta);
        ai = new CoreGameAI(game, view);
        Action<EventData> play = view!.OnModelEventGeneric;
        game.ModelEventUnitEntered.Subscribe(play);
        game.ModelEventUnitExited.Subscribe(play);
        game.ModelEventUnitMoved.Subscribe(view.OnModelEventUnitMoved);
        game.ModelEventUnitStateChanged.Subscribe(play);
        game.ModelEventItemDropped.Subscribe(play);
        game.ModelEventItemRemoved.Subscribe(play);
        game.ModelEventItemsPickedUp.Subscribe(play);
        view.Initialize(game);
        ai.Initialize();
        view.PostInitialize();
        tables!.Show(game);
        perkSign!.Initialize(game, () => CropBeds.NextPerk(game) is var (text, _, price) ? (text, price) : null, () =>
        {
            if (CropBeds.NextPerk(game) is var (_, perkId, _))
                view.ViewEventPerkUnlockRequested?.Invoke(EventDataPool.instance.GetViewEventPerkUnlockRequestedData(perkId));
        });
        PerksAISubController perks = ai.GetAISubController<PerksAISubController>()!;
        neighborSign!.Initialize(game, () => NeighborPerks.Offer(game, perks.GetNextNeighborPerkToUnlock()), () => perks.ConsumeCostToUnlockNeighborPerk(perks.GetNextNeighborPerkToUnlock()));
        tableSign!.Initialize(game, () => NextTable(game) is >= 0 and var table ? (CommonUtil.LString("Greenhouse/Table"), game.GetTableUnlockCost(table)) : null,
            () => ai.GetAISubController<TableAISubController>()!.ConsumeCostAndUnlockTable(NextTable(game)));
    }

    private static int NextTable(CoreGame game) => game.tableManager.tables.FindIndex(t => t.status == DecorStatus.Locked && game.GetTableUnlockCost(t.tableIndex).dropCount < IdleNum.max_value);

    private void Leave()
    {
        ShowOthers(true);
        GameObject.Destroy(GameObject);
    }
}

/// <summary>The way there, at the yard's fence.</summary>
public class GreenhouseHudButton : HeadsUpDisplayButton
{
    public override void OnInitialize() => OnUpdateFourFPS(Game!, GameView!);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => GameObject.SetActive(Greenhouse.IsOpen(game));

    public override void OnButtonClick() => Greenhouse.Enter();
}

/// <summary>Five beds in a row, each with a sign.</summary>
public static class OneRoomSubViewExt
{
    private const float BedLine = (560 - 452) / GardenPlaces.PixelsPerUnit;

    private static readonly TolAssetPrefab plant = new("greenhouse/plant");

    public static void OnInitialize(CoreGame game, CoreGameView gameView, OneRoomSubView subView)
    {
        subView.room!.Initialize(game, gameView, game.room.templateId);
        CropFloorDef[] crops = CropBeds.Defs(game);
        for (int i = 0; i < crops.Length && subView.bedPrefab.Instantiate<CropSlotView>(subView.room.Transform) is { } bed; i++)
        {
            string cropId = crops[i].defId;
            var place = new System.Numerics.Vector3(GardenPlaces.X(GardenPlaces.Planters[i]), GardenPlaces.FloorHeight + BedLine, 0);
            bed.Initialize(game, gameView, subView.room, cropId, 0, new PlacementSettings(isFaceRight: true, place, System.Numerics.Vector3.One, sortingOrder: 10));
            bed.SetSprite(plant);
            bed.ViewEventCropClicked = _ => Tap(game, gameView, cropId);
            bed.CreateOrGetCropSlotViewCtrl<CropSlotViewCtrlHarvesting>(game, gameView);
            bed.GetComponentInChildren<RoomSign>()!.Initialize(game, () => Next(game, cropId), () => Ask(game, gameView, cropId));
            subView.Beds.Add(bed);
        }
    }

    private static (string, LootChest)? Next(CoreGame game, string cropId)
    {
        if (CropBeds.Of(game).GetCropSetById(cropId) is not { } crop)
            return game.IsCanUnlockCropNoCostCheck(cropId) ? (CommonUtil.LString("Greenhouse/Plant"), game.GetCropUnlockCost(cropId)) : null;
        LootChest price = game.GetCropLvlUpCost(cropId);
        return price.dropCount < IdleNum.max_value ? (new StringParamLoc("Common/LevelNum", crop.lvl + 1), price) : null;
    }

    /// <summary>What grows shows how it does; an empty bed is planted.</summary>
    private static void Tap(CoreGame game, CoreGameView gameView, string cropId)
    {
        if (game.IsCropUnlocked(cropId))
            CropLevelUpViewExt.Open(game, gameView, cropId);
        else
            Ask(game, gameView, cropId);
    }

    private static void Ask(CoreGame game, CoreGameView gameView, string cropId)
    {
        if (game.IsCropUnlocked(cropId))
            gameView.ViewEventCropLevelUpRequested?.Invoke(EventDataPool.instance.GetViewEventCropLevelUpRequestedData(cropId));
        else
            gameView.ViewEventCropUnlockRequested?.Invoke(EventDataPool.instance.GetViewEventCropUnlockRequestedData(cropId));
    }
}
