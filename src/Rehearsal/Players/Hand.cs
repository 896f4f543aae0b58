using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

/// <summary>
/// Performs actions through the buttons of their panels. Each panel is used only once per start of the game; after that, callers call the
/// rule behind the button directly, which is faster. Throws if a button has no effect or takes no payment.
/// </summary>
internal static class Hand
{
    private static readonly PerGame<HashSet<string>?> used = new(null);

    /// <summary>Opens a panel and presses a button in it. Returns false if the panel was already used since the game started.</summary>
    internal static bool Use<TPanel>(GameModes modes, string template, Action<TPanel, GardenGameView, HouseGameView> open,
        Action<TPanel> press) where TPanel : Component, IUnloadable
    {
        if (!(used[modes.gardenGame] ??= []).Add(template))
            return false;
        (GardenGameView garden, HouseGameView houses) = (new GardenGameView(), new HouseGameView());
        garden.Initialize(modes.gardenGame);
        houses.Initialize(modes.houseGame);
        modes.Answer(garden, null, houses);
        TPanel panel = GameObject.Instantiate(Templates.Load<TPanel>(template)!);
        open(panel, garden, houses);
        press(panel);
        // The panel is never shown, so remove it before it is laid out.
        panel.Unload();
        panel.GameObject.SetActive(false);
        GameObject.Destroy(panel.GameObject);
        FrameLoop.Run(0);
        return true;
    }

    internal static void Buy(EventRoomPanel room, string decorId)
    {
        var cells = new List<UIHouseDecorCell>();
        room.GameObject.GetComponentsInChildren(cells);
        Pay(cells.Find(cell => cell.TemplateId == decorId)!.costButton!);
    }

    internal static void Pay(UICostButton button)
    {
        (BaseGame game, LootChest price) = (button.Game!, button.Cost!);
        // Press checks that the player has less afterwards. Tea breaks aren't stored as a resource, so count those still available.
        Press(button.button!.onClick,
            () => price.specType == SpecType.WatchAd
            ? TeaBreak.ChargesLeft(game, price.dropType ?? "")
            : game.GetResourceCount(price.specType), $"the price of {price}");
    }

    /// <summary>Presses a button and throws if nothing was paid.</summary>
    internal static void Press(Signal button, Func<IdleNum> purse, string what)
    {
        IdleNum before = purse();
        button.Invoke();
        if (purse() >= before)
            throw new InvalidOperationException($"Somebody pressed {what}, and nothing was taken.");
    }
}
