using System.Numerics;

namespace Tolvane.Merrowdale.Model;

/// <summary>Base class of everything that is placed in a house.</summary>
public abstract class HouseObject
{
    private string? instanceIdText;

    public long instanceId;
    public string templateId = "";
    public Vector2 pos;
    public Vector2 scale = Vector2.One;

    /// <summary>
    /// Whether the object comes from the player's own stock. Other objects are left out when the pieces in use are counted.
    /// </summary>
    public bool isPlayerOwned;

    public bool isCanRemove;

    /// <summary>Whether the player has locked the object against dragging.</summary>
    public bool isHeldStill;

    /// <summary>
    /// ID of the piece on which the object stands or sits; 0 for the room itself. Set when the object is put down; null in older saves.
    /// </summary>
    public long? standsOn;

    public string? GetInstanceId()
    {
        if (instanceIdText == null && instanceId > 0)
            instanceIdText = $"{GetType().Name}-{instanceId}";
        return instanceIdText;
    }
}

public class HouseDecor : HouseObject;

/// <summary>A bear or a pet in a house. A pet keeps the looks that it had when it was placed.</summary>
public class HouseUnit : HouseObject
{
    public bool isFaceRight;
    public Pet? pet;

    public HouseUnit() { }

    public HouseUnit(long instanceId, string templateId, Vector2 pos, Vector2 scale, bool isFaceRight, bool isPlayerOwned, bool isCanRemove,
        Pet? pet = null)
    {
        (this.instanceId, this.templateId, this.pos, this.scale) = (instanceId, templateId, pos, scale);
        (this.isFaceRight, this.isPlayerOwned, this.isCanRemove) = (isFaceRight, isPlayerOwned, isCanRemove);
        this.pet = pet == null ? null : Pet.CreateClone(pet);
    }
}

/// <summary>The decor that fits into one slot of a house template. Not used by the shipped logic module.</summary>
public class HouseDecorSlot
{
    public string decorSlotId = "";
    public List<HouseDecor> decors = [];
}
