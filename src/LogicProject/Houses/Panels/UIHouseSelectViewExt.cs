/*
 * Spreads the available wishes over a fixed set of widgets and passes the chosen ID on as a view
 * event.
 */
namespace Tolvane.Merrowdale.View;

public static class UIHouseSelectViewExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIHouseSelectView panel)
    {
        string[] options = game.houseManager.houseOptions ?? [];
        // Must be assigned before the loop, since each widget copies this delegate.
        panel.onHouseSelected = id => gameView.ViewEventHouseChosen?.Invoke(EventDataPool.instance.GetViewEventHouseChosenData(id));
        // Runs over the widgets, not the options: with three widgets and two options the third is
        // hidden, and null options hide them all.
        for (int i = 0; i < panel.selectWidgets.Length; i++)
        {
            panel.selectWidgets[i].GameObject.SetActive(i < options.Length);
            if (i >= options.Length)
                continue;
            panel.selectWidgets[i].Initialize(game, gameView, options[i]);
            panel.selectWidgets[i].onHouseSelected = panel.onHouseSelected;
        }
    }

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIHouseSelectView panel)
    {
        foreach (UIHouseSelectWidget wish in panel.selectWidgets)
            wish.Unload();
    }
}
