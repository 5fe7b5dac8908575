using Engine;

namespace Yarv;

/// <summary>Stored as 1 or 0; any other number counts as false.</summary>
public sealed class PrefBool(string key, bool byDefault) : PrefValue<bool>(key, Settings.Int(key, byDefault ? 1 : 0) == 1)
{
    protected override void Store(string key, bool value) => Settings.Set(key, value ? 1 : 0);
}
