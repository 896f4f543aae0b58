/*
 * Gives tests a fixed time and their own static data, both of which are shared by the whole
 * process. Loaded data is therefore cleared before and after each test, and Dispose also releases
 * the clock and the rule assembly, so that nothing reaches the next test.
 */
using System.Text;
using Tolvane;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Model;

/// <summary>Provides a clock that stands still until it is set, and static data from a few lines of JSON.</summary>
public abstract class GameFixture : IDisposable
{
    protected const long Start = 1_800_000_000;

    private readonly GameClock clock = new(DateTimeOffset.FromUnixTimeSeconds(Start));

    protected GameFixture() => LoadedData.Clear();

    public virtual void Dispose()
    {
        clock.Dispose();
        LoadedData.Clear();
        LogicModule.Unload();
        GC.SuppressFinalize(this);
    }

    protected void SetTime(long unixSeconds) => clock.Now = DateTimeOffset.FromUnixTimeSeconds(unixSeconds);

    protected static void Define<TModel>(string json) where TModel : IStaticDataModel, new()
    {
        // Setup needs the deserialized records, so it runs second. The model is registered only
        // after its state proves that both steps worked.
        var model = new TModel();
        model.Load_Deserialize(Encoding.UTF8.GetBytes(json));
        model.Load_Setup();
        Assert.Equal(StaticDataLoadState.LoadSetupDone, model.GetLoadState());
        LoadedData.Register(model);
    }

    /// <summary>
    /// Returns a separate copy that holds only what serialization keeps.
    /// </summary>
    protected static T Reload<T>(T value) => SerializerUtil.Deserialize<T>(SerializerUtil.Serialize(value))!;
}
