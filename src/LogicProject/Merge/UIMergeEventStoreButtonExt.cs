/*
 * Fills the button that leads to the event's shop with its end time, 0 for an unknown event, and
 * its alert; clicks go to the delegate that the owner sets.
 */
using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

public static class UIMergeEventStoreButtonExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeEventStoreButton button, string eventId)
    {
        button.EndAt = MergeEventDef.GetById(eventId)?.endAt ?? 0;
        button.anchorAlert?.AddOrRemoveChild(SchoolShop.HasSomething(game));
    }

    public static void OnButtonClick(UIMergeEventStoreButton button) => button.onClick?.Invoke();
}
