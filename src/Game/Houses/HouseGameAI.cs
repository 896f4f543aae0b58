using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

public class HouseLogicContext(HouseGame game, HouseGameView? view, HouseGameAI ai) :
    LogicContextTyped<HouseGame, HouseGameView, HouseGameAI>(game, view, ai);

/// <summary>A feature of the houses.</summary>
public abstract class HouseAISubController : ControllerFeature<HouseLogicContext>;

/// <summary>Drives the houses. What happens in them is the rules' matter.</summary>
public class HouseGameAI : SideGameAI<HouseLogicContext, HouseAISubController>
{
    public readonly AIDispatchBase aiDispatchCore = HotfixSubManager.New<AIDispatchBase>("Tolvane.Merrowdale.AI.AIDispatchCoreHouse");

    /// <summary>Buys an offer of the store; the garden's store does it.</summary>
    public Action<string>? Purchase;

    public Action? ForceGenerateStore;

    public HouseGameAI(HouseGame houseGame, HouseGameView? houseView)
        : base("HouseGameAI-InitialLoad", 2, new CatalogHouseAISubController(), new LiveEventHouseAISubController(),
            new FestivalHouseAISubController(),
            new MergeHouseAISubController(), new ChallengeHouseAISubController(), new DailyDecorShopHouseAISubController()) =>
        context = new HouseLogicContext(houseGame, houseView, this);

    /// <summary>Nobody looks for work in a house.</summary>
    public override AIDispatchBase? GetAiDispatchCore() => null;

    public override void Initialize()
    {
        base.Initialize();
        this.Hook().Call(context);
    }

    public void OnModelEventAIHandler(EventData eventData) =>
        Hook.Named("Tolvane.Merrowdale.EventsData.ModelEventHouseAIHandler", "GetAndExecute").Call(context, eventData);

    public void OnViewEventAIHandler(EventData eventData) =>
        Hook.Named("Tolvane.Merrowdale.EventsData.HouseViewEventAIHandler", "GetAndExecute").Call(context, eventData);

    protected override HookRef Rule(string method) => Hook.For<HouseGameAI>(method);
}
