/*
 * Supplies the enums and the placement struct that the modes share, with explicit numbers so that
 * reordering the names leaves their values alone.
 */
using System.Numerics;

namespace Tolvane.Merrowdale.Model;

/// <summary>The mode in which an event shared by all was raised.</summary>
[Flags]
public enum CoreGameType { None = 0, Garden = 1, Yard = 2, House = 4 }

/// <summary>
/// Plain indices, not the bits of CoreGameType: the yard is 1 here and 2 there, so do not cast
/// between them.
/// </summary>
public enum GameViewState { GardenGame = 0, YardGame = 1, HouseGame = 2 }

public enum GearSlot { None = 0, Head = 1, Body = 2, Transport = 3, Hand = 4, Pet = 5 }

/// <summary>
/// No member has the value 5, so do not step through by adding one.
/// </summary>
public enum GearRarity { None = 0, Common = 1, Rare = 2, Epic = 3, Legendary = 4, Featured = 6 }

public enum PetOutfitSlot { None = 0, Accessory = 1, Transport = 2, VFX = 3 }

[Flags]
public enum HouseDecorTags { None = 0, Modern = 1, Rustic = 2, Cute = 4, Elegant = 8, Nature = 16, Vintage = 32, Magic = 64, Festive = 128 }

/// <summary>How something stands in a room.</summary>
public struct PlacementSettings
{
    public bool isFaceRight;
    public Vector3 roomPos;
    public Vector3 scale;
    public int sortingOrder;

    /// <summary>
    /// A default value skips this constructor and leaves scale at zero.
    /// </summary>
    public PlacementSettings(bool isFaceRight, Vector3 roomPos, Vector3 scale, int sortingOrder = 0) =>
        (this.isFaceRight, this.roomPos, this.scale, this.sortingOrder) = (isFaceRight, roomPos, scale, sortingOrder);
}
