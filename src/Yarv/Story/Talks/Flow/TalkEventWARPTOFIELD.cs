using System.Collections;

namespace Yarv;

/// <summary>Leads through one of the field's doors.</summary>
public sealed class TalkEventWARPTOFIELD : TalkTravel
{
    protected override IEnumerator Travel()
    {
        if (CommonEventAction.FindWarpBox(Target) is { } door && door != null)
            yield return CommonEventAction.WarpToField(door);
    }
}
