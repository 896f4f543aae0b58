using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

/// <summary>
/// After each start of the game the player does a thing once with the buttons of its panel, and only then by the rule behind them.
/// A price that takes no money, and a button that nobody answers, end the play there.
/// </summary>
internal static class Hand
{
    private static readonly PerGame<HashSet<string>?> used = new(null);

    /// <summary>Answers whether the panel was opened now, and what was wanted done there.</summary>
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
        // Nobody looks at it: it goes before it is laid out.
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
        // Some things cost a cup of tea.
        Press(button.button!.onClick,
            () => price.specType == SpecType.WatchAd
            ? TeaBreak.ChargesLeft(game, price.dropType ?? "")
            : game.GetResourceCount(price.specType), $"the price of {price}");
    }

    /// <summary>What it takes is gone from the purse afterwards.</summary>
    internal static void Press(Signal button, Func<IdleNum> purse, string what)
    {
        IdleNum before = purse();
        button.Invoke();
        if (purse() >= before)
            throw new InvalidOperationException($"Somebody pressed {what}, and nothing was taken.");
    }
}
