using System.Collections.Generic;

namespace Yarv;

/// <summary>A stored value that is read once and written whenever it changes.</summary>
public abstract class PrefValue<T>(string key, T stored)
{
    public T Value
    {
        get;
        set
        {
            if (EqualityComparer<T>.Default.Equals(field, value))
                return;
            field = value;
            Store(key, value);
        }
    } = stored;

    protected abstract void Store(string key, T value);
}
