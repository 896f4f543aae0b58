using Lantern;

namespace Tolvane;

/// <summary>One URL of the backend, and the weight with which it is chosen.</summary>
public sealed class BackendWeightedUrl(string url, float weight)
{
    public string url { get; } = url;

    public float weight { get; set; } = weight;

    /// <summary>URL without its scheme, to recognise it inside longer URLs.</summary>
    public string urlSimple { get; } = url.Replace("http://", "").Replace("https://", "");
}

/// <summary>The backend's URLs. One is chosen at random by weight, which grows with each success and shrinks with each failure.</summary>
public sealed class BackendWeightedPaths(string backendPathsRaw, string? backupUrls)
{
    private const float Least = 1e-4f, Most = 1000;

    private readonly List<BackendWeightedUrl> weightedBackends =
        [.. backendPathsRaw.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Select((url, i) => new BackendWeightedUrl(url, i == 0 ? 10 : 1))];

    private string? backupUrls = backupUrls;

    /// <summary>Returns a URL chosen at random by weight, or the first one if <paramref name="isFixed"/>.</summary>
    public string GetBackendUrl(bool isFixed = false, string? avoidUrl = null)
    {
        if (weightedBackends.Count == 0)
            throw new InvalidOperationException("No address of a backend is known: BuildInfo/backend names none.");
        if (isFixed)
            return weightedBackends[0].url;
        float sum = 0;
        foreach (BackendWeightedUrl backend in weightedBackends)
            sum += WeightOf(backend);
        float roll = GlobalRandom.Range(0, sum);
        foreach (BackendWeightedUrl backend in weightedBackends)
        {
            roll -= WeightOf(backend);
            if (roll <= 0)
                return backend.url;
        }
        return weightedBackends[0].url;

        float WeightOf(BackendWeightedUrl backend) => avoidUrl?.Contains(backend.urlSimple) == true ? Least : backend.weight;
    }

    /// <summary>Returns the URL for the next attempt, most likely another one than last time.</summary>
    public string GetNewBackendPath(string? curUrl)
    {
        if (string.IsNullOrEmpty(curUrl))
            return GetBackendUrl();
        BackendWeightedUrl? found = weightedBackends.Find(b => curUrl.Contains(b.urlSimple));
        return found == null ? curUrl : curUrl.Replace(found.url, GetBackendUrl(avoidUrl: curUrl));
    }

    /// <summary>Adds the backup URLs to the others. Further calls do nothing.</summary>
    public void AddBackUpPaths()
    {
        if (string.IsNullOrEmpty(backupUrls))
            return;
        TolDebug.Log("[BackendWeightedPaths].AddBackUpPaths Adding Backup Paths");
        float best = weightedBackends.Select(static b => b.weight).DefaultIfEmpty(1).Max();
        string[] pieces = backupUrls.Split(';', StringSplitOptions.TrimEntries);
        for (int i = 0; i < pieces.Length; i++)
            if (pieces[i] != "")
                weightedBackends.Add(new BackendWeightedUrl(pieces[i], best * (i == 0 ? 30 : 3)));
        backupUrls = null;
    }

    public void OnSuccess(string? url) => Change(url, static w => Math.Min(w * 5, Most));

    public void OnTimeoutOrError(string? url) => Change(url, static w => Math.Max(w * 0.01f, Least));

    /// <summary>Returns the part of a URL that follows the backend's base URL.</summary>
    public string? GetRelativePath(string? fullUrl)
    {
        foreach (BackendWeightedUrl backend in weightedBackends)
            fullUrl = fullUrl?.Replace(backend.url + "/", "");
        return fullUrl;
    }

    private void Change(string? url, Func<float, float> change)
    {
        if (url == null)
            return;
        foreach (BackendWeightedUrl backend in weightedBackends)
            if (url.Contains(backend.urlSimple))
                backend.weight = change(backend.weight);
    }
}
