/*
 * Keeps two lists of ability ids for a character as JSON in the settings, under a key made from
 * the character's id. Load reads them, and OnLevelUp and Clear write them back at once. Two
 * instances for one character don't see each other's changes, so the later save wins.
 */
using System.Collections.Generic;
using System.Text.Json;
using System.Text.Json.Serialization;
using Engine;

namespace Yarv;

/// <summary>Which abilities of one character are new or have risen. Kept on this device.</summary>
sealed class AbilityBadges
{
    string key = "";

    [JsonPropertyName("newIds"), JsonInclude]
    public List<int> NewIds { get; private set; } = [];

    [JsonPropertyName("updateIds"), JsonInclude]
    public List<int> UpdateIds { get; private set; } = [];

    public static AbilityBadges Load(long userCharacterId)
    {
        var key = "abilitybadges" + userCharacterId;
        var badges = Read(Settings.Text(key));
        // The key isn't part of the JSON, so it must be set after reading, or Save would write
        // elsewhere.
        badges.key = key;
        return badges;
    }

    public void OnLevelUp(int abilityId, int level)
    {
        // An ability learnt and then raised before Clear stands in both lists.
        var ids = level == 1 ? NewIds : UpdateIds;
        if (ids.Contains(abilityId))
            return;
        ids.Add(abilityId);
        Save();
    }

    public void Clear()
    {
        NewIds.Clear();
        UpdateIds.Clear();
        Save();
    }

    void Save() => Settings.Set(key, JsonSerializer.Serialize(this));

    /// <summary>What can't be read any more is as good as none.</summary>
    static AbilityBadges Read(string text)
    {
        try
        {
            if (text.Length > 0 && JsonSerializer.Deserialize<AbilityBadges>(text) is { NewIds: not null, UpdateIds: not null } badges)
                return badges;
        }
        catch (JsonException)
        {
            Log.Warning("The badges of abilities are damaged; they begin anew.");
        }

        return new AbilityBadges();
    }
}
