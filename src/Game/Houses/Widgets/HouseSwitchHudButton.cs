/*
 * Passes the events of the house category switcher to hooks, together with the current house game
 * and view. Listen subscribes to player stat changes, to the toggles in uiData and to changes of
 * the displayed category, or removes those subscriptions. The private handlers only forward what
 * they receive, so the response to an event lies in the hooks.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>HUD element with one button for each category of houses, to switch between them.</summary>
public class HouseSwitchHudButton : HeadsUpDisplayButton
{
    /// <summary>The toggle for one category. Not used by the shipped logic module, which uses <see cref="houseButtons"/>.</summary>
    public struct HouseSwitchData
    {
        public HouseCategory category;
        public UIToggle? toggle;
        public UIAnchor? anchorAlert;
        public GameObject? lockPanel, selectedPanel;
        public Label? text;
    }

    public UIHouseCategoryButton[] houseButtons = [];
    public HouseSwitchData[] uiData = [];

    /// <summary>
    /// Null if the widget is bound to a game of another type; the hooks then receive null.
    /// </summary>
    public HouseGame? HouseGame => Game as HouseGame;

    public HouseGameView? HouseGameView => GameView as HouseGameView;

    public override void OnInitialize() => this.Hook().Call(HouseGame, HouseGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(HouseGame, HouseGameView, this);

    public override void OnUnload() => this.Hook().Call(HouseGame, HouseGameView, this);

    protected override void Listen(bool isListening)
    {
        HouseGame?.ModelEventPlayerStatUpdated.Set(OnPlayerStatChanged, isListening);
        foreach (HouseSwitchData data in uiData)
        {
            // Removing the handler first means that listening twice still leaves one subscription,
            // so a change isn't handled twice. The struct is a copy, but its toggle is a
            // reference, so this acts on the real toggle.
            data.toggle?.onValueReallyChanged -= OnToggleValueChanged;
            if (isListening)
                data.toggle?.onValueReallyChanged += OnToggleValueChanged;
        }
        // Without a house view only the subscriptions above are changed.
        if (HouseGameView is not { } view)
            return;
        view.ViewEventHouseDisplayCategoryChanged -= OnViewEventHouseDisplayCategoryChanged;
        if (isListening)
            view.ViewEventHouseDisplayCategoryChanged += OnViewEventHouseDisplayCategoryChanged;
    }

    /// <summary>
    /// The hook's name differs from the method's, so it is given explicitly; renaming this method
    /// doesn't affect it.
    /// </summary>
    private void OnPlayerStatChanged(ModelEventPlayerStatUpdatedData data) =>
        this.Hook("OnModelEventPlayerStatChanged").Call(HouseGame, HouseGameView, this, data);

    private void OnToggleValueChanged(UIToggle toggle, bool isOn) => this.Hook().Call(HouseGame, HouseGameView, this, toggle, isOn);

    private void OnViewEventHouseDisplayCategoryChanged(ViewEventHouseDisplayCategoryChangedData data) =>
        this.Hook().Call(HouseGame, HouseGameView, this, data);
}
