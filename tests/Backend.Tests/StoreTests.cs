/*
 * Follows purchases through payment, delivery and confirmation, and breaks them off at different
 * points. Payments come out of a PennyJar, and Grant delivers 90 gems, so the balance and the gems
 * together show whether an order was paid and how often it was delivered. KillAndStart ends the
 * game without an orderly stop; what is then found comes from the files. An undelivered order
 * reappears through GetPurchaseAwaitingRestore, and BeginPurchaseRestoreProcess delivers it.
 */
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.TolStore;

namespace Merrowdale.Tests;

/// <summary>A paid product is delivered exactly once, even if the game ends during the purchase.</summary>
public sealed class StoreTests : IDisposable
{
    private const string Product = "merrowdale.product200";

    private readonly GameRun game = new();

    public void Dispose() => game.Dispose();

    private static TolStoreSubManager Store => TolStoreSubManager.instance!;

    private double Gems => game.Save.playerData.metaSave.resourceManager.Get(SpecType.Gems).Standard();

    /// <summary>
    /// Looked up anew at each use. Single throws unless there is exactly one save.
    /// </summary>
    private static string Save => Directory.GetFiles(Path.Combine(DataPath.persistentDataPath, "saves"), "*.json").Single();

    private static decimal Jar => ((PennyJar)Store.Payments).Balance;

    /// <summary>
    /// Adds to the balance instead of setting it, so a second delivery would show as 180.
    /// </summary>
    private void Grant(TolStorePurchaseResult result)
    {
        if (!result.IsError)
            game.Save.playerData.metaSave.resourceManager.Modify(SpecType.Gems, new IdleNum(90));
    }

    private void Start()
    {
        if (MetaManager.instance == null)
            game.Start();
        game.Until(() => Store.IsInit());
    }

    [Fact]
    public void A_purchase_brings_its_goods_and_costs_play_money()
    {
        Start();
        decimal before = Jar;
        Assert.StartsWith("100 ", Store.GetProductPricing(Product)!.formattedPrice);
        Store.Purchase(Product, Grant);
        game.Until(() => Gems == 90);
        Assert.Equal(before - 1, Jar);
        // Without a callback, the product is not delivered now but waits to be restored.
        Store.Purchase(Product, null);
        game.Until(() => Store.GetPurchaseAwaitingRestore() != null);
        Assert.False(MetaManager.instance!.isShowPleaseWaitCanvas);

        string? error = null;
        // The answer to an unknown product comes before Purchase returns, so no wait is needed.
        Store.Purchase("no such thing", result => error = result.error);
        Assert.Equal("ProductUnavailable", error);
        // Buys until the jar can't pay. The limit of 20 keeps the loop from running forever if
        // payment is never declined.
        for (int i = 0; i < 20 && error != "PaymentDeclined"; i++)
        {
            bool isAnswered = false;
            Store.Purchase(Product, result => (isAnswered, error) = (true, result.error));
            game.Until(() => isAnswered);
        }
        Assert.Equal(("PaymentDeclined", true), (error, Jar >= 0));
    }

    /// <summary>
    /// The penny jar pays for the store's offers and fills day by day. This one was last filled while the computer's date was a year ahead.
    /// Its file is from an older version, which had one jar per computer.
    /// </summary>
    [Fact]
    public void A_penny_jar_last_filled_on_a_future_date_fills_from_today()
    {
        Directory.CreateDirectory(Path.Combine(game.Folder, "game"));
        // lastDay counts days since the Unix epoch; adding 365 puts it a year ahead.
        File.WriteAllText(Path.Combine(game.Folder, "game", "penny_jar.json"),
            $$"""{"balance":0,"lastDay":{{ServerTime.Unix / 86400 + 365}},"unconfirmed":[]}""");
        Start();
        // The first start brings no penny for the skipped year, and two days later there are
        // exactly two.
        Assert.Equal(0, Jar);
        game.Pass(TimeSpan.FromDays(2));
        Assert.Equal(2, Jar);
    }

    [Fact]
    public void The_penny_jar_gains_one_penny_a_day_up_to_its_limit()
    {
        Start();
        using var clock = new GameClock(ServerTime.Utc);
        // A new PennyJar is made for each reading, so the balance is worked out from the stored
        // state and the clock's current date.
        decimal first = new PennyJar().Balance;
        clock.Now = clock.Now.AddDays(1);
        Assert.Equal(first + 1, new PennyJar().Balance);
        clock.Now = clock.Now.AddDays(100);
        Assert.Equal(PennyJar.Most, new PennyJar().Balance);
    }

    [Fact]
    public void If_the_save_cannot_be_written_a_purchase_costs_nothing_and_works_later()
    {
        Start();
        // One more than now, for the coin that the day passed below will bring.
        decimal before = Jar + 1;
        game.Saves.SaveNow();
        string obstacle = Save + ".new";
        // A folder in the place of the temporary file makes writing the save fail.
        Directory.CreateDirectory(obstacle);
        // The jar gets its daily coin even if its file can't be written.
        game.Pass(TimeSpan.FromDays(1));
        Assert.Equal((before, true), (Jar, Store.IsInit()));
        string? error = null;
        Store.Purchase(Product, result => error = result.error);
        // The first attempt runs into the failed write and closes the store, so the second is
        // refused with a different error.
        Assert.Equal(("PurchasingUnavailable", false), (error, Store.IsInit()));
        Store.Purchase(Product, result => error = result.error);
        Assert.Equal("StoreNotConnected", error);

        Directory.Delete(obstacle);
        // The store reopens by itself once the save can be written, and the balance shows that
        // neither attempt was charged.
        game.Until(() => Store.IsInit());
        Assert.Equal(before, Jar);
        Store.Purchase(Product, Grant);
        game.Until(() => Gems == 90);
    }

    [Fact]
    public void An_order_whose_goods_can_not_be_saved_is_not_confirmed()
    {
        Start();
        Store.Purchase(Product, result =>
        {
            Grant(result);
            // The goods are in memory by now, but the save that should record them fails. After
            // the kill the gems are gone, so the order must still be open.
            Directory.CreateDirectory(Save + ".new");
        });
        game.Until(() => Gems == 90);
        game.KillAndStart();
        game.Until(() => Store.IsInit() && Store.GetPurchaseAwaitingRestore() != null);
        Assert.Equal(0, Gems);
    }

    /// <summary>
    /// With false the game is killed right after the purchase is requested; with true, only after
    /// the delivery has thrown and the game has been saved.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_order_interrupted_between_payment_and_delivery_is_delivered_after_a_restart(bool isError)
    {
        Start();
        bool isThere = false;
        Store.Purchase(Product, _ =>
        {
            isThere = true;
            throw new InvalidOperationException("the goods can't be handed over");
        });
        if (isError)
        {
            game.Until(() => isThere);
            game.Saves.SaveNow();
        }
        game.KillAndStart();
        game.Until(() => Store.IsInit() && Store.GetPurchaseAwaitingRestore() != null);
        Assert.Equal(0, Gems);
        Store.BeginPurchaseRestoreProcess(Product, Grant);
        game.Until(() => Gems == 90);
        // A second kill checks that the restored goods were saved and the order was closed.
        game.KillAndStart();
        game.Until(() => Store.IsInit());
        Assert.Equal((90, null), (Gems, Store.GetPurchaseAwaitingRestore()));
    }

    [Fact]
    public void An_order_interrupted_between_delivery_and_confirmation_is_delivered_only_once()
    {
        Start();
        Store.Purchase(Product, Grant);
        game.Until(() => Gems == 90);
        // The save names the product along with its goods. After the restart this record keeps the
        // order from being delivered again, and it disappears once it is no longer needed.
        Assert.Contains(Product, File.ReadAllText(Save));
        game.KillAndStart();
        game.Until(() => Store.IsInit());
        game.Until(() => !File.ReadAllText(Save).Contains(Product));
        Assert.Equal((90, null), (Gems, Store.GetPurchaseAwaitingRestore()));
    }
}
