namespace Tolvane.Util;

/// <summary>A pair of whole numbers in the game's data files.</summary>
public readonly record struct Vec2Int(int x, int y);
