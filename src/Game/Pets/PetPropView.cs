using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>What stands around a pet; more comes as it grows.</summary>
public class PetPropView : Component
{
    public PetProp[] props = [];
}

/// <summary>Shown from one tier of the pet to another; without a last one, for good.</summary>
public class PetProp : Component
{
    public int minTier, maxTier = -1;
}
