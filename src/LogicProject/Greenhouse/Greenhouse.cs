/*
 * Runs the greenhouse as a CoreGame of its own beside the main garden, and shows the button that
 * leads to it. Enter creates the prefab, and Begin builds the game, view and AI from the player's
 * event save. From then on EachFrame drives the AI and regularly calls Follow, which shows prizes
 * or closes the greenhouse once the active race isn't the save's. Planting and level-ups call
 * PayPrizes, which pays into the main garden's game.
 */
using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Events;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The greenhouse behind the yard, a garden in one room. It is open during races that have no tower of their own, to players who have
/// finished a garden. It is reset for each race, and runs only while the player is in it.
/// </summary>
public class Greenhouse : Component
{
    private const string Welcome = "Greenhouse/Welcome";
    private const float WelcomeSec = 7;

    private static readonly TolAssetPrefab template = new("greenhouse/game");

    public CoreGameView? view;
    [Calls("Leave")] public UIButton? leaveButton;
    public GameObject? yardIcon, gardenIcon;
    public RoomSign? perkSign, tableSign, neighborSign;
    public RoomTables? tables;

    /// <summary>
    /// Both are set in Begin. EachFrame copes with a missing AI, but Follow, PayPrizes and the skin
    /// handler need Begin to have run.
    /// </summary>
    private CoreGameAI? ai;
    private LTEGardenSaveGame? garden;
    private Ticker tick = Ticker.FourFPS;

    internal CoreGameAI Ai => ai!;

    /// <summary>The greenhouse that the player is in; null elsewhere.</summary>
    internal static Greenhouse? Here => GameModes.instance?.ShownView is CoreGameView place ? place.GetComponent<Greenhouse>() : null;

    /// <summary>
    /// Needs an active race that doesn't bring a garden of its own, and at least one finished
    /// garden.
    /// </summary>
    internal static bool IsOpen(BaseGame game) =>
        LiveEventDef.GetActive() is { } race && !EventGarden.IsBroughtBy(race) && Income.GardenProgress.GardensFinished(game) > 0;

    /// <summary>
    /// Takes the player into the greenhouse, or returns the one they are already in. Returns null
    /// if there is no event save or the prefab can't be instantiated.
    /// </summary>
    internal static Greenhouse? Enter()
    {
        if (Here is { } here)
            return here;
        PlayerData player = MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer()?.playerData ?? new PlayerData();
        // Has to run before eventSave is read below.
        LTEGardenGameAI.PreInitialization(player);
        if (player.eventSave is not { } save || template.Instantiate<Greenhouse>() is not { } greenhouse)
            return null;
        greenhouse.Begin(save, player.metaSave);
        // Must come before Visit, which changes what is shown: afterwards ShownGame would no
        // longer tell where the player came from.
        greenhouse.ShowWayBack(GameModes.instance?.ShownGame is YardGame);
        GameModes.instance?.Visit(greenhouse.view!);
        // Only a greenhouse without any crop gets the welcome message, so it stops appearing once
        // something is planted.
        if (CropBeds.Of(greenhouse.Ai.context.Game).crops.Count == 0)
            SystemTextSubView.instance?.ShowNews(Welcome, CommonUtil.LString(Welcome),
                ReadingTime.Of(CommonUtil.LString(Welcome), WelcomeSec));
        return greenhouse;
    }

    internal void OpenPresents() =>
        MamaBearRewardSelectViewExt.Open(ai!.context, ai.context.Game.GetUnitIdByTemplateId("MamaBearGuestUnitTemplate"));

    protected override void EachFrame()
    {
        ai?.OnUpdate(Clock.Delta);
        // Makes up for time that Delta doesn't cover, in steps of limited length. With two missed
        // steps, the AI is updated three times in this frame: once with Delta and twice with
        // LongestFrame.
        for (int i = 0; i < Clock.StepsMissed; i++)
            ai?.OnUpdate(Clock.LongestFrame);
        if (tick.Advance(Clock.Delta, out _))
            Follow();
    }

    protected override void Destroyed()
    {
        // The main garden's game outlives this component, so its event would otherwise keep
        // calling a destroyed greenhouse. The events subscribed to in Begin on the greenhouse's
        // own game don't need this.
        GameModes.instance?.gardenGame.ModelEventSkinChanged.Unsubscribe(OnModelEventSkinChanged);
        // The welcome message only makes sense in the greenhouse.
        SystemTextSubView.instance?.TakeBack(Welcome);
    }

    /// <summary>
    /// Passes a skin change in the main garden on to the greenhouse's game, whose listeners
    /// wouldn't hear of it otherwise.
    /// </summary>
    private void OnModelEventSkinChanged(ModelEventSkinChangedData data) => ai!.context.Game.ModelEventSkinChanged.Invoke(data);

    /// <summary>
    /// Labels the button that leads out of the greenhouse. It leads back to where the player came from: the yard or the main garden.
    /// </summary>
    private void ShowWayBack(bool isToYard)
    {
        yardIcon!.SetActive(isToYard);
        gardenIcon!.SetActive(!isToYard);
        leaveButton!.GetComponentInChildren<TermLabel>()!.SetTerm(isToYard ? "Greenhouse/Leave" : "Hud/Garden");
    }

    /// <summary>Shows the prizes that the player has just won. When the race is over, closes the greenhouse and its panels.</summary>
    private void Follow()
    {
        // Also true when no race is active, since null differs from the saved id.
        if (LiveEventDef.GetActive()?.id != garden!.eventId)
        {
            Panel.Say("Race/Over");
            // These panels belong to the greenhouse's game, so they are closed before the player
            // leaves it.
            OverlaySubView.instance?.GetOpenedOverlay<CropLevelUpView>()?.RequestClose();
            OverlaySubView.instance?.GetOpenedOverlay<MamaBearRewardSelectView>()?.RequestClose();
            Leave();
        }
        else if (Panel.IsFreeToOpen && EventGoals.TakeNews(garden) is { Length: > 0 } won)
            EventPrizePanel.Open(ai!.context.Game, view!, LiveEventDef.GetActive(),
                new StringParamLoc("EventGarden/Levels", EventGoals.TotalLvl(ai.context.Game)), won);
    }

    /// <summary>
    /// Pays the prizes for the total level reached so far to the main garden, not to the
    /// greenhouse's own game. Does nothing while there is no main garden.
    /// </summary>
    private void PayPrizes()
    {
        if (GameModes.instance?.gardenGame is { } home)
            EventGoals.Pay(garden!, EventGoals.TotalLvl(ai!.context.Game), home);
    }

    /// <summary>
    /// Builds the game and connects it to the view, the AI and the signs. Enter calls it once,
    /// right after instantiating the prefab.
    /// </summary>
    private void Begin(LTEGardenSaveGame save, MetaSaveGame meta)
    {
        garden = save;
        var game = new CoreGame();
        game.Initialize(save, meta);
        ai = new CoreGameAI(game, view);
        // The view subscribes before the AI is initialized, because the AI already brings in units
        // such as Mama Bear, and their entered events would otherwise be lost.
        game.ModelEventUnitEntered.Subscribe(view!.OnModelEventUnitEntered);
        game.ModelEventUnitExited.Subscribe(view.OnModelEventUnitExited);
        game.ModelEventUnitMoved.Subscribe(view.OnModelEventUnitMoved);
        game.ModelEventUnitStateChanged.Subscribe(view.OnModelEventUnitStateChanged);
        game.ModelEventItemDropped.Subscribe(view.OnModelEventItemDropped);
        game.ModelEventItemRemoved.Subscribe(view.OnModelEventItemRemoved);
        game.ModelEventItemsPickedUp.Subscribe(view.OnModelEventGeneric);
        view.Initialize(game);
        ai.Initialize();
        view.PostInitialize();
        GameModes.instance?.gardenGame.ModelEventSkinChanged.Subscribe(OnModelEventSkinChanged);
        game.ModelEventCropUnlocked.Subscribe(_ => PayPrizes());
        game.ModelEventCropLevelUp.Subscribe(_ => PayPrizes());
        // Covers levels that the save already contains, as the two subscriptions above only react
        // to new ones.
        PayPrizes();
        tables!.Show(game);
        // The sign gets functions rather than values, so it can ask again whenever the offer
        // changes. The click looks up the next perk anew for the same reason.
        perkSign!.Initialize(game, () => CropBeds.NextPerk(game) is var (text, _, price) ? (text, price) : null, () =>
        {
            if (CropBeds.NextPerk(game) is var (_, perkId, _))
                view.ViewEventPerkUnlockRequested?.Invoke(EventDataPool.instance.GetViewEventPerkUnlockRequestedData(perkId));
        });
        PerksAISubController perks = ai.GetAISubController<PerksAISubController>()!;
        // Once the neighbours have nothing left to offer, a grown garden shows a text with a price
        // of zero, and the click opens the event's panel instead of buying a perk.
        neighborSign!.Initialize(game, () => NeighborPerks.Offer(game, perks.GetNextNeighborPerkToUnlock()) ?? WhenGrown(game), () =>
        {
            if (perks.GetNextNeighborPerkToUnlock() is { Length: > 0 } lesson)
                perks.ConsumeCostToUnlockNeighborPerk(lesson);
            else
                EventGardenPanel.Open(game, view);
        });
        tableSign!.Initialize(game,
            () => NextTable(game) is >= 0 and var table ? (ScriptLocalization.Greenhouse.Table, game.GetTableUnlockCost(table)) : null,
            () => ai.GetAISubController<TableAISubController>()!.ConsumeCostAndUnlockTable(NextTable(game)));
    }

    private static (string Text, LootChest Price)? WhenGrown(CoreGame game) =>
        CropBeds.IsGrown(game) ? (ScriptLocalization.EventGarden.Grown, LootChest.ChestGold(IdleNum.zero)) : null;

    /// <summary>
    /// Index of the first locked table that can be bought, or -1 if there is none. A cost of
    /// max_value marks a table that isn't for sale.
    /// </summary>
    private static int NextTable(CoreGame game) =>
        game.tableManager.tables.FindIndex(t => t.status == DecorStatus.Locked
            && game.GetTableUnlockCost(t.tableIndex).dropCount < IdleNum.max_value);

    private static void Leave() => GameModes.instance?.Leave();
}

/// <summary>
/// The button at the yard's fence that leads to the greenhouse. The first tap on it opens a panel that explains the prizes.
/// </summary>
public class GreenhouseHudButton : HeadsUpDisplayButton
{
    /// <summary>
    /// Sets the visibility at once, so the button isn't shown wrongly until the first regular
    /// update.
    /// </summary>
    public override void OnInitialize() => OnUpdateFourFPS(Game!, GameView!);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => GameObject.SetActive(Greenhouse.IsOpen(game));

    public void OnButtonClick()
    {
        // Without a save for the event, the player sees the explanation first; with one, the tap
        // leads straight inside.
        if (EventGarden.Save() == null)
            EventGardenPanel.Open(Game!, GameView!);
        else
            Greenhouse.Enter();
    }
}
