namespace Tolvane.Merrowdale.View;

/// <summary>What a boost makes quicker.</summary>
public enum BoostType { HarvestSpd = 0, MvSpd = 1 }
