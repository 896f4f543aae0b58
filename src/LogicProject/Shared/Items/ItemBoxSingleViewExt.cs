/*
 * Shows the value of a honey pot on its label and lets the player claim it. A click only raises
 * the claim event; the sound, the flying loot and the new label value follow when the model
 * reports the changed box.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The view of a honey pot in the yard.</summary>
public static class ItemBoxSingleViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ItemBoxSingleView view) =>
        view.UiItemBoxView!.Show(
            game.GetItemBoxManager(view.ItemBoxDef!.itemBoxId)!.GetOrAddItemBox(view.ItemBoxDef.itemBoxId).totalItemValue);

    /// <summary>Collects the honey. If the pot is empty, shows where honey comes from.</summary>
    public static void OnClicked(BaseGame game, BaseGameView gameView, ItemBoxSingleView view)
    {
        if (game.GetItemBoxManager(view.ItemBoxDef!.itemBoxId)!.GetOrAddItemBox(view.ItemBoxDef.itemBoxId).totalItemValue.isZero)
            Panel.Say("Loot/HoneyDes");
        else
            gameView.ViewEventItemBoxClaim?.Invoke(EventDataPool.instance.GetViewEventItemBoxClaimData(view.ItemBoxDef.itemBoxId));
    }

    public static void OnModelEventItemBoxUpdated(BaseGame game, BaseGameView gameView, ItemBoxSingleView view,
        ModelEventItemBoxUpdatedData data)
    {
        if (data.itemBoxId != view.ItemBoxDef!.itemBoxId)
            return;
        // A count of 0 means that the pot was emptied, so the flying loot shows the old value.
        // After any other change, only the punch and the label follow.
        if (data.newItemCount == 0)
        {
            Audio.AudioTrigger.PlaySound("coin_many");
            LootGainSubView.instance?.FlyUpLoot(game, gameView, view.ItemBoxDef.specType, data.oldValue,
                gameView.GetPositionInScreenSpace(view.Transform.Position));
        }
        Tween.Punch(view.Transform, 0.15f, 0.4f);
        view.UiItemBoxView!.Show(data.newValue);
    }
}
