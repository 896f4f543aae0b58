using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

public class YardLogicContext(YardGame game, YardGameView? view, YardGameAI ai) :
    LogicContextTyped<YardGame, YardGameView, YardGameAI>(game, view, ai);

/// <summary>Base class of the yard's controllers. Each of them runs one feature, such as visitors or places for decor.</summary>
public abstract class YardAISubController : ControllerFeature<YardLogicContext>;

/// <summary>Controller of the yard. The rules decide what happens in it.</summary>
public class YardGameAI : SideGameAI<YardLogicContext, YardAISubController>
{
    public const string PRESTIGE_MOVE_LOCK = "YARD-PRESTIGE-MOVE";

    public readonly AIDispatchBase aiDispatchCore = HotfixSubManager.New<AIDispatchBase>("Tolvane.Merrowdale.AI.AIDispatchCoreYard");

    /// <summary>Moves a unit from the yard to the garden.</summary>
    public Action<Unit>? TransferToGarden;

    /// <summary>Buys the next heart level with hearts. Returns an array with its perk, or null if the level can't be bought.</summary>
    public Func<LootChest[]?>? ConsumeCostAndLvlUp;

    public YardGameAI(YardGame yardGame, YardGameView? yardView)
        : base("YardGameAI-InitialLoad", 3, new DecorSlotAISubController(), new UnitsYardAISubController(),
            new PrestigeYardAISubController()) =>
        context = new YardLogicContext(yardGame, yardView, this);

    public override AIDispatchBase GetAiDispatchCore() => aiDispatchCore;

    /// <summary>
    /// Keeps the saved yard if it belongs to the player's current chapter and the content still has it, or if the content has no yards at
    /// all, because their file can't be read. Otherwise starts with the chapter's yard from the beginning.
    /// </summary>
    public static void PreInitialization(PlayerData playerData)
    {
        int chapter = Math.Max(0, playerData.metaSave.playerStatsManager.GetPlayerStat(PlayerStat.YardMainChapter, 0));
        YardTemplate? current = YardTemplate.GetByIndex(chapter);
        if (playerData.yardSave is { } saved
            && (current == null || saved.yardLvl == chapter && YardTemplate.GetById(saved.yardTemplateId) != null))
        {
            Log.Info("[YardGameAI].PreInitialization Valid State");
            return;
        }
        playerData.yardSave = new YardSaveGame
        {
            yardTemplateId = current?.templateId,
            yardLvl = chapter,
            status = 0
        };
        Log.Info("[YardGameAI].PreInitialization Yard has been set to: " + chapter);
    }

    public void OnModelEventAIHandler(EventData eventData) =>
        Hook.Named("Tolvane.Merrowdale.EventsData.YardModelEventAIHandler", "GetAndExecute").Call(context, eventData);

    public void OnViewEventAIHandler(EventData eventData) =>
        Hook.Named("Tolvane.Merrowdale.EventsData.YardViewEventAIHandler", "GetAndExecute").Call(context, eventData);

    /// <summary>Receives a unit that moves from the garden to the yard.</summary>
    public void AcceptUnitTransfer(Unit unit) => this.Hook().Call(context, unit);

    protected override HookRef Rule(string method) => Hook.For<YardGameAI>(method);

    /// <summary>Hides the loading screen, whether it was shown for the start of the game or for a move to another yard.</summary>
    protected override void EndLoading()
    {
        base.EndLoading();
        if (TolSceneManager.instance?.HasLock(PRESTIGE_MOVE_LOCK) == true)
            TolSceneManager.instance.LoadingEnd(PRESTIGE_MOVE_LOCK);
    }
}
