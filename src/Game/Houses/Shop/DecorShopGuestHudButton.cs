namespace Tolvane.Merrowdale.View;

/// <summary>Button in the garden that opens the decor shop.</summary>
public class DecorShopGuestHudButton : HeadsUpDisplayButton;
