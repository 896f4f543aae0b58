using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests.Model;

public class GameEventTests
{
    /// <summary>A subscriber may remove another one while an event is raised; the removed one must not be called any more.</summary>
    [Fact]
    public void A_subscriber_removed_during_an_event_is_not_called()
    {
        GameEvent<string> news = default;
        List<string> heard = [];
        void Button(string what) => heard.Add("button " + what);
        void Place(string what)
        {
            heard.Add("place " + what);
            news.Unsubscribe(Button);
        }
        news.Subscribe(Place);
        news.Subscribe(Button);
        news.Subscribe(what => heard.Add("counter " + what));
        news.Invoke("sold out");
        Assert.Equal(["place sold out", "counter sold out"], heard);
    }
}
