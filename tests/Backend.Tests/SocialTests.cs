/*
 * Checks which account a device ends up with when the platform sign-in hands over a recovery key,
 * or none. The static SignIn is swapped for a Keys object that answers at once with the key the
 * test has chosen. Start boots a device by name with that key and age and waits until sign-in and
 * its API calls have settled, so a test can read the account directly afterwards. Dispose puts the
 * statics back, because they outlive the test.
 */
using Tolvane;
using Tolvane.Social;

namespace Merrowdale.Tests;

/// <summary>Two devices open the same account with one recovery key.</summary>
public sealed class SocialTests : IDisposable
{
    private sealed class Keys : IPlatformSignIn
    {
        internal string? Key;

        public void Authenticate(Action<string?> doneCallback) => doneCallback(Key);
    }

    private readonly GameRun game = new();
    private readonly IPlatformSignIn usual = PlatformSocialGooglePlaySubManager.SignIn;
    private readonly Keys keys = new();

    public SocialTests() => PlatformSocialGooglePlaySubManager.SignIn = keys;

    public void Dispose()
    {
        PlatformSocialGooglePlaySubManager.SignIn = usual;
        // Opening an account by key leaves ChooseAccount here, which would send the next test's
        // game to that scene.
        MetaManager.overrideInitGameState = TolScene.Invalid;
        game.Dispose();
    }

    private static AccountSubManager Accounts => MetaManager.instance!.GetSubManager<AccountSubManager>()!;

    private static PlatformSocialGooglePlaySubManager Social => MetaManager.instance!.GetSubManager<PlatformSocialGooglePlaySubManager>()!;

    private void Start(string device, string? key, int age = 30)
    {
        // Lets one test move from device to device.
        if (MetaManager.instance != null)
            GameRun.Stop();
        keys.Key = key;
        game.Begin(device);
        TolConsentManager.DeclareAge(age);
        game.Until(() => GameRun.IsStarted);
        // For a minor the first operand is already true, so nothing is awaited. An adult's account
        // is final only when the API queue is empty too.
        game.Until(() => age < 18 || Social.IsInit() && !Social.HasOngoingApi() && TolRestAPI.instance.isAPIQueueEmpty);
    }

    [Fact]
    public void A_recovery_key_may_be_typed_in_any_form_and_a_wrong_one_links_no_account()
    {
        string key = GardenKey.Create();
        Start("first", key);
        string garden = Accounts.GetCurTolAuthClient()!.pid!;
        Assert.Equal(key, Accounts.GetCurTolAuthClient()!.gardenKey);

        Start("second", null);
        bool isNothingFound = false;
        Social.OpenGarden(GardenKey.Create(), () => isNothingFound = true);
        game.Until(() => isNothingFound);
        Assert.Null(Accounts.GetCurTolAuthClient()!.gardenKey);
        // Upper case and spaces instead of hyphens must still match.
        Social.OpenGarden(key.ToUpperInvariant().Replace('-', ' '), static () => Assert.Fail("the key opens nothing"));
        game.Until(() => Accounts.GetCurTolAuthClient()!.pid == garden);
        Assert.Equal(key, Accounts.GetCurTolAuthClient()!.gardenKey);
    }

    [Fact]
    public void The_same_key_opens_the_same_account_on_another_device()
    {
        const string Key = "carrots sleep better after a story";
        Start("first", Key);
        string garden = Accounts.GetCurTolAuthClient()!.pid!;

        Start("other", "a key that nobody has used yet");
        Assert.NotEqual(garden, Accounts.GetCurTolAuthClient()!.pid);
        // At age 9 the key must not lead to the garden, although it is the right one.
        Start("child", Key, age: 9);
        Assert.NotEqual(garden, Accounts.GetCurTolAuthClient()!.pid);

        Start("second", Key);
        Assert.Equal((garden, TolScene.ChooseAccount), (Accounts.GetCurTolAuthClient()!.pid, MetaManager.overrideInitGameState));
        // From now on both devices can open the account without the key.
        foreach (string device in new[] { "second", "first" })
        {
            Start(device, null);
            Assert.Equal(garden, Accounts.GetCurTolAuthClient()!.pid);
        }
    }
}
