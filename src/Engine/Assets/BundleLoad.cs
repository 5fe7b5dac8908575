/*
 * Opens a bundle in two steps: Prepare builds it from the bytes that read delivers, then TakeOver
 * publishes it as Result and registers it with Assets.
 */
using System;

namespace Engine;

sealed class BundleLoad(Func<byte[]> read, string source) : AssetLoad<Bundle>
{
    Bundle? opened;

    public override float Progress => Result is null ? 0 : 1;

    public override string ToString() => source;

    private protected override void Prepare() => opened = new Bundle(read());

    private protected override Outcome? TakeOver()
    {
        Result = opened;
        Assets.Add(opened!);
        return Outcome.Done;
    }
}
