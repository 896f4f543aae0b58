using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Buff;

/// <summary>What strengthens one unit, or the whole garden, for a while: each buff is here from its beginning to its end.</summary>
public class BuffManager : BuffManagerBase
{
    private readonly HashSet<string> running = [];

    /// <summary>What a gardener is good at, for as long as they work here.</summary>
    internal Gardener Talent { get; private set; } = Gardener.Of(null);

    internal static BuffManager Of(Unit unit) => (BuffManager)unit.buffManager;

    /// <summary>Gives a unit the buff that its template names.</summary>
    internal void Take(UnitTemplate template)
    {
        if (template.buffId is { } buffId && running.Add(buffId))
            Talent = Gardener.Of(template.templateId);
    }

    /// <summary>Takes note of whether a buff runs. True when it has just begun or ended.</summary>
    internal bool Follow(string buffId, bool isRunning) => isRunning ? running.Add(buffId) : running.Remove(buffId);
}
