namespace Tolvane.Merrowdale.View;

/// <summary>Goes from one category of houses to another.</summary>
public class HouseSwitchHudButton : HeadsUpDisplayButton
{
    public UIHouseCategoryButton[] houseButtons = [];

    public HouseGame? HouseGame => Game as HouseGame;

    public HouseGameView? HouseGameView => GameView as HouseGameView;

    public override void OnInitialize() => this.Hook().Call(HouseGame, HouseGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(HouseGame, HouseGameView, this);

    public override void OnUnload() => this.Hook().Call(HouseGame, HouseGameView, this);

    protected override void Listen(bool isListening)
    {
        if (HouseGameView is not { } view)
            return;
        view.ViewEventHouseDisplayCategoryChanged -= OnViewEventHouseDisplayCategoryChanged;
        if (isListening)
            view.ViewEventHouseDisplayCategoryChanged += OnViewEventHouseDisplayCategoryChanged;
    }

    private void OnViewEventHouseDisplayCategoryChanged(ViewEventHouseDisplayCategoryChangedData data) => this.Hook().Call(HouseGame, HouseGameView, this, data);
}
