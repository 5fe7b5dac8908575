using System;
using Engine;

namespace Yarv;

/// <summary>Stored as its number. One that stands for nothing counts as missing.</summary>
public sealed class PrefEnum<T>(string key, T byDefault) : PrefValue<T>(key, Read(key, byDefault)) where T : struct, Enum
{
    protected override void Store(string key, T value) => Settings.Set(key, Convert.ToInt32(value));

    static T Read(string key, T byDefault)
    {
        var stored = (T)Enum.ToObject(typeof(T), Settings.Int(key, Convert.ToInt32(byDefault)));
        return Enum.IsDefined(stored) ? stored : byDefault;
    }
}
