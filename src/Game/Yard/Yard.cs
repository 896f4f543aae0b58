/*
 * Builds the yard's room for a game model, and throws if the ID has no template.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>The room that holds the yard's units.</summary>
public class Yard : UnitRoom;

public static class YardFactory
{
    public static Yard CreateYard(YardGame game, string? yardTemplateId)
    {
        if (YardTemplate.GetById(yardTemplateId) == null)
            throw new ArgumentException("[YardFactory].CreateYard failed to find: " + yardTemplateId);
        var yard = new Yard { templateId = yardTemplateId! };
        // Connected before returning, so the caller gets a room that already reports to the game.
        yard.ForwardEventsTo(game);
        return yard;
    }
}
