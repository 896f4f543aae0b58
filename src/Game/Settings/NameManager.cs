/*
 * Holds the player's name data and name change credits, without logic.
 */
namespace Tolvane.Merrowdale.Model;

public class NameManager : AuxManager
{
    public int nameChangeCredits;
    public string? name;
    public string? safeName;
}
