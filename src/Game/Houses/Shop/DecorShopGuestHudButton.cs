namespace Tolvane.Merrowdale.View;

/// <summary>The button for the guest who runs the decor shop.</summary>
public class DecorShopGuestHudButton : HeadsUpDisplayButton;
