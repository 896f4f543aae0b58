using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The crate is open: one more gardener, for a price.</summary>
public class GetExtraGardenersView : GamePanel<GardenGame, GardenGameView>
{
    public UIUnitInfo? unitInfo;
    public Label? descText;
    public UICostButton[] costButtons = [];

    public Action<int>? AcceptCallback { get; private set; }

    /// <summary>Told when the panel closes without an answer.</summary>
    public Action? RejectCallback { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, string unitTemplateId, int unitCount, Action<int> acceptCallback, Action rejectCallback)
    {
        (AcceptCallback, RejectCallback) = (acceptCallback, rejectCallback);
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, unitTemplateId, unitCount);
    }

    public override void OnClose()
    {
        base.OnClose();
        RejectCallback?.Invoke();
    }

    protected override void Unloading()
    {
        unitInfo?.Unload();
        foreach (UICostButton button in costButtons)
            button.Unload();
        (AcceptCallback, RejectCallback) = (null, null);
    }
}
