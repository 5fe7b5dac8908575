using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The chat stamps that the player may send, the most recently used first.</summary>
public sealed class StampManager
{
    const int HistoryNum = 7;
    const string HistoryKey = "stamphistory";

    /// <summary>Pictures of the last used stamps, the newest last.</summary>
    readonly List<int> history = [];

    public StampManager()
    {
        foreach (var part in Settings.Text(HistoryKey).Split(','))
            if (int.TryParse(part, out var imgId))
                history.Add(imgId);
    }

    public List<MasterStamp> MasterStamps { get; private set; } = [];

    public void Set(IEnumerable<MasterStamp>? collection)
    {
        MasterStamps = [.. collection ?? []];
        Sort();
    }

    /// <summary>The order stays until the panel closes.</summary>
    public void OnUse(int imgId)
    {
        history.Remove(imgId);
        history.Add(imgId);
        if (history.Count > HistoryNum)
            history.RemoveAt(0);
    }

    public void OnClosePanel()
    {
        Settings.Set(HistoryKey, string.Join(',', history));
        Settings.Flush();
        Sort();
    }

    void Sort() => MasterStamps = [.. MasterStamps.OrderByDescending(s => history.IndexOf(s.ImgId)).ThenBy(static s => s.Id)];
}
