using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests.Model;

public class GameEventTests
{
    /// <summary>A subscriber may remove another one while an event is raised; the removed one must not be called any more.</summary>
    [Fact]
    public void Who_is_sent_away_by_the_news_does_not_hear_it()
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
