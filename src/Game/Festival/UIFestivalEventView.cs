using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The festival: its room, what can be bought for it, and who comes by.</summary>
public class UIFestivalEventView : EventRoomPanel
{
    public Label? guestReadyText;
    public UITimer? guestTimer;
    public GameObject? guestTimerPanel, guestReadyPanel;
    public UIObjectPool? offerPool;
    public UIFestivalMamaBearAFKRewardButton? bearButton;
    public UIUnitInfo? guestUnitInfo;
    public UIButton? guestButton;

    /// <summary>The two bears who help to pay for the room.</summary>
    public GameObject? helpPanel;

    public List<Graphic> guestTimerBgs = [];
    public Color bgColorNotReady = new(1, 0, 0, 1), bgColorReady = new(0, 1, 0, 1);

    /// <summary>Says whether the guest is here already; none where nobody knows.</summary>
    [RuntimeOnly] public Func<bool>? IsSpecialGuestHere;

    public string? FestivalId => EventId;

    /// <summary>The rooms themselves and the one that is seen, for rules that put them up in the world.</summary>
    public HouseView[]? HouseViews { get; set; }

    public int CurHouseIndex { get; set; }

    protected override HookRef Rule(string method) => this.Hook(method);
}
