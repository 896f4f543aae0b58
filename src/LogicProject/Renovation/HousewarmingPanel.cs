using Lantern;
using Tolvane.Merrowdale.Renovation;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel in which the player chooses one of three presents for the new house.</summary>
public class HousewarmingPanel : GamePanel<GardenGame, GardenGameView>
{
    public UIObjectPool? presents;

    internal static void Open(GardenGame game, GardenGameView gameView) => Panel.Open<HousewarmingPanel>("renovation/housewarming", panel =>
    {
        panel.Bind(game, gameView);
        foreach ((int index, PerkTemplate present) in Housewarming.Offered(game).Index())
            panel.presents!.Get<HousewarmingCard>()!.Initialize(present, () => panel.Take(index));
    });

    /// <summary>The panel can't be closed before the player has chosen; otherwise it would open again at once.</summary>
    public override bool IsCanClose() => Housewarming.Offered(Game!).Length == 0;

    private void Take(int index)
    {
        GameView!.ViewEventPerkSelected?.Invoke(EventDataPool.instance.GetViewEventPerkSelectedData(Housewarming.PerkId, index));
        RequestClose();
    }
}
