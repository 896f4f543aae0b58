using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Mama Bear is awake and has something for the player: one of several presents.</summary>
public class MamaBearRewardSelectView : UIOverlay
{
    public LootChoiceView[] lootChoiceViews = [];

    public long UnitInstanceId { get; private set; }

    public void Initialize(CoreGame game, CoreGameView gameView, long unitInstanceId, LootChoice[] choices)
    {
        UnitInstanceId = unitInstanceId;
        this.Hook().Call(game, gameView, this, unitInstanceId, choices);
    }

    public override void OnUnload()
    {
        UnitInstanceId = 0;
        foreach (LootChoiceView view in lootChoiceViews)
            view.Unload();
    }
}
