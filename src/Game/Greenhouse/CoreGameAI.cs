using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.AI;

public class GameLogicContext(CoreGame game, CoreGameView? view, CoreGameAI ai) :
    LogicContextTyped<CoreGame, CoreGameView, CoreGameAI>(game, view, ai);

/// <summary>Controller of the greenhouse. The rules create it, and update its features in each frame.</summary>
public class CoreGameAI : FeatureGameAI<GameLogicContext, CoreGameAISubController>
{
    public AIDispatchBase aiDispatchCore = HotfixSubManager.New<AIDispatchBase>("Tolvane.Merrowdale.AI.AIDispatchCore");
    public BuffManagerBase buffManager = HotfixSubManager.New<BuffManagerBase>("Tolvane.Merrowdale.Buff.BuffManager");

    /// <summary>Locks that pause the greenhouse while any of them is held.</summary>
    public readonly CountedLocks pauseLocks = new();

    public CoreGameAI(CoreGame coreGame, CoreGameView? coreGameView)
        : base(
            new CropAISubController(), new TableAISubController(), new PerksAISubController(), new MamaBearAISubController(),
            new PartnerAISubController()) =>
        context = new GameLogicContext(coreGame, coreGameView, this);

    public override AIDispatchBase GetAiDispatchCore() => aiDispatchCore;

    /// <summary>Selects the garden to play. Grants no gold for a new garden, unlike <see cref="GardenGameAI.PreInitialization"/>.</summary>
    public static void PreInitialization(PlayerData playerData) => GardenGameAI.SettleGarden(playerData);

    public static void UpgradeFromCurGarden(MetaSaveGame metaSaveGame, GardenSaveGame? gardenSaveGame) =>
        GardenGameAI.UpgradeFromCurGarden(metaSaveGame, gardenSaveGame);

    public static StringParamLoc UpgradeFromCurGardenCheck(MetaSaveGame metaSaveGame, GardenSaveGame? gardenSaveGame) =>
        GardenGameAI.UpgradeFromCurGardenCheck(metaSaveGame, gardenSaveGame);

    public override void Initialize()
    {
        base.Initialize();
        Rule("Initialize").Call(context);
    }

    public override void OnUpdate(float deltaTime)
    {
        if (!MetaManager.isAppQuitting && !MetaManager.isRestarting && !pauseLocks.IsHeld)
            UpdateFrame(deltaTime);
    }

    /// <summary>
    /// Shows a tea break, the game's replacement for a rewarded ad, or a message if none is available. The category is ignored.
    /// </summary>
    public new void WatchAd(string adContext, int category, Action<bool> doneCallback)
    {
        if (TolAdsSubManager.instance is { } breaks)
            breaks.ShowAd(adContext, Answer);
        else
            Answer(AdViewState.Unavailable);

        void Answer(AdViewState state)
        {
            if (state != AdViewState.Success)
                SystemTextSubView.instance?.ShowSystemTextCritical(
                    CommonUtil.LString(state == AdViewState.Failed ? "Word/Error" : "Error/TryLater"));
            doneCallback(state == AdViewState.Success);
        }
    }

    protected override HookRef Rule(string method) => Hook.For<CoreGameAI>(method);
}
