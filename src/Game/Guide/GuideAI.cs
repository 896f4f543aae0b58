namespace Tolvane.Merrowdale.AI;

/// <summary>Runs the tutorial. While it holds a guide lock, other features don't interrupt it.</summary>
public class GuideAI(GardenLogicContext gardenContext, YardLogicContext? yardContext, HouseLogicContext? houseContext)
{
    private readonly CountedLocks guideLocks = new();

    public readonly GardenLogicContext gardenContext = gardenContext;
    public readonly YardLogicContext? yardContext = yardContext;
    public readonly HouseLogicContext? houseContext = houseContext;

    /// <summary>Coroutine that shows the current step of the tutorial. Not used by the shipped logic module.</summary>
    public Lantern.Routine? guideRoutine;

    public bool IsHaveGuideLock => guideLocks.IsHeld;

    public void IncGuideLock(string key) => guideLocks.Inc(key);

    public void DecGuideLock(string key) => guideLocks.Dec(key);

    public virtual void OnUpdate(float deltaTime) => this.Hook().Call(this, gardenContext, yardContext, houseContext, deltaTime);
}
