namespace Tolvane.Merrowdale.Model;

/// <summary>The drawing layers from back to front, with the same names as the sorting layers of the engine.</summary>
public enum TolSortLayerType { None = -3000, Background = -100, Default = 0, Foreground = 100, UI_Back = 200, UI_Mid = 300, UI_Front = 400 }
