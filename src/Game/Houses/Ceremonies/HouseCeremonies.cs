/*
 * Holds the widgets of three screens about houses: the reward for a finished house, the question
 * before one is handed over, and the notice of new rooms. Initialize passes the screen itself and
 * its data to a hook, which can fill the public widgets; the two panels bind to the game and view
 * before that. OnUnload unloads the house and unit displays and releases the pooled items before
 * the base class does its own unloading.
 */
using System.Collections;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A finished house, the thanks for it and the reward.</summary>
public class HouseCompleteCeremony : GamePanel<HouseGame, HouseGameView>
{
    public UIHouseRender? houseRender;
    public UIUnitInfo? unitInfo;
    public Label? msgText;
    public UIObjectPool? rewardPool;
    public UIButton? claimButton;

    public void Initialize(HouseGame game, HouseGameView gameView, House house, string msg, List<LootChest> rewards)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, house, msg, rewards);
    }

    public override void OnUnload()
    {
        houseRender?.Unload();
        unitInfo?.Unload();
        rewardPool?.ReleaseAll();
        base.OnUnload();
    }
}

/// <summary>Asks whether the house is to be handed over as it is.</summary>
public class HouseCompleteConfirmDialog : GamePanel<HouseGame, HouseGameView>
{
    public UIUnitInfo? unitInfo;
    public UIButton? confirmButton, cancelButton;
    public Action? OnConfirm;

    public void Initialize(HouseGame game, HouseGameView gameView, Action onConfirm)
    {
        Bind(game, gameView);
        // Stored before the hook call, so code behind the hook already finds the callback on the
        // dialog.
        OnConfirm = onConfirm;
        this.Hook().Call(game, gameView, this, onConfirm);
    }

    public override void OnUnload()
    {
        unitInfo?.Unload();
        OnConfirm = null;
        base.OnUnload();
    }
}

/// <summary>New rooms have opened.</summary>
public class UIHouseUnlockedCeremony : UIOverlay
{
    public UIUnitInfo? unitInfo0, unitInfo1;
    public UIObjectPool? unlockedNamePool;

    public void Initialize(HouseGame game, HouseGameView gameView, IEnumerable<HouseType> unlockedTypes) => this.Hook().Call(game, gameView, this, unlockedTypes);

    /// <summary>
    /// The result can be null, so a caller must check it before it iterates.
    /// </summary>
    public IEnumerator? WaitForAnimDone() => this.Hook().Ask((IEnumerator?)null, this);

    public override void OnUnload()
    {
        unitInfo0?.Unload();
        unitInfo1?.Unload();
        unlockedNamePool?.ReleaseAll();
        base.OnUnload();
    }
}
