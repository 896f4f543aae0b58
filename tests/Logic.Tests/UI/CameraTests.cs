using System.Numerics;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.UI;

public class CameraTests
{
    /// <summary>On a screen from -5 to 5.</summary>
    [Theory]
    [InlineData(-4, 4, false)]
    [InlineData(4, 6, true)]
    [InlineData(-6, -4, true)]
    [InlineData(-6, 6, false)]
    [InlineData(6, 8, false)]
    [InlineData(-8, -6, false)]
    public void Only_what_one_edge_cuts_is_partly_seen(float bottom, float top, bool isPartly)
    {
        GardenCameraControl eye = new GameObject("Eye").AddComponent<GardenCameraControl>();
        eye.locScreenTop = At(eye, 5);
        eye.locScreenBot = At(eye, -5);
        Assert.Equal(isPartly, eye.IsPartiallyVisible(Rect.FromMinMax(new(-1, bottom), new(1, top))));
        GameObject.Destroy(eye.GameObject);
    }

    /// <summary>The rules move the beginning up to where there is work.</summary>
    [Fact]
    public void The_way_down_ends_at_the_lounge_wherever_the_player_begins()
    {
        GameContent.Open(GameContent.FindFolder());
        GardenView garden = GameObject.Instantiate(Templates.Load<GardenView>("garden/garden")!);
        garden.locBotStart!.Position += new Vector3(0, 30, 0);
        Assert.True(garden.locBot!.Position.Y < 0);
        GameObject.Destroy(garden.GameObject);
    }

    private static Transform At(Component eye, float y)
    {
        Transform place = new GameObject("Edge").Transform;
        place.SetParent(eye.Transform, keepWorldPosition: false);
        place.Position = new Vector3(0, y, 0);
        return place;
    }
}
