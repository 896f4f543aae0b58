namespace Tolvane.Merrowdale.AI;

/// <summary>The guided first steps. While a guide lock is held, other things keep out of their way.</summary>
public class GuideAI(GardenLogicContext gardenContext, YardLogicContext? yardContext, HouseLogicContext? houseContext)
{
    private readonly CountedLocks guideLocks = new();

    public readonly GardenLogicContext gardenContext = gardenContext;
    public readonly YardLogicContext? yardContext = yardContext;
    public readonly HouseLogicContext? houseContext = houseContext;

    /// <summary>What the rules show step by step just now; kept by them.</summary>
    public Lantern.Routine? guideRoutine;

    public bool IsHaveGuideLock => guideLocks.IsHeld;

    public void IncGuideLock(string key) => guideLocks.Inc(key);

    public void DecGuideLock(string key) => guideLocks.Dec(key);

    public virtual void OnUpdate(float deltaTime) => this.Hook().Call(this, gardenContext, yardContext, houseContext, deltaTime);
}
