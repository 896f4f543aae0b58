using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

public class HouseLogicContext(HouseGame game, HouseGameView? view, HouseGameAI ai) :
    LogicContextTyped<HouseGame, HouseGameView, HouseGameAI>(game, view, ai);

/// <summary>Base class of the houses' controllers. Each of them runs one feature, such as the catalogue or a festival.</summary>
public abstract class HouseAISubController : ControllerFeature<HouseLogicContext>;

/// <summary>Controller of the houses. The rules decide what happens in them.</summary>
public class HouseGameAI : SideGameAI<HouseLogicContext, HouseAISubController>
{
    public readonly AIDispatchBase aiDispatchCore = HotfixSubManager.New<AIDispatchBase>("Tolvane.Merrowdale.AI.AIDispatchCoreHouse");

    /// <summary>Buys a store offer. The garden's controller handles the purchase, because only the garden has the store.</summary>
    public Action<string>? Purchase;

    public Action? ForceGenerateStore;

    public HouseGameAI(HouseGame houseGame, HouseGameView? houseView)
        : base("HouseGameAI-InitialLoad", 2, new CatalogHouseAISubController(), new LiveEventHouseAISubController(),
            new FestivalHouseAISubController(),
            new MergeHouseAISubController(), new ChallengeHouseAISubController(), new DailyDecorShopHouseAISubController()) =>
        context = new HouseLogicContext(houseGame, houseView, this);

    /// <summary>Returns null, because units in houses get no tasks.</summary>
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
