namespace Tolvane.Merrowdale.View;

/// <summary>Tells whether the player has unlocked the yard.</summary>
public static class YardDoorExt
{
    private const int FromQuest = 9;

    public static bool IsOpen(BaseGame game) => HudGate.IsOpen(game, "Yard", FromQuest);

    internal static bool IsReached(BaseGame game) => HudGate.IsReached(game, FromQuest);
}
