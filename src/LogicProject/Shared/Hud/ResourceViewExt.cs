using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The counter of a resource. Changes are animated. It is hidden until the player has unlocked the resource.</summary>
public static class ResourceViewExt
{
    private const float RollSec = 0.45f;
    private const int GemsFromQuest = 2, HeartsFromQuest = 8;

    public static void OnInitialize(BaseGame game, BaseGameView gameView, ResourceView view)
    {
        view.resourceInfo!.Initialize(game, view.specType, view.specType.GetPlayerOwnCount(game));
        view.GameObject.SetActive(IsKnown(game, view.specType));
    }

    /// <summary>Changes the resource that the counter shows. Flying rewards of that kind then land on it.</summary>
    public static void SetSpecType(this ResourceView view, SpecType specType)
    {
        view.specType = specType;
        view.GetComponent<LootFlyUpReceiver>()?.specType = specType;
        view.GameObject.Find("Icon")?.GetComponent<Image>()?.Sprite = Icons.Of(specType);
    }

    public static void OnModelEventResourceUpdated(BaseGame game, BaseGameView gameView, ResourceView view,
        ModelEventResourceUpdatedData data)
    {
        if (!view.GameObject.ActiveSelf)
        {
            OnInitialize(game, gameView, view);
            if (view.GameObject.ActiveSelf)
                Tween.Punch(view.Transform, 0.2f, 0.5f);
            return;
        }
        if (data.specType != view.specType)
            return;
        IdleNum from = view.resourceInfo!.Count, to = view.specType.GetPlayerOwnCount(game);
        Tween.Run(view, RollSec, Ease.OutCubic,
            t => view.resourceInfo.Initialize(game, view.specType, t >= 1 ? to : Shown(from + (to - from) * t)));
        if (to > from)
            Tween.Punch(view.GameObject.Find("Icon")!.Transform, 0.18f, 0.3f);
    }

    /// <summary>Rounds the number during the animation, so that it shows no fractions of a gem.</summary>
    private static IdleNum Shown(IdleNum counting) => IdleNumUtil.RoundBelow1K(counting);

    internal static bool AreHeartsKnown(BaseGame game) => HudGate.IsReached(game, HeartsFromQuest);

    private static bool IsKnown(BaseGame game, SpecType counted) => counted switch
    {
        SpecType.Gems => HudGate.IsOpen(game, "Gems", GemsFromQuest),
        // Hide hearts in an event's garden and in the greenhouse, because the player can't spend them there.
        SpecType.Heart when game is LTEGardenGame or CoreGame => false,
        SpecType.Heart => HudGate.IsOpen(game, "Hearts", HeartsFromQuest),
        _ => true,
    };

    /// <summary>Opens a tooltip that explains the resource. For gems it also says when the shop will be unlocked.</summary>
    public static void OnButtonClick(BaseGame game, BaseGameView gameView, ResourceView view)
    {
        string use = CommonUtil.LString($"Loot/{view.specType}Des");
        if (view.specType == SpecType.Gems && !HudGate.IsReached(game, StoreHudButtonExt.FromQuest))
            use += $"\n{new StringParamLoc("Word/Named", (StringParamLoc)"Hud/Shop", new StringParamLoc("Bears/FromQuest",
                Income.GardenProgress.QuestsLeft(game, StoreHudButtonExt.FromQuest)))}";
        TooltipSubView.instance?.OpenTooltip(view.Transform, SpecTypeExt.GetName(view.specType), use, prioritizeBelow: true);
    }

    /// <summary>Opens the shop. If there is none, as in an event's garden, opens the tooltip instead.</summary>
    public static void OnPlusButtonClick(BaseGame game, BaseGameView gameView, ResourceView view)
    {
        if (game is not (LTEGardenGame or CoreGame) && StoreHudButtonExt.IsOpen(game))
            StoreViewExt.OpenAt(game, gameView, TolSpecialOfferType.Resources);
        else
            OnButtonClick(game, gameView, view);
    }
}
