namespace Tolvane.Merrowdale.View;

/// <summary>The way to the endless offer.</summary>
public class EndlessOfferHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);

    protected override void Listen(bool isListening)
    {
        GardenGame!.ModelEventEndlessOfferChanged.Set(OnModelEventEndlessOfferChanged, isListening);
        GardenGame.ModelEventEndlessOfferPurchased.Set(OnModelEventEndlessOfferPurchased, isListening);
    }

    private void OnModelEventEndlessOfferChanged(ModelEventEndlessOfferChangedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventEndlessOfferPurchased(ModelEventEndlessOfferPurchasedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}

/// <summary>Holds that button while the offer runs.</summary>
public class EndlessOfferHudButtonAnchor : RuledHudButtonAnchor
{
    protected override HookRef Rule(string method) => this.Hook(method);

    protected override void Listen(bool isListening)
    {
        GardenGame!.ModelEventEndlessOfferChanged.Set(OnModelEventEndlessOfferChanged, isListening);
        GardenGame.ModelEventEndlessOfferPurchased.Set(OnModelEventEndlessOfferPurchased, isListening);
    }

    private void OnModelEventEndlessOfferChanged(ModelEventEndlessOfferChangedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventEndlessOfferPurchased(ModelEventEndlessOfferPurchasedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}

/// <summary>The way to the series of furniture.</summary>
public class DecorSeriesHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);

    protected override void Listen(bool isListening)
    {
        GardenGame!.ModelEventDecorSeriesChanged.Set(OnModelEventDecorSeriesChanged, isListening);
        GardenGame.ModelEventDecorSeriesPurchased.Set(OnModelEventDecorSeriesPurchased, isListening);
    }

    private void OnModelEventDecorSeriesChanged(ModelEventDecorSeriesChangedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventDecorSeriesPurchased(ModelEventDecorSeriesPurchasedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}

/// <summary>Holds that button while a series runs.</summary>
public class DecorSeriesHudButtonAnchor : RuledHudButtonAnchor
{
    protected override HookRef Rule(string method) => this.Hook(method);

    protected override void Listen(bool isListening)
    {
        GardenGame!.ModelEventDecorSeriesChanged.Set(OnModelEventDecorSeriesChanged, isListening);
        GardenGame.ModelEventDecorSeriesPurchased.Set(OnModelEventDecorSeriesPurchased, isListening);
    }

    private void OnModelEventDecorSeriesChanged(ModelEventDecorSeriesChangedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventDecorSeriesPurchased(ModelEventDecorSeriesPurchasedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}
