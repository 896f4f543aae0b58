using System.Numerics;

namespace Tolvane.Merrowdale.Model;

/// <summary>Something placed in a house.</summary>
public abstract class HouseObject
{
    private string? instanceIdText;

    public long instanceId;
    public string templateId = "";
    public Vector2 pos;
    public Vector2 scale = Vector2.One;

    /// <summary>From the player's own stock; only such things count as used.</summary>
    public bool isPlayerOwned;

    public bool isCanRemove;

    /// <summary>The player doesn't want it to be dragged.</summary>
    public bool isHeldStill;

    /// <summary>
    /// The piece that it stands on or sits in; 0 is the room itself. It is decided when the thing is put down; older saves don't know.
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

/// <summary>Somebody who stands in a house: a bear, or a pet with the looks it had when it was placed.</summary>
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

/// <summary>A slot of a house template with what could stand there.</summary>
public class HouseDecorSlot
{
    public string decorSlotId = "";
    public List<HouseDecor> decors = [];
}
