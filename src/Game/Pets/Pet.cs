namespace Tolvane.Merrowdale.Model;

/// <summary>A pet. Its look depends on its tier, and on the colour (<see cref="opt"/>) and accessories that the player chose.</summary>
public class Pet
{
    public string templateId = "";
    public string? name;
    public string? oAccId, oTransportId, oVfxId;
    public int tier;
    public int opt;

    public static Pet CreateNew(string templateId, int tier, int option) => new() { templateId = templateId, tier = tier, opt = option };

    public static Pet CreateClone(Pet pet)
    {
        var clone = new Pet();
        pet.CopyTo(clone);
        return clone;
    }

    public void CopyTo(Pet other)
    {
        (other.templateId, other.name, other.tier, other.opt) = (templateId, name, tier, opt);
        (other.oAccId, other.oTransportId, other.oVfxId) = (oAccId, oTransportId, oVfxId);
    }

    public bool IsSame(Pet? other) =>
        other != null && (templateId, name, oAccId, oTransportId, oVfxId, tier, opt)
            == (other.templateId, other.name, other.oAccId, other.oTransportId, other.oVfxId, other.tier, other.opt);
}
