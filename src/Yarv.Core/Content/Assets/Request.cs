using System;

namespace Dravik;

/// <summary>A load with a result.</summary>
public sealed class Request<T> : AssetBundleLoading where T : class
{
    Action? onSuccess;
    Action? onFailure;

    /// <summary>Null unless it has succeeded.</summary>
    public T? Value { get; private set; }

    /// <summary>For what needn't be loaded.</summary>
    internal static Request<T> Succeeded(T value)
    {
        var request = new Request<T>();
        request.Success(value);
        return request;
    }

    /// <summary>Calls at once when it has succeeded already.</summary>
    public void OnSuccess(Action<T> callback)
    {
        if (Waiting)
            onSuccess += () => callback(Value!);
        else if (Value is { } value)
            callback(value);
    }

    /// <summary>Calls at once when it has failed already. Being cancelled is no failure.</summary>
    public void OnFailure(Action<ErrorBase> callback)
    {
        if (Waiting)
            onFailure += () => callback(Error!);
        else if (Error is { } error && error != AssetError.Cancel)
            callback(error);
    }

    internal void Success(T value)
    {
        if (!Waiting)
            return;
        Value = value;
        End(null, onSuccess);
    }

    internal void Failure(ErrorBase error) => End(error, onFailure);
}
