namespace Tolvane.Merrowdale.Model;

/// <summary>Drawing layers from back to front, with the engine's names.</summary>
public enum TolSortLayerType { None = -3000, Background = -100, Default = 0, Foreground = 100, UI_Back = 200, UI_Mid = 300, UI_Front = 400 }
