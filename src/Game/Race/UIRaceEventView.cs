using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of the race: the leaderboard, the player's rank, and the bonuses for wearing the right outfits.</summary>
public class UIRaceEventView : GamePanel<BaseGame, BaseGameView>
{
    public Label? titleText, timerText;
    public UIUnitInfo? avatarInfo1, avatarInfo2;
    public UIObjectPool? featuredOutfitsPool;
    public UIRaceSetBonusScroller? bonusScroller;
    public UIButton? customizeButton, storeButton;

    /// <summary>The loot box with the race's outfits. A tap on it opens the panel in which it is sold.</summary>
    public UIChestInfo? featuredBoxInfo;
    public UIRaceLeaderboardScroller? leaderboardScroller;
    public UIRaceLeaderboardCell? selfLeaderboardCell;

    public string? EventId { get; private set; }

    /// <summary>Index of the player in the leaderboard; -1 if the player is not in it.</summary>
    public int OwnPlace { get; set; } = -1;

    public void Initialize(BaseGame game, BaseGameView? gameView, string eventId, dbLeaderboardEntry<Avatar>[]? leaderboardEntries)
    {
        EventId = eventId;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, eventId, leaderboardEntries);
    }

    public override void OnOpen()
    {
        base.OnOpen();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        avatarInfo1?.Unload();
        avatarInfo2?.Unload();
        featuredOutfitsPool?.ReleaseAll();
        bonusScroller?.Unload();
        leaderboardScroller?.Unload();
        selfLeaderboardCell?.Unload();
        featuredBoxInfo?.Unload();
        EventId = null;
        base.OnUnload();
    }
}
