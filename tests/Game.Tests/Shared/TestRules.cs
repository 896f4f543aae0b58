// The classes below stand for the logic module: hooks find them by these names.
using Merrowdale.Tests.Logic;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests.Logic
{
    /// <summary>The calls that the rules have received, and those that are to fail.</summary>
    internal static class Calls
    {
        /// <summary>
        /// Holds calls in the order in which they came, so tests can check the sequence as well as
        /// the content. Being static, it outlasts a single test.
        /// </summary>
        internal static readonly List<string> Log = [];
        /// <summary>
        /// The entries must equal the logged text exactly, for example "garden tick".
        /// </summary>
        internal static readonly HashSet<string> Failing = [];

        internal static void Add(string call)
        {
            // The call is logged before it may throw, so a failed call still appears in the log.
            Log.Add(call);
            if (Failing.Contains(call))
                throw new InvalidOperationException(call);
        }
    }
}

namespace Tolvane.Merrowdale.Buff
{
    public class BuffManager : BuffManagerBase;
}

namespace Tolvane.Merrowdale.AI
{
    /// <summary>
    /// Accepts no unit although it never reports full capacity, so units stay where a test puts
    /// them as far as this dispatcher is concerned. The house and yard versions inherit this.
    /// </summary>
    public class AIDispatchCoreGarden() : AIDispatchBase("Test", null)
    {
        public override bool IsMaxCapacity(LogicContext context) => false;

        public override bool IsCanAccept(LogicContext context, Unit unit) => false;

        public override void AcceptUnit(LogicContext context, Unit unit) { }

        public override void OnUpdate10FPS(LogicContext context, float deltaTime10FPS) { }
    }

    public class AIDispatchCoreHouse : AIDispatchCoreGarden;

    public class AIDispatchCoreYard : AIDispatchCoreGarden;

    public static class GardenGameAIExt
    {
        /// <summary>
        /// The frame update and the 10 FPS update log different words, so a test can tell which of
        /// the two ran.
        /// </summary>
        public static void OnUpdate(LogicContext context, float deltaTime) => Calls.Add("garden update");

        public static void OnUpdate10FPS(LogicContext context, float deltaTime) => Calls.Add("garden tick");
    }

    public static class FloorAISubControllerExt
    {
        /// <summary>
        /// Logs its own text, distinct from the bear and house versions, so the order of the first
        /// updates can be read from the log.
        /// </summary>
        public static void FirstUpdate(FloorAISubController feature, LogicContext context) => Calls.Add("floor first");
    }

    public static class BearAISubControllerExt
    {
        public static void FirstUpdate(BearAISubController feature, LogicContext context) => Calls.Add("bear first");
    }

    public static class HouseGameAIExt
    {
        public static void FirstUpdate(HouseLogicContext context) => Calls.Add("house first");

        public static void OnUpdate(HouseLogicContext context, float deltaTime) => Calls.Add("house update");

        public static void OnUpdate10FPS(HouseLogicContext context, float deltaTime) => Calls.Add("house tick");
    }
}

namespace Tolvane.Merrowdale.EventsData
{
    public static class GardenViewEventAIHandler
    {
        /// <summary>
        /// Logs the runtime type of the event, so a test sees which request arrived but not what it
        /// contained.
        /// </summary>
        public static void GetAndExecute(AI.LogicContext context, EventData data) => Calls.Add("garden request " + data.GetType().Name);
    }

    public static class YardViewEventAIHandler
    {
        public static void GetAndExecute(AI.LogicContext context, EventData data) => Calls.Add("yard request " + data.GetType().Name);
    }
}

namespace Tolvane.Merrowdale.Model
{
    public static class GardenGameExt
    {
        /// <summary>
        /// The cost is 33 whatever the garden, floor or level, so tests can rely on a fixed number.
        /// </summary>
        public static IdleNum GetFloorUnlockCost(string gardenTemplateId, string floorId, int gardenLvl) => new(33);

        /// <summary>
        /// Units move 2 per second, except the Snail with 0. The walking tests calculate their
        /// distances from these speeds.
        /// </summary>
        public static float GetMoveSpeed(GardenGame game, Unit unit) => unit.templateId == "Snail" ? 0 : 2;
    }
}
