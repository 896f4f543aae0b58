namespace Tolvane.Merrowdale.View;

/// <summary>The guest who keeps the decor shop stands in the garden.</summary>
public class DecorShopGuestHudButton : HeadsUpDisplayButton;
