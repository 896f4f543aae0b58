using System.Runtime.CompilerServices;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// A value that a rule keeps in memory for each running game, such as the seconds until something happens. It isn't saved: after a restart
/// or a change of account, it has its initial value again.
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
