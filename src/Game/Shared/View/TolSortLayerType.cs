namespace Tolvane.Merrowdale.Model;

/// <summary>The drawing layers from back to front. The names are those of the engine.</summary>
public enum TolSortLayerType { None = -3000, Background = -100, Default = 0, Foreground = 100, UI_Back = 200, UI_Mid = 300, UI_Front = 400 }
