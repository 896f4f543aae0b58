/*
 * Connects the quest button with the garden's quest events. Listen switches three handlers on or
 * off together, and each passes its event data to a hook along with the garden, its view and this
 * button. Through that button the hooks can reach the icon, the texts and the two panels.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The quest at hand: how far it is, and its reward when it is done.</summary>
public class QuestHudButton : HeadsUpDisplayButton
{
    public Image? icon, progress;
    public Label? descText, progressText;
    public GameObject? inProgressPanel, completedPanel;

    protected override void Listen(bool isListening)
    {
        // GardenGame must be there both when listening starts and when it ends; a null one throws
        // here.
        GardenGame!.ModelEventQuestNew.Set(OnModelEventQuestNew, isListening);
        GardenGame.ModelEventQuestProgressUpdated.Set(OnModelEventQuestProgressUpdated, isListening);
        GardenGame.ModelEventQuestCompleted.Set(OnModelEventQuestCompleted, isListening);
    }

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);

    private void OnModelEventQuestNew(ModelEventQuestNewData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventQuestProgressUpdated(ModelEventQuestProgressUpdatedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventQuestCompleted(ModelEventQuestCompletedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}
