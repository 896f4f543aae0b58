/*
 * Checks that events raised by one component reach methods of another that holds it in a field.
 * The method name is built from the field and the event, so `lever` and `onPull` lead to
 * `OnLeverPull`. A template builds a Counter whose three fields point at child objects, the test
 * raises their events by hand, and each Counter method adds a line to Heard. The whole list is
 * compared, so a missing, doubled or misdirected call fails.
 */
using Lantern;

namespace Merrowdale.Tests.Core;

public sealed class NamedListenersTests : IDisposable
{
    public void Dispose() => Scenes.Clear();

    [Fact]
    public void Control_events_call_the_methods_with_matching_names_or_a_Calls_attribute()
    {
        // Registering this assembly lets the template below refer to Counter and Control by their
        // plain type names.
        ComponentTypes.Add(typeof(NamedListenersTests).Assembly);
        GameObject root = GameObject.Instantiate(Templates.Parse("""
            Panel
              + Counter lever=@Lever spare=@Spare dial=@Dial
              Lever
                + Control
              Spare
                + Control
              Dial
                + Control
            """));
        Counter counter = root.GetComponent<Counter>()!;
        counter.lever!.onPull.Invoke();
        Assert.Equal(["pulled"], counter.Heard);

        // The [Calls] attribute connects OnSparePull to onLetGo, so onPull must not call this method as well, though its name fits.
        counter.spare!.onPull.Invoke();
        counter.spare.onLetGo.Invoke();
        Assert.Equal(["pulled", "spare"], counter.Heard);

        counter.dial!.onTurned.Invoke(7);
        counter.dial.onDone!();
        Assert.Equal(["pulled", "spare", "turned to 7", "done"], counter.Heard);

        // A control that replaces another one takes over its listeners.
        Control old = counter.lever, other = counter.dial;
        NamedListeners.Replace(counter, nameof(Counter.lever), other);
        old.onPull.Invoke();
        Assert.Equal(4, counter.Heard.Count);
        other.onPull.Invoke();
        Assert.Equal((5, other), (counter.Heard.Count, counter.lever));
    }

    public class Control : Component
    {
        public readonly Signal onPull = new(), onLetGo = new();
        public readonly Signal<int> onTurned = new();
        public Action? onDone;
    }

    public class Counter : Component
    {
        public Control? lever, dial;
        [Calls("OnSparePull", "onLetGo")] public Control? spare;

        public List<string> Heard { get; } = [];

        protected void OnLeverPull() => Heard.Add("pulled");

        protected void OnSparePull() => Heard.Add("spare");

        protected void OnDialTurned(int to) => Heard.Add($"turned to {to}");

        /// <summary>
        /// The event here is a plain Action that starts as null, so the test can call it only
        /// because connecting the listeners has assigned it.
        /// </summary>
        private void OnDialDone() => Heard.Add("done");
    }
}
