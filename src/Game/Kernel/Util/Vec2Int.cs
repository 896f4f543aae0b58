namespace Tolvane;

/// <summary>Two whole numbers that belong together, as static data holds them.</summary>
public readonly record struct Vec2Int(int x, int y);
