/*
 * Keeps an int setting, read at construction and written on change.
 */
using Engine;

namespace Yarv;

public sealed class PrefInt(string key, int byDefault) : PrefValue<int>(key, Settings.Int(key, byDefault))
{
    protected override void Store(string key, int value) => Settings.Set(key, value);
}
