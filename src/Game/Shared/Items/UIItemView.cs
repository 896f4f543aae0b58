/*
 * Drives the value label of an item: Initialize fills it, PlayAnim starts the animation, the two
 * Done methods report or await its end, and Unload releases both amounts.
 */
using System.Collections;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the value of an item. If it has been reduced, the original value is shown, too.</summary>
public class UIItemView : Component, IUnloadable
{
    private const string Display = "Display", IsHaveSale = "IsHaveSale", Done = "Done";

    public Animator? anim;
    public FollowObject? followObj;
    public UIResourceInfo? uiReward, uiFinalReward;
    public GameObject? finalRewardPanel;

    public void Initialize(BaseGame game, BaseGameView gameView, Item? item, ItemView? itemView)
    {
        // Without a chest there is no value to show, so the target, panel and amounts stay
        // untouched.
        if (item?.chest is not { } chest)
            return;
        followObj?.SetTarget(itemView?.Transform);
        // With an original of 10 and a chest of 4, uiReward shows 10 and uiFinalReward 4. With
        // equal counts or no original, uiReward shows the chest alone.
        bool isLess = item.originalChest is { } original && original.dropCount > chest.dropCount;
        finalRewardPanel?.SetActive(isLess);
        Show(uiReward, isLess ? item.originalChest! : chest);
        if (isLess)
            Show(uiFinalReward, chest);
        anim?.SetBool(IsHaveSale, isLess);

        void Show(UIResourceInfo? info, LootChest worth) => info?.Initialize(game, worth.specType, worth.dropCount);
    }

    public void PlayAnim() => anim?.SetTrigger(Display);

    public bool IsAnimationDone() => anim == null || anim.IsAnimStateTag(Done);

    public IEnumerator WaitForAnimationDone() => anim.WaitForAnimStateTag(Done);

    public void Unload()
    {
        uiReward?.OnUnload();
        uiFinalReward?.OnUnload();
    }
}
