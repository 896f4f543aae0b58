/*
 * Keeps the account list in memory, in the protected store and, without secrets, in a shared cloud
 * copy. The first frame starts a cloud read; until one succeeds, lists are loaded and saved only
 * locally. The first success reloads the list through Init, merges the shared copy into it and
 * writes the result to both places. Later changes go through Save, except for tokens, which SetJWT
 * changes only in memory.
 */
using Lantern;

namespace Tolvane;

/// <summary>
/// The accounts of a player with several devices: the list of this one, completed from a copy that all of them share. It stands
/// beside the account service that the game signs in with, for whoever puts it into a scene.
/// </summary>
public partial class TolAuthService : Component
{
    public const string SAVE_STRING = "TolAuthModel";
    private const string CLOUD_READ_BEFORE = "CLOUD_READ_BEFORE";

    private TolAuthModel? model;
    private string m_cloudCache = "";
    private bool m_isCloudSaveReady, m_isCloudSaveFailed;

    public static TolAuthService? instance { get; private set; }

    /// <summary>
    /// A replacement must be in place before the first frame, which starts the read.
    /// </summary>
    [RuntimeOnly] public TolCloudSave m_tolCloudSave = new();

    public static bool IsFirstCloudRead() => Preferences.GetInt(CLOUD_READ_BEFORE) == 0;

    /// <summary>
    /// Ends the first-read state: it stores 1, while IsFirstCloudRead looks for 0.
    /// </summary>
    public static void SetIsFirstCloudRead() => Preferences.SetInt(CLOUD_READ_BEFORE, 1);

    public bool IsCloudSaveReady() => m_isCloudSaveReady;

    public bool IsCloudSaveFailed() => m_isCloudSaveFailed;

    public string GetCachedCloudData() => m_cloudCache == "" ? "" : StringUtil.Base64Decode(m_cloudCache);

    public void Init() => GetAllAccounts(forceReload: true);

    public TolAuthModel GetAllAccounts(bool forceReload)
    {
        if (model != null && !forceReload)
            return model;
        TolAuthModel list = SafeDeserialize(ProtectedStore.Read(SAVE_STRING)) ?? new TolAuthModel();
        // The shared copy adds accounts that are missing here, with a pid but no password. Those
        // already listed keep their own data.
        if (m_isCloudSaveReady && ReadCloudCopy() is { } shared)
            list.MergeWith(shared);
        Save(list, performCloudSave: true);
        // Tokens of this run are newer than stored ones.
        foreach (TolAuthClient known in model?.allAccounts ?? [])
            if (!string.IsNullOrEmpty(known.jwt) && list.GetTolAuthByPid(known.pid!) is { } account)
                account.jwt = known.jwt;
        return model = list;
    }

    public void SetCurAccount(string accountID)
    {
        // An unknown ID leaves the current account as it was, and nothing is saved.
        if (GetAllAccounts(false).SetCur(accountID))
            Save(model, performCloudSave: true);
    }

    public void Save(TolAuthModel? toSave, bool performCloudSave)
    {
        // An empty list is never written, so a stored list that couldn't be read isn't overwritten
        // with nothing.
        if (toSave is not { allAccounts.Count: > 0 })
            return;
        ProtectedStore.Write(SAVE_STRING, SerializerUtil.Serialize(toSave));
        if (m_isCloudSaveReady && performCloudSave)
            CloudSave(SerializerUtil.Serialize(WithoutSecrets(toSave)));
    }

    /// <summary>Never replaces a longer list: another device may know more accounts.</summary>
    public void CloudSave(string json)
    {
        // Before a successful read the length of the shared list is unknown, so the comparison
        // below would mean nothing.
        if (!m_isCloudSaveReady)
            TolDebug.LogWarning("[TolAuthService].CloudSave did not save to cloud because cloud has not been loaded");
        else if (json.Length >= GetCachedCloudData().Length)
            m_tolCloudSave.SaveCloudSaveString(StringUtil.Base64Encode(json));
    }

    public void SetJWT(string pid, string jwt)
    {
        // Searches only the list already in memory and doesn't load it. The token reaches the
        // store with the next Save of this list.
        if (GetTolAuthClientByPid(pid) is { } account)
            account.jwt = jwt;
        else
            TolDebug.Log("[TolAuthService].SetJWT Failed to find account: " + pid);
    }

    public string? GetCurPid() => GetAllAccounts(false).GetCur()?.pid;

    public TolAuthClient? GetTolAuthClientByPid(string pid) => model?.GetTolAuthByPid(pid);

    public static void LoadAccountSelection() => TolSceneManager.instance?.SetTolScene(TolScene.ChooseAccount, allowSceneActivation: true);

    /// <summary>The first one serves them all.</summary>
    protected override void Created()
    {
        if (instance.IsAlive() && instance != this)
            GameObject.Destroy(this);
        else
            instance = this;
    }

    protected override void FirstFrame() => m_tolCloudSave.ReadCloudSaveString(OnReadCloudSave);

    /// <summary>
    /// A duplicate that Created removed must not clear the reference to the instance in use.
    /// </summary>
    protected override void Destroyed() => instance = instance == this ? null : instance;

    private void OnReadCloudSave(string? error, string data)
    {
        // Must be worked out before the next line sets the ready flag. If the first read fails and
        // the second succeeds, the second one counts as first.
        bool isFirst = !m_isCloudSaveReady && error == null;
        (m_cloudCache, m_isCloudSaveReady, m_isCloudSaveFailed) = (data, m_isCloudSaveReady || error == null, error != null);
        if (!isFirst)
            return;
        // The cache and the ready flag must be set by now, because the reload merges from the one
        // only if the other is set.
        Init();
        SetIsFirstCloudRead();
    }

    private TolAuthModel? ReadCloudCopy()
    {
        try
        {
            // Decoding throws a FormatException if the text isn't Base64. An empty cache gives
            // null, so nothing is merged.
            return SafeDeserialize(GetCachedCloudData());
        }
        catch (FormatException e)
        {
            TolDebug.LogWarning("[TolAuthService] The shared copy can't be read: " + e.Message);
            return null;
        }
    }

    /// <summary>What leaves this computer says which accounts there are, and opens none of them.</summary>
    private static TolAuthModel WithoutSecrets(TolAuthModel list) => new() { curPID = list.curPID, allAccounts = [.. list.allAccounts.Select(static a => new TolAuthClient(a.pid, null, null))] };

    private static TolAuthModel? SafeDeserialize(string? stored)
    {
        try
        {
            return string.IsNullOrEmpty(stored) ? null : SerializerUtil.Deserialize<TolAuthModel>(stored);
        }
        catch (SerializerException e)
        {
            TolDebug.LogWarning("[TolAuthService] Failed to deserialize tolauth data: " + e.Message);
            return null;
        }
    }
}
