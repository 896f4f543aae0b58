namespace Tolvane.Merrowdale.AI;

/// <summary>Floors: opening them, their levels, their gardeners and the next upgrade worth buying.</summary>
public class FloorAISubController : AISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);

    public void ChooseGardener(string floorId, int choiceIndex, int costIndex, Action<string?> doneCallback) =>
        this.Hook().Call(this, context, floorId, choiceIndex, costIndex, doneCallback);

    public void GenAndCacheNextAutoUpgrade(bool isForced) => this.Hook().Call(this, context, isForced);
}
