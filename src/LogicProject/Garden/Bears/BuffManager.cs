using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Buff;

/// <summary>Tracks which buffs run for one unit or for the whole garden.</summary>
public class BuffManager : BuffManagerBase
{
    private readonly HashSet<string> running = [];

    /// <summary>The unit's bonuses if it is a gardener; neutral for other units.</summary>
    internal Gardener Talent { get; private set; } = Gardener.Of(null);

    internal static BuffManager Of(Unit unit) => (BuffManager)unit.buffManager;

    /// <summary>Starts the buff that the unit's template names, if there is one.</summary>
    internal void Take(UnitTemplate template)
    {
        if (template.buffId is { } buffId && running.Add(buffId))
            Talent = Gardener.Of(template.templateId);
    }

    /// <summary>Records whether a buff runs. Returns true if it has just started or ended.</summary>
    internal bool Follow(string buffId, bool isRunning) => isRunning ? running.Add(buffId) : running.Remove(buffId);
}
