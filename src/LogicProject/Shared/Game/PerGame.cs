using System.Runtime.CompilerServices;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// What a rule remembers from one moment to the next, such as when something comes again. It belongs to the game that runs: after a
/// restart, or for another account, it is as it was at first.
/// </summary>
internal sealed class PerGame<T>(T first)
{
    private readonly ConditionalWeakTable<BaseGame, StrongBox<T>> values = [];

    internal ref T this[BaseGame game]
    {
        get
        {
            if (!values.TryGetValue(game, out StrongBox<T>? value))
                values.Add(game, value = new StrongBox<T>(first));
            return ref value.Value!;
        }
    }
}
