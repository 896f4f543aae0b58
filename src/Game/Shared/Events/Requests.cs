using System.Reflection;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.EventsData;

/// <summary>Connects what a view can ask for with who answers. A new request is a field of the view, a payload and its rule.</summary>
public static class Requests
{
    /// <summary>Every public field "ViewEvent..." of the view goes to this handler. Done once, when the scene is made.</summary>
    public static void Answer(BaseGameView view, Action<EventData> handler)
    {
        foreach (FieldInfo field in view.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
            if (field.Name.StartsWith("ViewEvent", StringComparison.Ordinal) && field.FieldType.IsAssignableTo(typeof(Delegate)))
                field.SetValue(view, Delegate.Combine((Delegate?)field.GetValue(view),
                    Delegate.CreateDelegate(field.FieldType, handler.Target, handler.Method)));
    }
}
