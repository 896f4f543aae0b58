using System.Reflection;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// Connects the "ViewEvent..." fields of a view, through which it sends the player's requests, with their handler. To add a request, add a
/// field to the view, a payload class and a case in the handler.
/// </summary>
public static class Requests
{
    /// <summary>Adds the handler to every public field "ViewEvent..." of the view. Called once, when the scene is created.</summary>
    public static void Answer(BaseGameView view, Action<EventData> handler)
    {
        foreach (FieldInfo field in view.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
            if (field.Name.StartsWith("ViewEvent", StringComparison.Ordinal) && field.FieldType.IsAssignableTo(typeof(Delegate)))
                field.SetValue(view, Delegate.Combine((Delegate?)field.GetValue(view),
                    Delegate.CreateDelegate(field.FieldType, handler.Target, handler.Method)));
    }
}
