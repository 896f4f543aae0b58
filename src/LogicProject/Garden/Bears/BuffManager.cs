using Tolvane.Merrowdale.Model;

namespace Tolvane.Merrowdale.Buff;

/// <summary>What strengthens one unit, or the whole garden, for a while.</summary>
public class BuffManager : BuffManagerBase;
