using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel in which the player chooses one of Mama Bear's presents.</summary>
public class MamaBearRewardSelectView : UIOverlay
{
    /// <summary>Component that keeps the panel over Mama Bear's head.</summary>
    public FollowObject? panelFollow;

    public LootChoiceView[] lootChoiceViews = [];

    public long UnitInstanceId { get; set; }

    public void Initialize(CoreGame game, CoreGameView gameView, long unitInstanceId, Transform? followTarget, LootChoice[] choices)
    {
        UnitInstanceId = unitInstanceId;
        this.Hook().Call(game, gameView, this, unitInstanceId, followTarget, choices);
    }

    public override void OnUnload()
    {
        UnitInstanceId = 0;
        foreach (LootChoiceView view in lootChoiceViews)
            view.Unload();
    }
}
