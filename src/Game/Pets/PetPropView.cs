using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The props around a pet. More of them appear as it grows.</summary>
public class PetPropView : Component
{
    public PetProp[] props = [];
}

/// <summary>A prop that is shown from one tier of the pet to another, or for good if <c>maxTier</c> is -1.</summary>
public class PetProp : Component
{
    public int minTier, maxTier = -1;
}
