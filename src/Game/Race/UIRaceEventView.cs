using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The race: who runs, what the right clothes bring, and where the player stands.</summary>
public class UIRaceEventView : GamePanel<BaseGame, BaseGameView>
{
    public Label? titleText, timerText;
    public UIUnitInfo? avatarInfo1, avatarInfo2;
    public UIObjectPool? featuredOutfitsPool;
    public UIRaceSetBonusScroller? bonusScroller;
    public UIButton? customizeButton, storeButton;

    /// <summary>The box with the clothes of this race, on the way to where it is sold.</summary>
    public UIChestInfo? featuredBoxInfo;
    public UIRaceLeaderboardScroller? leaderboardScroller;
    public UIRaceLeaderboardCell? selfLeaderboardCell;

    public string? EventId { get; private set; }

    /// <summary>Where the player stands in the list; -1 outside it.</summary>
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
