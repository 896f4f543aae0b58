using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of the festival: its room, the decor and offers that the player can buy, and its guests.</summary>
public class UIFestivalEventView : EventRoomPanel
{
    public Label? guestReadyText;
    public UITimer? guestTimer;
    public GameObject? guestTimerPanel, guestReadyPanel;
    public UIObjectPool? offerPool;
    public UIFestivalMamaBearAFKRewardButton? bearButton;
    public UIUnitInfo? guestUnitInfo;
    public UIButton? guestButton;

    /// <summary>Panel with the two bears who give the player festival currency: Cobnut with the basket, and the special guest.</summary>
    public GameObject? helpPanel;

    public List<Graphic> guestTimerBgs = [];
    public Color bgColorNotReady = new(1, 0, 0, 1), bgColorReady = new(0, 1, 0, 1);

    /// <summary>
    /// Returns whether the special guest's mini-game can be played now, even if the guest isn't in the garden. Set by the rules when the
    /// panel opens.
    /// </summary>
    [RuntimeOnly] public Func<bool>? IsSpecialGuestHere;

    public string? FestivalId => EventId;

    /// <summary>The festival's rooms, and the index of the one on the screen. Not used by the shipped logic module.</summary>
    public HouseView[]? HouseViews { get; set; }

    public int CurHouseIndex { get; set; }

    protected override HookRef Rule(string method) => this.Hook(method);
}
